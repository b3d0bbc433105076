import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { ConfirmationParams } from '../ConfirmationScreen/ConfirmationScreen';
import type { RouteName } from './paths';
import { goTo, type Navigation } from './types';

type Step = () => void;

/** Gives a function that keeps a step for the next time the screen comes to the front. */
function useNextFocus() {
  const waiting = useRef<Step>(undefined);
  useFocusEffect(
    useCallback(() => {
      const step = waiting.current;
      waiting.current = undefined;
      step?.();
    }, []),
  );
  return useCallback((step: Step) => {
    waiting.current = step;
  }, []);
}

/** Gives a function that does a step at once, or when the screen is back in front: nobody is pulled off another. */
export function useWhenShown(navigation: Navigation) {
  const atNextFocus = useNextFocus();
  return (step: Step) => (navigation.isFocused() ? step() : atNextFocus(step));
}

type Confirmation = Omit<ConfirmationParams, 'targetRoute' | 'onBackPress'> & { targetRoute: RouteName };

/** Gives the end of a flow: it shows the confirmation, and from then on there is no way back to what was sent. */
export function useConfirmation(navigation: Navigation) {
  const atNextFocus = useNextFocus();
  return ({ targetRoute, ...params }: Confirmation) => {
    const leave = () => goTo(navigation, targetRoute);
    const confirm = () => {
      goTo(navigation, 'confirmation', { ...params, targetRoute, onBackPress: leave });
      atNextFocus(leave);
    };
    if (navigation.isFocused()) confirm();
    else atNextFocus(confirm);
  };
}
