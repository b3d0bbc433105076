/*
 * Builds a footer with a single wide button that slides in from below, and registers it with
 * `templateLoader` under `dovrin`, next to `GradientFooter`. Screens use the exported result and
 * not `FooterBar` itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Appear } from '../../kit/Appear';
import { elevation } from '../../kit/elevation';
import { GradientFooter } from '../../kit/GradientFooter';
import { headerGradientProps } from '../../kit/gradients';
import { Glyph, type GlyphName, Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { templateLoader } from '../../kit/templateLoader';
import { themed } from '../../kit/theme';

/**
 * Shared by `FooterBar` and the exported component, so a change here reaches both the bar and its
 * callers.
 */
type Props = { onPress: () => void; label: LabelText; icon?: GlyphName };

/** The way on, across the foot of the screen. */
function FooterBar({ onPress, label, icon }: Props) {
  const styles = useStyles();
  return (
    <Appear from="below" duration={300} style={styles.bar}>
      <Touchable onPress={onPress} style={styles.button}>
        <LinearGradient {...headerGradientProps()} style={StyleSheet.absoluteFill} />
        <View style={styles.content}>
          <Label text={label} style={styles.label} />
          <Glyph name={icon} style={styles.icon} />
        </View>
      </Touchable>
    </Appear>
  );
}

/**
 * Made once at module level, so the component keeps its identity between renders and isn't mounted
 * anew.
 */
export const CarFinanceFooterButton = templateLoader<Props>('screen', { dovrin: FooterBar }, GradientFooter);

/**
 * The bottom padding adds `bottomSpacing` to the usual space, which keeps the button clear of the
 * screen's lower edge. The button clips its children, so the gradient needs no radius of its own;
 * the shadow belongs to the bar, where that clipping can't cut it off.
 */
const useStyles = themed((colors) => ({
  bar: {
    paddingTop: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
    paddingBottom: Metrics.bottomSpacing + Metrics.space2x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  button: { minHeight: 52, justifyContent: 'center', borderRadius: 26, overflow: 'hidden' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space1x,
    paddingVertical: Metrics.space1x,
    paddingHorizontal: Metrics.space3x,
  },
  label: { flexShrink: 1, fontSize: textSize.text, fontWeight: '600', textAlign: 'center', color: colors.white },
  icon: { fontSize: 18, color: colors.white },
}));
