import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { exitRoot } from '../../../platform/roots';
import { hearOtherTabs } from '../../../platform/storage/otherTabs';
import { type RegisteredStore, type StoreState, useOperations } from '../../../platform/store';
import { hearRefusedToken } from '../../shell/request';
import { fingerPrint } from '../fingerPrint/domain';
import * as actions from './domain';
import { auth, authentication, fetchLocal, reset, selectAuthenticationDomain, signOut } from './domain';
import type { CurrentUser } from './types';

export type * from './types';
export { selectAuthenticationDomain };

export function useAuthentication() {
  const store = useStore() as unknown as RegisteredStore;
  // First, so that a sign-in which ends fingerprint sign-in finds the handler that removes the stored entry.
  fingerPrint.register(store);
  const state = authentication.useSlice();
  const operations = useOperations({ auth, signOut, reset });
  // biome-ignore lint/correctness/useExhaustiveDependencies: on first display only
  useEffect(() => {
    // The store's own word: another component may have begun since this one was drawn.
    const { localChecked, localChecking } = selectAuthenticationDomain(store.getState());
    if (!localChecked && !localChecking) store.dispatch(fetchLocal());
  }, []);
  return { ...state, isLoggedIn: state.authenticated, ...operations };
}

/** Somebody else has signed in since the given one of the `visits`. A sign-out alone changes nobody. */
export const isOthers = (visits: (string | null)[], visit: number): boolean =>
  visits.slice(visit).some((userId) => userId !== null && userId !== visits[visit]);

const nobody: Partial<CurrentUser> = {};
export const useCurrentUser = (): Partial<CurrentUser> =>
  useSelector((state: StoreState) => selectAuthenticationDomain(state).currentUser) ?? nobody;

/**
 * Ends the session when the server refuses its Token, and when the customer has signed out in another tab or somebody
 * else has signed in there; used once, where the app starts.
 */
export function useSessionEnd() {
  const store = useStore<StoreState>();
  useEffect(() => {
    const expire = () => void store.dispatch(actions.expire());
    hearRefusedToken(expire);
    return hearOtherTabs((userId) => {
      const { currentUser } = selectAuthenticationDomain(store.getState());
      if (!currentUser || currentUser.userId === userId) return;
      exitRoot({}); // the deals area was opened for that customer
      expire();
    });
  }, [store]);
}

/** Puts off the end of the session while a screen can't do without it. */
export function useHeldSession(isHeld: boolean) {
  const { hold } = useOperations({ hold: actions.hold });
  useEffect(() => {
    if (!isHeld) return;
    hold(true);
    return () => void hold(false);
  }, [isHeld, hold]);
}
