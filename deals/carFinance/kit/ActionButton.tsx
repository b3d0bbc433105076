/*
 * Draws a pill to press, with a glyph and a label over a gradient. The gradient fills the pill as
 * an absolute layer and is rendered before the content, so it lies beneath it and takes no room in
 * the layout.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { elevation } from '../../kit/elevation';
import { headerGradientProps } from '../../kit/gradients';
import { Glyph, type GlyphName, Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';

type Props = {
  onPress: () => void;
  label: LabelText;
  icon?: GlyphName;
  /**
   * Blocks the press and fades the whole pill to half; the shadow is given only to an enabled one.
   */
  disabled?: boolean;
  /** Takes the free width of its row. */
  flex?: boolean;
  /**
   * Comes last in the list of styles, so it wins over the pill's own shape, flex and shadow.
   */
  wrapperStyle?: StyleProp<ViewStyle>;
};

/** One of few choices, in the colours of the header. */
export function ActionButton({ onPress, label, icon, disabled = false, flex = false, wrapperStyle }: Props) {
  const styles = useStyles();
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      style={[styles.pill, flex && styles.flex, disabled ? styles.disabled : elevation(), wrapperStyle]}
    >
      <LinearGradient {...headerGradientProps()} style={[StyleSheet.absoluteFill, styles.ground]} />
      <View style={styles.content}>
        <Glyph name={icon} style={styles.ink} />
        <Label text={label} style={[styles.ink, styles.label]} />
      </View>
    </Touchable>
  );
}

/**
 * The radius of 24 is half the least height, which makes the ends round. `ground` repeats it
 * because the pill doesn't clip its children, and square gradient corners would stick out. A long
 * label shrinks and wraps, and the pill grows with it.
 */
const useStyles = themed((colors) => ({
  pill: { minHeight: 48, justifyContent: 'center', borderRadius: 24 },
  ground: { borderRadius: 24 },
  flex: { flex: 1 },
  disabled: { opacity: 0.5 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space1x,
    paddingVertical: Metrics.space1x,
    paddingHorizontal: Metrics.space4x,
  },
  ink: { fontSize: textSize.text, color: colors.accentColorReverse },
  label: { flexShrink: 1, fontWeight: '500', textAlign: 'center' },
}));
