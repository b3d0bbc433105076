import { configureStore, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware, { type Task } from 'redux-saga';

export type StoreState = Record<string, unknown>;
export type Reducers = Record<string, Reducer>;
type RootHandler = () => Generator;

type DomainRegistry = {
  /** Puts a reducer in charge of a store key; the same one again does nothing. */
  injectReducer(key: string, reducer: Reducer): void;
  /** Starts a root effect handler; the first one under a key keeps running. Nothing starts in a stopped store. */
  injectSaga(key: string, saga: RootHandler): void;
};

/** One reducer over a record of them. Slices that no reducer owns yet are kept: their domain may register later. */
export function combineSlices(reducers: Reducers): Reducer<StoreState> {
  const slices = Object.entries(reducers);
  return (state = {}, action: UnknownAction) => {
    let next = state;
    for (const [key, reducer] of slices) {
      const slice = reducer(state[key], action);
      if (slice === state[key] && key in state) continue;
      if (next === state) next = { ...state };
      next[key] = slice;
    }
    return next;
  };
}

/** A store that starts almost empty: each domain registers itself when it is first used. */
export function createRegisteredStore(
  createReducer: (reducers?: Reducers) => Reducer<StoreState>,
  preloadedState: StoreState = {},
) {
  const sagas = createSagaMiddleware({
    // A failing handler is its domain's own matter; without this the engine prints it and goes on all the same.
    onError: () => {},
  });
  let reducers: Reducers = {};
  let root = createReducer();
  const running = new Map<string, Task>();
  let isStopped = false;

  // Registering happens while a hook renders, so it must not dispatch: the slice appears with the next action,
  // and until then the domain's selector gives its initial state.
  const registry: DomainRegistry = {
    injectReducer(key, reducer) {
      if (reducers[key] === reducer) return;
      // Not thrown: a module that was changed while the app runs registers its domain again.
      if (__DEV__ && reducers[key]) console.error(`Another domain is registered as "${key}".`);
      reducers = { ...reducers, [key]: reducer };
      root = createReducer(reducers);
    },
    injectSaga(key, saga) {
      if (running.has(key) || isStopped) return;
      running.set(key, sagas.run(saga));
    },
  };

  const store = configureStore({
    reducer: ((state, action) => root(state, action)) as Reducer<StoreState>,
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }).concat(sagas),
    preloadedState,
    devTools: false,
  });
  /** Ends all effect handlers, for a store that goes with its root. */
  const stop = () => {
    isStopped = true;
    for (const task of running.values()) task.cancel();
  };
  return Object.assign(store, { registry, stop });
}

export type RegisteredStore = ReturnType<typeof createRegisteredStore>;
