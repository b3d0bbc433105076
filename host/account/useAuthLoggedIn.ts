import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RouteName } from '../shell/navigation/routes';
import { type Navigation, startFrom } from '../shell/navigation/types';
import { useFamily } from '../shell/preferences';
import { useAuthentication } from './authentication';

/** Where a sign-in can begin. */
const signInPages: string[] = ['signIn', 'getStarted', 'emailLogin'] satisfies RouteName[];
/** Where a sign-in leads by itself. */
const firstPages: string[] = ['home', 'preference'] satisfies RouteName[];

/**
 * Leads a customer who is signed in from a sign-in screen into the app: back to the page whose session the server had
 * ended, else to the home, or with policies of both families, or while none is chosen, to the choice.
 */
export function useAuthLoggedIn(navigation: Navigation) {
  const { isLoggedIn, submitting, currentUser, expiredFor } = useAuthentication();
  const { type: family } = useFamily();
  const { key } = useRoute();
  const status = currentUser?.status;
  const isIn = isLoggedIn && !submitting && Boolean(status);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the sign-in alone
  useEffect(() => {
    // Of several sign-in screens in the stack the first to notice leads on; the others are then no longer part of it.
    if (!isIn || !navigation.getState().routes.some((route) => route.key === key)) return;
    const { routes } = navigation.getState();
    const left = routes.slice(
      0,
      routes.findIndex(({ name }) => signInPages.includes(name)),
    );
    if (expiredFor === currentUser?.userId && left.some(({ name }) => !firstPages.includes(name))) {
      navigation.dispatch((state) => CommonActions.reset({ ...state, routes: left, index: left.length - 1 }));
      return;
    }
    const hasBoth = Number(status?.conventionalCount) > 0 && Number(status?.islamicCount) > 0;
    const name: RouteName = hasBoth || !family ? 'preference' : 'home';
    startFrom(navigation, { name });
  }, [isIn]);
}
