/*
 * Draws a pill-shaped button over the bottom of its parent, with an icon and message and, if
 * given, a second pair behind a separator. The surrounding row stretches between the side margins
 * merely to centre the pill; `box-none` lets touches beside the pill reach what lies below.
 */
import { Animated, View } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { elevation } from './elevation';
import { Glyph, type GlyphName, Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { themed } from './theme';

type Props = Omit<TouchableProps, 'style' | 'children' | 'onPress' | 'animated'> & {
  onPress: () => void;
  message: LabelText;
  icon?: GlyphName;
  /** In the accent colour. */
  secondary?: boolean;
  /** How far above the bottom edge it floats; it glides to a new place. */
  bottom?: number;
  /**
   * Either this or `secondaryMessage` is enough to bring up the separator.
   */
  secondaryIcon?: GlyphName;
  secondaryMessage?: LabelText;
};

/** A pill that floats above the bottom of a screen. */
export function FloatingFooterButton({
  message,
  icon,
  secondary = false,
  bottom = 48,
  secondaryIcon,
  secondaryMessage,
  ...props
}: Props) {
  const styles = useStyles();
  // Moving up means a negative `translateY`. Taking the absolute value first makes 48 and -48 both
  // end at -48, so the sign a caller uses can't push the pill below the edge.
  const distance = useAnimated(-Math.abs(bottom), 1000);
  // Shared by both messages, as `glyph` is by both icons, so the two halves of the pill match.
  const text = [styles.message, secondary && styles.white];
  const glyph = [styles.icon, secondary && styles.white];
  return (
    <Animated.View pointerEvents="box-none" style={[styles.row, { transform: [{ translateY: distance }] }]}>
      <Touchable {...props} style={[styles.pill, secondary && styles.secondary]}>
        <Glyph name={icon} style={glyph} />
        <Label text={message} numberOfLines={1} style={text} />
        {(secondaryIcon || secondaryMessage) && <View style={styles.separator} />}
        <Glyph name={secondaryIcon} style={glyph} />
        <Label text={secondaryMessage} numberOfLines={1} style={text} />
      </Touchable>
    </Animated.View>
  );
}

/**
 * The row is pinned to `bottom: 0` and lifted by the transform alone, so a new distance needs no
 * new layout. A radius of 22, half the minimum height, gives the pill its round ends.
 */
const useStyles = themed((colors) => ({
  row: {
    position: 'absolute',
    bottom: 0,
    left: Metrics.space2x,
    right: Metrics.space2x,
    zIndex: 10,
    alignItems: 'center',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: Metrics.space3x,
    borderRadius: 22,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  secondary: { backgroundColor: colors.accentColor },
  icon: { fontSize: 14, color: colors.textBlack },
  message: { flexShrink: 1, fontSize: textSize.text, fontWeight: '500', color: colors.textBlack },
  white: { color: colors.white },
  separator: { width: 1, height: 18, marginHorizontal: Metrics.space1x, backgroundColor: colors.primary3Color },
}));
