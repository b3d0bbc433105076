import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useAnimated } from '../../platform/animate';

type Props = {
  duration?: number;
  delay?: number;
  /** Where it slides in from while it fades in. */
  from?: 'right' | 'below';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The longest delay in milliseconds: after a tap, a longer pause would make the app seem slow. */
const LONGEST_DELAY = 150;

/** Lets its content come in softly, once. */
export function Appear({ duration = 400, delay = 0, from, style, children }: Props) {
  const value = useAnimated(1, duration, { from: 0, delay: Math.min(delay, LONGEST_DELAY) });
  const shift = value.interpolate({ inputRange: [0, 1], outputRange: [from === 'right' ? 40 : 24, 0] });
  const transform = from && [from === 'right' ? { translateX: shift } : { translateY: shift }];
  return <Animated.View style={[style, { opacity: value }, transform && { transform }]}>{children}</Animated.View>;
}
