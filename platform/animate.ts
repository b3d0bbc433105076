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
 * Repeats a movement for as long as the component is displayed, except while `isStill`. Customers who want less
 * movement see none: their animations take no time, and a loop of such would never return.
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

/** A value that moves to its target whenever the target changes. `from` is where the value stands at first. */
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
