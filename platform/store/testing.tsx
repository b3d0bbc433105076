/*
 * Helpers for tests of hooks and requests that need a store. One gives a loader whose promises
 * stay open until the test settles them, the other renders a hook inside a fresh store.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineSlices, createRegisteredStore } from './registry';

/** Requests that the test answers by hand, in any order. */
export function byHand<P, R>() {
  // In the order of the calls, so `asked[0]` is the first request. Entries stay after they are
  // answered.
  const asked: { params: P; answer: (result: R) => void; fail: (error: unknown) => void }[] = [];
  const load = (params: P) =>
    new Promise<R>((answer, fail) => {
      asked.push({ params, answer, fail });
    });
  return { asked, load };
}

/**
 * `wrapper` is given back along with the store, so that a test can render a second hook over the
 * same state.
 */
export function mount<P, R>(useHook: (props: P) => R, initialProps: P) {
  const store = createRegisteredStore((reducers = {}) => combineSlices(reducers));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store as never}>{children}</Provider>;
  return { store, wrapper, ...renderHook(useHook, { wrapper, initialProps }) };
}
