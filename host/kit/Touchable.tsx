import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from './colors';

type Props = Omit<ComponentProps<typeof Pressable>, 'style'> & { style?: StyleProp<ViewStyle> };
type KeyEvent = { key: string; preventDefault(): void; target: unknown; currentTarget: unknown };

/** Whatever can be pressed: gives way to the finger, answers the keyboard, tells what it is. */
export function Touchable({ style, accessibilityRole = 'button', ...props }: Props) {
  // Browsers leave the space bar of a radio or check box that is no form element to the page.
  const onKeyDown = (event: KeyEvent) => {
    if (event.key !== ' ' || event.target !== event.currentTarget || props.disabled || !props.onPress) return;
    event.preventDefault();
    props.onPress(event as never);
  };
  return (
    <Pressable
      android_ripple={{ color: colors.rippleColor }}
      {...props}
      {...(accessibilityRole !== 'button' && accessibilityRole !== 'link' && { onKeyDown })}
      accessibilityRole={accessibilityRole}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
