import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { animate } from '../../platform/animate';

/** Follows whether the body has scrolled past a threshold: 0 before it, 1 behind it. Without a threshold it stays 1. */
export function useThreshold(threshold: number, onPass?: () => void, onReturn?: () => void) {
  const [isShown, setIsShown] = useState(threshold <= 0);
  const isPast = useRef(isShown);
  const value = useRef(new Animated.Value(threshold > 0 ? 0 : 1)).current;
  const follow = (offset: number) => {
    if (!threshold || offset === threshold || offset > threshold === isPast.current) return;
    isPast.current = offset > threshold;
    setIsShown(isPast.current);
    (isPast.current ? onPass : onReturn)?.();
    animate(value, isPast.current ? 1 : 0, 300, { useNativeDriver: false }).start(); // heights have no native driver
  };
  return { value, isShown, follow };
}
