import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { isMotionReduced } from './screen/reducedMotion';

type Options = Partial<Animated.TimingAnimationConfig>;

/** Browsers have no native driver and warn when asked for one. */
export const nativeDriver = Platform.OS !== 'web';

export const animate = (value: Animated.Value, toValue: number, duration: number, options: Options = {}) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: nativeDriver,
    isInteraction: false, // lists wait with their next rows until those are over, and a loop never is
    ...options,
    ...(isMotionReduced() && { duration: 0, delay: 0 }),
  });

/**
 * Repeats a movement for as long as its user is displayed, except while it is to stand still. For who wants less movement
 * it always does: without any duration a loop would never return.
 */
export function useLoop(movement: () => Animated.CompositeAnimation, isStill = false): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the movement stays the same one
  useEffect(() => {
    if (isStill || isMotionReduced()) return;
    const loop = Animated.loop(movement());
    loop.start();
    return () => loop.stop();
  }, [isStill]);
}

/** A value that moves to its target whenever that changes. `from` is where it stands before the first display. */
export function useAnimated(
  target: number,
  duration: number,
  { from = target, ...options }: Options & { from?: number } = {},
) {
  const [value] = useState(() => new Animated.Value(from));
  const isThere = useRef(from === target);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new target starts a movement
  useEffect(() => {
    if (isThere.current) {
      isThere.current = false; // only at first
      return;
    }
    const movement = animate(value, target, duration, options);
    movement.start();
    return () => movement.stop();
  }, [target]);
  return value;
}
