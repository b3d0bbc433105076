import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useAnimated } from '../../platform/animate';

type Props = { duration?: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Lets its content come in softly. */
export function FadeIn({ duration = 300, style, children }: Props) {
  return <Animated.View style={[style, { opacity: useAnimated(1, duration, { from: 0 }) }]}>{children}</Animated.View>;
}
