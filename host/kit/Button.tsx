import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { colors } from './colors';
import { elevation } from './elevation';
import { FittedText } from './FittedText';
import { Icon, type IconName } from './Icon';
import { metrics } from './metrics';
import { Touchable } from './Touchable';
import { type ButtonType, useButtonBackground } from './theme';

export type { ButtonType };

type Props = {
  onPress: () => void;
  label: ReactNode;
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
  const opacity = useAnimated(disabled ? 0.5 : 1, 300);
  const themed = useButtonBackground({ styles: looks[type], type });
  const look: StyleProp<ViewStyle> = isFilled ? [elevation(2), themeOverride ? themed : looks[type]] : styles.unfilled;
  const ink = !isFilled ? styles.greyInk : type === 'grey' ? styles.blackInk : styles.whiteInk;
  const glyph = icon && <Icon name={icon} style={[styles.icon, ink]} />;
  return (
    <Animated.View style={[styles.frame, flex && styles.flex, { opacity }]}>
      <Touchable {...props} onPress={onPress} disabled={disabled} style={[styles.button, look, large && styles.large]}>
        {!trailingIcon && glyph}
        <FittedText style={[styles.label, ink, large && styles.largeLabel]}>{label}</FittedText>
        {trailingIcon && glyph}
      </Touchable>
    </Animated.View>
  );
}

const looks = StyleSheet.create({
  primary: { backgroundColor: colors.buttonPrimary, borderColor: colors.buttonPrimary },
  secondary: { backgroundColor: colors.buttonSecondary, borderColor: colors.buttonSecondary },
  tertiary: { backgroundColor: colors.buttonTertiary, borderColor: colors.buttonTertiary },
  grey: {
    backgroundColor: colors.vantor.primary1Color,
    borderColor: colors.white,
    borderBottomColor: colors.primary1Color,
  },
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
  unfilled: { backgroundColor: colors.transparent },
  icon: { fontSize: 14 },
  label: { flexShrink: 1, marginHorizontal: metrics.space1x, fontSize: 14, fontWeight: '500' },
  largeLabel: { fontSize: 18 },
  whiteInk: { color: colors.white },
  blackInk: { color: colors.textBlack },
  greyInk: { color: colors.textGrey },
});
