import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';

/** Stands beside a section's heading and leads to all that the section shows the first of. */
export function SectionLink({ label, onPress }: { label: LabelText; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Touchable hitSlop={12} onPress={onPress} style={styles.link}>
      <Label text={label} numberOfLines={1} style={styles.label} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  link: { paddingHorizontal: Metrics.space1x },
  label: { fontSize: textSize.body, lineHeight: 20, fontWeight: '600', color: colors.textBlack },
}));
