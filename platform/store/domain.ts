import { type ActionReducerMapBuilder, createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { memo, type ReactNode, useEffect, useMemo } from 'react';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import { bindActionCreators } from 'redux';
import { call, put, race, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { reportFault, storedError } from '../faults';
import type { RegisteredStore, StoreState } from './registry';

type Handler<P = never> = (payload: P) => unknown;
export type Subscription = { type: string; mode: 'every' | 'latest'; handler: Handler };
/** An action creator, whose payload the handler gets, or the type of another domain's action. */
type Heard<P> = string | { type: string; match: (action: { type: string }) => action is { type: string; payload: P } };

const subscribe =
  (mode: Subscription['mode']) =>
  <P>(action: Heard<P>, handler: Handler<P>): Subscription => ({
    type: typeof action === 'string' ? action : action.type,
    mode,
    handler,
  });

/** Each action starts its own handler. */
export const every = subscribe('every');
/** A new action cancels the handler still running for the one before. */
export const latest = subscribe('latest');

/** The usual handler: does the work, then dispatches its result as a success or what it threw as a failure. */
export function outcome<P, R>(
  work: (payload: P) => Promise<R> | R,
  success: (result: R) => UnknownAction,
  failure: (error: unknown) => UnknownAction,
) {
  return function* handler(payload: P): Generator<unknown, void, R> {
    try {
      const result = yield call(work, payload);
      yield put(success(result));
    } catch (error) {
      reportFault(error);
      yield put(failure(storedError(error)));
    }
  };
}

export type DomainOptions<S> = {
  /** The store key. */
  key: string;
  initialState: S;
  reducer: (builder: ActionReducerMapBuilder<S>) => void;
  effects?: Subscription[];
  /**
   * The action that ends the session the domain's data belongs to: the slice returns to its initial state, and work
   * begun before it is dropped, so that no answer of one customer's reaches the next. Several may each end it.
   */
  endsOn?: string | string[];
};

function rootHandler(effects: Subscription[], endsOn?: string | string[]) {
  return function* root() {
    for (const { type, mode, handler } of effects) {
      function* guarded(action: UnknownAction & { payload?: unknown }): Generator {
        try {
          const work = call(handler as Handler<unknown>, action.payload);
          yield endsOn ? race([work, take(endsOn)]) : work;
        } catch (error) {
          reportFault(error); // It must not end the subscription for all later actions.
        }
      }
      yield mode === 'latest' ? takeLatest(type, guarded) : takeEvery(type, guarded);
    }
  };
}

/** One piece of server or device state: its reducer and effect handlers, registered when it is first used. */
export function createDomain<S extends object>({ key, initialState, reducer, effects = [], endsOn }: DomainOptions<S>) {
  const reduce = createReducer(initialState, (builder) => {
    reducer(builder);
    if (endsOn)
      builder.addMatcher(
        (action) => [endsOn].flat().includes(action.type),
        () => initialState,
      );
  });
  const root = rootHandler(effects, endsOn);
  const select = (state: StoreState): S => (state[key] as S | undefined) ?? initialState;

  const register = ({ registry }: RegisteredStore) => {
    registry.injectReducer(key, reduce);
    registry.injectSaga(key, root);
  };
  return {
    key,
    initialState,
    reducer: reduce,
    select,
    register,
    /** Registers the domain and gives its slice; draws again only when a field of it changes. */
    useSlice(): S {
      register(useStore() as unknown as RegisteredStore);
      return useSelector(select, shallowEqual);
    },
    /**
     * Runs on first display and whenever a key changes. It is given the slice as it stands by then, not as it was drawn:
     * another component of the same display may just have asked for the data.
     */
    useRequest(ask: (slice: S) => void, keys: unknown[] = []): void {
      const store = useStore<StoreState>();
      // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what a new request follows
      useEffect(() => ask(select(store.getState())), keys);
    },
  };
}

/** Operations that each dispatch one action; the record stays the same from render to render. */
export function useOperations<A extends Record<string, (...args: never[]) => UnknownAction>>(creators: A) {
  const dispatch = useDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers give a fixed table of creators
  return useMemo(() => bindActionCreators(creators as never, dispatch) as A, [dispatch]);
}

/** The component form of a domain's hook: its one child is a function of the hook's result. */
export function renderProp<P extends object, R>(useDomain: (props: P) => R) {
  return memo(({ children, ...props }: P & { children: (result: R) => ReactNode }) =>
    children(useDomain(props as unknown as P)),
  );
}
