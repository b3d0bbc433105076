import LottieView from 'lottie-react-native';
import { Animated } from 'react-native';
import { isMotionReduced } from '../screen/reducedMotion';
import { type LottieProps, STILL } from './types';

const AnimatedLottie = Animated.createAnimatedComponent(LottieView);

/** A vector animation. */
export const Lottie = ({ source, autoplay, innerRef, progress, ...props }: LottieProps) => (
  <AnimatedLottie
    {...props}
    ref={(isMotionReduced() ? undefined : innerRef) as never}
    source={source as never}
    autoPlay={autoplay && !progress && !isMotionReduced()}
    progress={progress ?? (isMotionReduced() ? STILL : undefined)}
  />
);
