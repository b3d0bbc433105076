import LottieView from 'lottie-react-native';
import { Animated } from 'react-native';
import type { LottieProps } from './types';

const AnimatedLottie = Animated.createAnimatedComponent(LottieView);

/** A vector animation. */
export const Lottie = ({ source, autoplay, innerRef, progress, ...props }: LottieProps) => (
  <AnimatedLottie
    {...props}
    ref={innerRef as never}
    source={source as never}
    autoPlay={autoplay && !progress}
    progress={progress}
  />
);
