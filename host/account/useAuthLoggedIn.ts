import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RouteName } from '../shell/navigation/paths';
import { type Navigation, startFrom } from '../shell/navigation/types';
import { useAuthentication } from './authentication';

/** Leads a customer who is signed in from a sign-in screen into the app: with policies of both families, to the choice. */
export function useAuthLoggedIn(navigation: Navigation) {
  const { isLoggedIn, submitting, currentUser } = useAuthentication();
  const { key } = useRoute();
  const status = currentUser?.status;
  const isIn = isLoggedIn && !submitting && Boolean(status);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the sign-in alone
  useEffect(() => {
    // Of several sign-in screens in the stack the first to notice leads on; the others are then no longer part of it.
    if (!isIn || !navigation.getState().routes.some((route) => route.key === key)) return;
    const hasBoth = Number(status?.conventionalCount) > 0 && Number(status?.islamicCount) > 0;
    const name: RouteName = hasBoth ? 'preference' : 'home';
    startFrom(navigation, { name });
  }, [isIn]);
}
