/*
 * Draws a checkbox row and a radio row from one shared component, `Choice`, which differs between
 * them only in role, shape and mark. Whether it is on comes from `active` alone: a press goes to
 * the caller through the props handed to `Touchable`, and nothing changes until the caller passes
 * a new `active`. Keeping just one radio button on is therefore up to the caller.
 */
import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { Icon } from './Icon';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { themed } from './theme';

type Props = Omit<TouchableProps, 'children' | 'style' | 'animated'> & {
  active: boolean;
  label?: LabelText;
  /** Stands under the label. */
  note?: LabelText;
  /** Stands at the far end of the row. */
  right?: ReactNode;
};

/** One of several things, of which any number may be on. */
export const CheckBox = (props: Props) => <Choice {...props} kind="checkbox" />;

/** One of several things, of which one is on. */
export const RadioButton = (props: Props) => <Choice {...props} kind="radio" />;

/**
 * Role, checked state and row style follow the spread props, so a caller can't override them.
 */
function Choice({ active, label, note, right, kind, ...props }: Props & { kind: 'checkbox' | 'radio' }) {
  const styles = useStyles();
  // One value drives both opacity and scale, so the mark grows as it appears: at 0.5 it is half
  // size and half transparent.
  const state = useAnimated(active ? 1 : 0, 400);
  const isRadio = kind === 'radio';
  return (
    <Touchable {...props} accessibilityRole={kind} aria-checked={active} style={styles.row}>
      <View style={[styles.box, isRadio && styles.round, active && styles.activeBox]}>
        <Animated.View style={[isRadio ? styles.dot : styles.mark, { opacity: state, transform: [{ scale: state }] }]}>
          {!isRadio && <Icon name="check" style={styles.tick} />}
        </Animated.View>
      </View>
      {(label || note) && (
        <View style={styles.texts}>
          <Label text={label} style={[styles.label, active && styles.activeLabel]} />
          <Label text={note} style={styles.note} />
        </View>
      )}
      {right}
    </Touchable>
  );
}

/**
 * The box clips its content, so the filled `mark` keeps to the rounded corners. For a radio
 * button, `round` makes the box a circle, as 11 is half of 22, and centres the smaller `dot` in
 * it.
 */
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
  round: { alignItems: 'center', justifyContent: 'center', borderRadius: 11 },
  activeBox: { borderColor: colors.accentColor },
  mark: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accentColor },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.accentColor },
  tick: { fontSize: textSize.text, color: colors.white },
  texts: { flexShrink: 1, flexGrow: 1, gap: 2 },
  label: { fontSize: textSize.text, lineHeight: 22, color: colors.textBlack },
  activeLabel: { color: colors.accentColor },
  note: { fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
}));
