import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { Navigation } from './types';

type Step = () => void;

/** Gives a function that does a step at once, or when the screen is back in front: nobody is pulled off another. */
export function useWhenShown(navigation: Navigation) {
  const waiting = useRef<Step>(undefined);
  useFocusEffect(
    useCallback(() => {
      const step = waiting.current;
      waiting.current = undefined;
      step?.();
    }, []),
  );
  return (step: Step) => {
    if (navigation.isFocused()) step();
    else waiting.current = step;
  };
}
