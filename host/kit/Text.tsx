import type { Ref } from 'react';
import { Animated, Text as NativeText, type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { fontFamily } from '../../platform/fonts';
import { colors } from './colors';

export type Props = Omit<TextProps, 'style'> & {
  /** The style may hold animated values. */
  animated?: boolean;
  style?: StyleProp<TextStyle> | Animated.WithAnimatedValue<StyleProp<TextStyle>>;
  ref?: Ref<NativeText>;
};

export function Text({ animated = false, style, ...props }: Props) {
  if (animated) return <Animated.Text {...props} style={[styles.text, style]} />;
  return <NativeText {...props} style={[styles.text, style as StyleProp<TextStyle>]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily, backgroundColor: colors.transparent },
});
