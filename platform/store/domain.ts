import {
  type ActionReducerMapBuilder,
  createReducer,
  type PayloadActionCreator,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { memo, type ReactNode, useEffect, useMemo } from 'react';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import { bindActionCreators } from 'redux';
import { call, put, race, take, takeEvery, takeLatest } from 'redux-saga/effects';
import type { RegisteredStore, StoreState } from './registry';

type Handler<P = never> = (payload: P) => unknown;
export type Subscription = { type: string; mode: 'every' | 'latest'; handler: Handler };

/** Each action starts its own handler. */
export const every = <P>(type: string, handler: Handler<P>): Subscription => ({ type, mode: 'every', handler });
/** A new action cancels the handler still running for the one before. */
export const latest = <P>(type: string, handler: Handler<P>): Subscription => ({ type, mode: 'latest', handler });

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
      yield put(failure(error));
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
        } catch {
          // A fault of one handler must not end the subscription for all later actions.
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

// --- Domains with one entry per key ---------------------------------------------------------------------------------

export type DomainEntry<D> = { fetching: boolean; data: D; error: unknown };
export type Keyed<P> = P & { key: string };
type Entries<D> = Record<string, DomainEntry<D>>;

/** The usual transitions of a record of entries. `FETCH_SUCCESS` carries {key, data}, `FETCH_FAILURE` {key, error}. */
export function addEntryCases<D>(
  builder: ActionReducerMapBuilder<Entries<D>>,
  actions: {
    fetch: PayloadActionCreator<{ key: string }, string>;
    fetchSuccess: PayloadActionCreator<{ key: string; data: D }, string>;
    fetchFailure: PayloadActionCreator<{ key: string; error: unknown }, string>;
  },
  empty: D,
) {
  const state = (entries: Entries<D>, key: string, entry: DomainEntry<D>) => ({ ...entries, [key]: entry });
  builder
    .addCase(actions.fetch, (s, { payload }) =>
      state(s as Entries<D>, payload.key, { fetching: true, error: false, data: empty }),
    )
    .addCase(actions.fetchSuccess, (s, { payload }) =>
      state(s as Entries<D>, payload.key, { fetching: false, error: false, data: payload.data }),
    )
    .addCase(actions.fetchFailure, (s, { payload }) =>
      state(s as Entries<D>, payload.key, { fetching: false, error: payload.error, data: empty }),
    );
}

/** The handler of a keyed fetch: `key` stays out of the request and marks the answer. */
export function entryOutcome<P extends object, D>(
  work: (params: P) => Promise<D>,
  success: (result: { key: string; data: D }) => UnknownAction,
  failure: (result: { key: string; error: unknown }) => UnknownAction,
) {
  return function* handler({ key, ...params }: Keyed<P>): Generator<unknown, void, D> {
    try {
      yield put(success({ key, data: yield call(work, params as unknown as P) }));
    } catch (error) {
      yield put(failure({ key, error }));
    }
  };
}
