/*
 * Draws a bordered button with a text and an optional icon, either transparent or filled. The type
 * picks one colour, which goes to the border and to either the text or the background.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from './colors';
import { Icon, type IconName } from './Icon';
import { metrics } from './metrics';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';

export type OutlineButtonProps = {
  onPress: () => void;
  label: Words;
  icon?: IconName;
  isFilled?: boolean;
  type?: 'primary' | 'secondary' | 'tertiary';
  wrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Primary and tertiary share a colour, so just secondary looks different.
 */
const typeColors = {
  primary: colors.buttonPrimary,
  secondary: colors.buttonSecondary,
  tertiary: colors.buttonPrimary,
};

export function OutlineButton({
  onPress,
  label,
  icon,
  isFilled = false,
  type = 'tertiary',
  wrapperStyle,
  testID,
}: OutlineButtonProps) {
  const color = typeColors[type];
  // On a filled button the text and icon turn white, as in the type's colour they would vanish
  // into the background.
  const ink = { color: isFilled ? colors.white : color };
  // The fill comes after the transparent base and replaces it; the caller's style comes last and
  // can override both.
  return (
    <Touchable
      testID={testID}
      onPress={onPress}
      style={[styles.button, { borderColor: color }, isFilled && { backgroundColor: color }, wrapperStyle]}
    >
      {icon && <Icon name={icon} style={[styles.icon, ink]} />}
      <Text style={[styles.label, ink]}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.space1x,
    minHeight: 44,
    paddingVertical: metrics.space1x,
    paddingHorizontal: metrics.space2x,
    borderWidth: 1,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.transparent,
  },
  icon: { fontSize: 12 },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '500', textAlign: 'center' },
});
