import { Animated, View } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { Icon } from './Icon';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { Touchable, type TouchableProps } from './Touchable';
import { themed } from './theme';

type Props = Omit<TouchableProps, 'children' | 'style' | 'animated'> & {
  active: boolean;
  label?: LabelText;
  /** Stands under the label. */
  note?: LabelText;
};

export function CheckBox({ active, label, note, ...props }: Props) {
  const styles = useStyles();
  const mark = useAnimated(active ? 1 : 0, 400);
  return (
    <Touchable {...props} accessibilityRole="checkbox" aria-checked={active} style={styles.row}>
      <View style={[styles.box, active && styles.activeBox]}>
        <Animated.View style={[styles.mark, { opacity: mark, transform: [{ scale: mark }] }]}>
          <Icon name="check" style={styles.tick} />
        </Animated.View>
      </View>
      {(label || note) && (
        <View style={styles.texts}>
          <Label text={label} style={[styles.label, active && styles.activeLabel]} />
          <Label text={note} style={styles.note} />
        </View>
      )}
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space2x, minWidth: 44, minHeight: 44 },
  box: {
    width: 22,
    height: 22,
    borderWidth: 1.5,
    borderColor: colors.textBlack,
    borderRadius: Metrics.radius2x,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  activeBox: { borderColor: colors.accentColor },
  mark: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accentColor },
  tick: { fontSize: 16, color: colors.white },
  texts: { flexShrink: 1, gap: 2 },
  label: { fontSize: 16, lineHeight: 22, color: colors.textBlack },
  activeLabel: { color: colors.accentColor },
  note: { fontSize: 12, lineHeight: 16, color: colors.textGrey },
}));
