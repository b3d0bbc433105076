/*
 * Shows the chosen items as a wrapping row of chips under a heading, each with a cross that takes
 * it back. The list belongs to the caller: a press only reports the item, and the chip goes when
 * `items` comes back without it. The cross is left out when a single item remains, so the choice
 * can't be emptied here.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { colors } from '../kit/colors';
import { useFormattedMessage } from '../kit/FormattedMessage';
import { Icon } from '../kit/Icon';
import { metrics } from '../kit/metrics';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import type { Titled } from './titled';

const messages = messagesOf('app.components.SelectedChips', {
  remove: 'Remove {title}',
});

/**
 * Generic, so that `onRemove` gets the caller's own item type back and not just its title and id.
 */
type Props<T extends Titled> = { title: string; items: T[]; onRemove: (item: T) => void };

/** What was chosen on the page before. All but the last can be taken back. */
export const SelectedChips = <T extends Titled>({ title, items, onRemove }: Props<T>) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={styles.chips}>
      {items.map((item) => (
        <Chip key={item.id} label={item.title} onRemove={items.length > 1 ? () => onRemove(item) : undefined} />
      ))}
    </View>
  </View>
);

function Chip({ label, onRemove }: { label: string; onRemove?: () => void }) {
  // Names the item, as in 'Remove Tax Certificate'; otherwise a screen reader would announce all
  // crosses alike. The hook runs even for a chip without a cross, since it can't be called
  // conditionally.
  const removeLabel = useFormattedMessage({ ...messages.remove, values: { title: label } });
  return (
    <View style={styles.chip}>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {onRemove && (
        <Touchable accessibilityLabel={removeLabel} onPress={onRemove} style={styles.remove}>
          <Icon name="x" style={styles.icon} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The cross has a touch area of 44 by 44, as high as the chip at its lowest, and its negative
 * margin cancels the chip's right padding so that the area reaches the edge. The radius of 22 is
 * half that height, which rounds the ends.
 */
const styles = StyleSheet.create({
  section: { margin: metrics.space2x, gap: metrics.space2x },
  title: { fontSize: metrics.fontHeading, fontWeight: '500', color: colors.textBlack },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: metrics.space1x },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    minHeight: 44,
    paddingLeft: metrics.space3x,
    paddingRight: metrics.space3x,
    borderRadius: 22,
    backgroundColor: colors.inputBackground,
  },
  label: { flexShrink: 1, fontSize: metrics.fontDescription, color: colors.textBlack },
  remove: {
    width: 44,
    height: 44,
    marginRight: -metrics.space3x,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { fontSize: 16, color: colors.labelColor },
});
