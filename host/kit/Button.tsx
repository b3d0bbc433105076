import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from './colors';
import { elevation } from './elevation';
import { FittedText } from './FittedText';
import { Icon, type IconName } from './Icon';
import { metrics } from './metrics';
import type { Words } from './Text';
import { Touchable } from './Touchable';
import { type ButtonType, useButtonBackground } from './theme';

export type { ButtonType };

type Props = {
  onPress: () => void;
  label: Words;
  icon?: IconName;
  trailingIcon?: boolean;
  type?: ButtonType;
  isFilled?: boolean;
  disabled?: boolean;
  large?: boolean;
  /** Takes the free width of its row. */
  flex?: boolean;
  /** A primary button follows the theme. */
  themeOverride?: boolean;
  mini?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

export function Button({
  onPress,
  label,
  icon,
  trailingIcon = false,
  type = 'primary',
  isFilled = true,
  disabled = false,
  large = false,
  flex = false,
  themeOverride = true,
  mini: _,
  ...props
}: Props) {
  const themed = useButtonBackground({ styles: looks[type], type });
  const filled: StyleProp<ViewStyle> = [elevation(2), themeOverride ? themed : looks[type]];
  const look = !isFilled ? styles.unfilled : disabled ? styles.off : filled;
  const ink = disabled || !isFilled ? styles.greyInk : inks[type];
  const glyph = icon && <Icon name={icon} style={[styles.icon, ink]} />;
  return (
    <View style={[styles.frame, flex && styles.flex]}>
      <Touchable {...props} onPress={onPress} disabled={disabled} style={[styles.button, look, large && styles.large]}>
        {!trailingIcon && glyph}
        <FittedText style={[styles.label, ink, large && styles.largeLabel]}>{label}</FittedText>
        {trailingIcon && glyph}
      </Touchable>
    </View>
  );
}

const looks = StyleSheet.create({
  primary: { backgroundColor: colors.buttonPrimary, borderColor: colors.buttonPrimary },
  secondary: { backgroundColor: colors.buttonSecondary, borderColor: colors.buttonSecondary },
  // For a button beside a main one. A grey one would look disabled.
  tertiary: { backgroundColor: colors.white, borderColor: colors.buttonPrimary, borderWidth: 1 },
  grey: {
    backgroundColor: colors.vantor.primary1Color,
    borderColor: colors.white,
    borderBottomColor: colors.primary1Color,
  },
});

const inks = StyleSheet.create({
  primary: { color: colors.white },
  secondary: { color: colors.white },
  tertiary: { color: colors.buttonPrimary },
  grey: { color: colors.textBlack },
});

const styles = StyleSheet.create({
  frame: { margin: metrics.space1x },
  flex: { flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: metrics.space2x,
    borderRadius: metrics.radius3x,
  },
  large: { paddingVertical: metrics.space3x, paddingHorizontal: metrics.space2x },
  off: { backgroundColor: colors.primary2Color },
  unfilled: { backgroundColor: colors.transparent },
  icon: { fontSize: 14 },
  label: { flexShrink: 1, marginHorizontal: metrics.space1x, fontSize: 14, fontWeight: '500' },
  largeLabel: { fontSize: 18 },
  greyInk: { color: colors.textGrey },
});
