import { Animated, Easing, Platform } from 'react-native';

/** Browsers have no native driver and warn when asked for one. */
export const nativeDriver = Platform.OS !== 'web';

export const animate = (
  value: Animated.Value,
  toValue: number,
  duration: number,
  options: Partial<Animated.TimingAnimationConfig> = {},
) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: nativeDriver,
    ...options,
  });
