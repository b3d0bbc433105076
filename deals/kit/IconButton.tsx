/*
 * Draws a round button of one glyph, with an optional badge on its lower right corner. The outer
 * view takes the caller's style, the flex and the dimming, while the touchable inside has the
 * size, border, shadow and ground. `secondary` moves one animated value between 0 and 1, and the
 * colours of ground and glyph both derive from it, so they change in step.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { elevation } from './elevation';
import { Icon, type IconName } from './Icon';
import { Text, textSize } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { themed, usePalette } from './theme';

/**
 * `style` is left out of the touchable's props because it goes to the outer view, and `animated`
 * because the ground colour needs it. The remaining props are spread first, so the values set here
 * win over them.
 */
type Props = Omit<TouchableProps, 'style' | 'children' | 'animated' | 'onPress'> & {
  onPress: () => void;
  icon: IconName;
  iconSize?: number;
  elevated?: boolean;
  /** Draws a thin border; by default only around a button that isn't raised. */
  bordered?: boolean;
  /** Draws the button in the accent colour, to show that what it switches is on. */
  secondary?: boolean;
  disabled?: boolean;
  /** A badge. */
  count?: number | string;
  flex?: boolean;
  /** The ripple spreads beyond the edge. */
  rippleOverflow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A round button of one glyph; it needs an `accessibilityLabel`. */
export function IconButton({
  icon,
  iconSize = 18,
  elevated = true,
  bordered = !elevated,
  secondary = false,
  disabled = false,
  count = 0,
  flex = false,
  rippleOverflow = false,
  style,
  ...props
}: Props) {
  const styles = useStyles();
  const colors = usePalette();
  // The native driver can't animate colours, so this value has to run in JavaScript.
  const state = useAnimated(secondary ? 1 : 0, 500, { useNativeDriver: false });
  // At 0 the glyph is dark on white, at 1 white on the accent colour.
  const between = (...outputRange: [string, string]) => state.interpolate({ inputRange: [0, 1], outputRange });
  // A disabled button loses its shadow and gets the border instead, even when `bordered` is false.
  // The badge is a sibling of the touchable and ignores touches, so a press on it reaches the
  // button below. A count of 0 or an empty string draws no badge, but the string '0' does.
  return (
    <View style={[flex && styles.flex, disabled && styles.disabled, style]}>
      <Touchable
        {...props}
        animated
        ripple={rippleOverflow}
        disabled={disabled}
        style={[
          styles.button,
          (bordered || disabled) && styles.bordered,
          elevated && !disabled && elevation(2),
          { backgroundColor: between(colors.white, colors.accentColor) },
        ]}
      >
        <Icon animated name={icon} size={iconSize} style={{ color: between(colors.textBlack, colors.white) }} />
      </Touchable>
      {count ? (
        <View pointerEvents="none" style={styles.badge}>
          <Text maxFontSizeMultiplier={1.3} style={styles.count}>
            {count}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * With `minWidth` equal to the height and a radius of half of it, a short count sits in a circle
 * and a longer one stretches it to a pill. The badge's `elevation` keeps it above the raised
 * button on Android, where elevation also decides the drawing order.
 */
const useStyles = themed((colors) => ({
  flex: { flex: 1, alignItems: 'center' },
  disabled: { opacity: 0.7 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  bordered: { borderWidth: 1, borderColor: colors.primary2Color },
  badge: {
    position: 'absolute',
    right: -5,
    bottom: -8,
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 10,
    backgroundColor: colors.primary2Color,
    elevation: 12,
  },
  count: { fontSize: textSize.caption, lineHeight: 16, fontWeight: '600', color: colors.accentColor },
}));
