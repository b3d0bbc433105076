import { useEffect, useRef } from 'react';
import { useCurrentUser } from '../../account/authentication';
import type { Navigation } from '../navigation/types';
import { type AppType, useFamily } from '.';

/**
 * Leads home in another family. A wallet's page further down may ask first: when the customer stays there, the family
 * stays as well.
 */
export function useFamilyChange(navigation: Navigation) {
  const { setAppType } = useFamily();
  const user = useCurrentUser();
  const waiting = useRef<() => void>(undefined);
  // When the customer decides to leave after all, the navigator repeats the step without this event. So an event means
  // that another step was taken, and the change of the family is given up.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        waiting.current = undefined;
      }),
    [navigation],
  );
  useEffect(() => () => waiting.current?.(), []);

  return (family: AppType, goHome: () => void) => {
    const change = () => setAppType(family, user);
    goHome();
    if (navigation.getState().routes.at(-1)?.name === 'home') change();
    else waiting.current = change;
  };
}
