import type { Animated, StyleProp, ViewStyle } from 'react-native';

/**
 * The moment of an animation that customers see who want less movement. At its beginning the drawing may still be
 * empty.
 */
export const STILL = 0.5;

export type LottieHandle = { play: () => void; reset: () => void };

export type LottieProps = {
  /** The animation's JSON. */
  source: object;
  autoplay?: boolean;
  loop?: boolean;
  speed?: number;
  /** Sets the moment shown, from 0 to 1, in place of playing. */
  progress?: Animated.Value;
  /** Receives the player once there is one. */
  innerRef?: (player: LottieHandle | null) => void;
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
};
