import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { animate } from '../../platform/animate';

/**
 * An animated value that runs to the index of the active item. It starts just before it, however far the last one was.
 */
export function useActivePlace(index: number): Animated.Value {
  const value = useRef(new Animated.Value(index)).current;
  const before = useRef(index);
  useEffect(() => {
    if (before.current === index) return;
    before.current = index;
    value.setValue(index - 0.8);
    const movement = animate(value, index, 300, { useNativeDriver: false }); // colours have no native driver
    movement.start();
    return () => movement.stop();
  }, [index, value]);
  return value;
}
