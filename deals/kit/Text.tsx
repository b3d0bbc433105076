import type { Ref } from 'react';
import {
  Animated,
  Text as NativeText,
  type TextProps as NativeTextProps,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { fontStack } from '../../platform/fonts';
import { getFontFamily } from '../shell/initialProps';
import { themed } from './theme';

/** The sizes in which the SDK writes. */
export const textSize = { caption: 12, body: 14, text: 16, heading: 18, title: 22, display: 28 };

export type TextProps = Omit<NativeTextProps, 'style'> & {
  /** The style may hold animated values. */
  animated?: boolean;
  style?: StyleProp<TextStyle> | Animated.WithAnimatedValue<StyleProp<TextStyle>>;
  ref?: Ref<NativeText>;
};

/** The SDK's own font stands too low on Android. */
const shift = Platform.OS === 'android' && { transform: [{ translateY: -3 }] };

/** The font that the host asks for, else the SDK's own. */
export const getFont = (): TextStyle => ({ fontFamily: fontStack(getFontFamily() || 'Quicksand') });

export function Text({ animated = false, style, ...props }: TextProps) {
  const base = [useStyles().text, getFont(), !getFontFamily() && shift];
  if (animated) return <Animated.Text {...props} style={[base, style]} />;
  return <NativeText {...props} style={StyleSheet.compose(base, style as StyleProp<TextStyle>)} />;
}

const useStyles = themed((colors) => ({
  text: { backgroundColor: colors.transparent, color: colors.textBlack },
}));
