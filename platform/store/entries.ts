import {
  type ActionCreatorWithPayload,
  type ActionReducerMapBuilder,
  createAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { call, put } from 'redux-saga/effects';
import { RequestFailure, reportFault, storedError } from '../faults';
import { useAskedOnReconnect } from '../network/onReconnect';
import { isLongAgo, Undisturbed, useReturn } from '../screen/onReturn';
import { useLatest } from '../useLatest';
import { fetchActions, keyOfName, type TypeOf } from './actions';
import { createDomain, type DomainOptions, every } from './domain';
import type { StoreState } from './registry';

export type DomainEntry<D> = { fetching: boolean; data: D; error: unknown };
export type Keyed<P> = P & { key: string };
type Entries<D> = Record<string, DomainEntry<D>>;

/** The store key of an entry: {type: 'conventional', page: 2} gives type:conventional|page:2. */
export const generateKey = (params: object): string => JSON.stringify(params).replace(/[{}"]/g, '').replace(/,/g, '|');

/** How a fetch changes its entry. With `keepsData` the entry's data stays until newer data has come. */
function addEntryCases<D>(
  builder: ActionReducerMapBuilder<Entries<D>>,
  actions: ReturnType<typeof fetchActions<{ key: string }, { key: string; data: D }, { key: string; error: unknown }>>,
  empty: D,
  keepsData = false,
) {
  const held = (entries: unknown, key: string) => (keepsData && (entries as Entries<D>)[key]?.data) || empty;
  const state = (entries: Entries<D>, key: string, entry: DomainEntry<D>) => ({ ...entries, [key]: entry });
  builder
    .addCase(actions.fetch, (s, { payload }) =>
      state(s as Entries<D>, payload.key, { fetching: true, error: false, data: held(s, payload.key) }),
    )
    .addCase(actions.fetchSuccess, (s, { payload }) =>
      state(s as Entries<D>, payload.key, { fetching: false, error: false, data: payload.data }),
    )
    .addCase(actions.fetchFailure, (s, { payload }) =>
      state(s as Entries<D>, payload.key, {
        fetching: false,
        error: payload.error || true,
        data: held(s, payload.key),
      }),
    );
}

/**
 * The handler of a keyed fetch: `key` stays out of the request and marks the answer. Requests for different keys run
 * side by side. Of two for the same key only the later one's answer counts, and the handler of the other returns true.
 * A quiet request reports a success, but no failure.
 */
export function entryOutcome<P extends object, D>(
  work: (params: P) => Promise<D> | D,
  success: (result: { key: string; data: D }) => UnknownAction,
  failure: (result: { key: string; error: unknown }) => UnknownAction,
) {
  const newest = new Map<string, object>();
  const quiet = new Set<string>();
  return function* handler({ key, ...params }: Keyed<P>, isQuiet = false): Generator<unknown, boolean, D> {
    if (isQuiet && quiet.has(key)) return false;
    if (isQuiet) quiet.add(key);
    const turn = {};
    newest.set(key, turn);
    try {
      const data = yield call(work, params as unknown as P);
      if (newest.get(key) === turn) yield put(success({ key, data }));
    } catch (error) {
      reportFault(error);
      if (newest.get(key) === turn && !isQuiet) yield put(failure({ key, error: storedError(error) }));
    } finally {
      if (isQuiet) quiet.delete(key);
    }
    return newest.get(key) !== turn;
  };
}

/**
 * Asks for what a component shows: on first display, for each new key, and once more for what had failed, also when a
 * missing connection comes back. `isWaiting` is true from the first display on, before the request has even begun.
 */
export function useFetchWhenShown<E extends { fetching: boolean; error: unknown }>({
  key,
  read,
  ask,
  isNeeded,
  refills = false,
  renew,
  isOld = () => false,
  isComing = (entry) => entry.fetching,
}: {
  /** Without a key nothing is asked for. */
  key: string | undefined;
  /** The entry as it stands: another component of the same display may just have asked for it. */
  read: (state: StoreState, key: string) => E | undefined;
  ask: () => void;
  isNeeded: (entry: E | undefined) => boolean;
  /** An entry emptied while the component shows it is asked for again. */
  refills?: boolean;
  /** Loads anew what stands there until then: after the app was away for long, and when an old entry comes into view. */
  renew?: () => void;
  /** Whether the entry was loaded so long ago that it may no longer be true. */
  isOld?: (key: string) => boolean;
  /** Whether the request under way will bring all that is shown. Nothing is loaded anew then. */
  isComing?: (entry: E) => boolean;
}) {
  const store = useStore<StoreState>();
  const asked = useRef<string>(undefined);
  const entry = key === undefined ? undefined : read(store.getState(), key);
  const isMissing = refills && key !== undefined && !entry;
  const askIfNeeded = () => {
    if (key === undefined) return;
    const now = read(store.getState(), key);
    if (!now?.fetching && isNeeded(now)) ask();
  };
  const renewOrAsk = (mayStay: (entry: E) => boolean) => {
    const now = key === undefined ? undefined : read(store.getState(), key);
    if (now && !isComing(now) && mayStay(now)) renew?.();
    else askIfNeeded();
  };
  const isUndisturbed = useContext(Undisturbed);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new request follows the key, or the loss of the entry
  useEffect(() => {
    asked.current = key;
    if (key !== undefined && !isUndisturbed && isOld(key)) renewOrAsk((now) => !isNeeded(now));
    else askIfNeeded();
  }, [key, isMissing]);
  const wasOffline = entry?.error instanceof RequestFailure && entry.error.kind === 'offline';
  useAskedOnReconnect(wasOffline, askIfNeeded);
  // Data that every display asks for stays in sight as well.
  useReturn(renew && (() => renewOrAsk((now) => !now.error || !isNeeded(now))));
  return isMissing || (key !== undefined && asked.current !== key && isNeeded(entry));
}

export type EntriesOptions<Params extends object, Data> = Pick<DomainOptions<never>, 'endsOn'> & {
  /** Such as "UserPolicies", which also gives the store key. */
  name: string;
  key?: string;
  /** The data of an entry without an answer. */
  empty: Data;
  initialState?: Entries<Data>;
  keyOf?: (params: Params) => string;
  /** Whether to ask for an entry that a component shows; by default when there is none or it failed. */
  isNeeded?: (entry: DomainEntry<Data> | undefined) => boolean;
  /** Holds a component's request back, such as until no other follows; it is shown as under way meanwhile. */
  pace?: (ask: () => void) => void;
  /** An entry holds what it has while it is asked for again, and after that has failed. */
  keepsData?: boolean;
  /** Names the actions' types in another way than the usual one. */
  typeOf?: TypeOf;
  /** Entries emptied while a component shows them are asked for again. */
  refills?: boolean;
  /** What is shown is loaded anew when the app comes back after a long while, or when it was loaded long ago. */
  renews?: boolean;
  /** Gives the entry's data, or throws what the entry keeps as its error. */
  load: (params: Params) => Promise<Data> | Data;
  /** What else changes entries, such as another domain's action. */
  reducer?: (builder: ActionReducerMapBuilder<Entries<Data>>) => void;
};

/** A domain with one entry per key, each filled by its own request. */
export function createEntries<Params extends object, Data>({
  name,
  key: storeKey = keyOfName(name),
  empty,
  initialState = {},
  keyOf = generateKey,
  isNeeded = (entry) => !entry || Boolean(entry.error),
  refills = true,
  keepsData,
  renews = false,
  pace = (ask) => ask(),
  typeOf,
  endsOn,
  load,
  reducer,
}: EntriesOptions<Params, Data>) {
  const actions = fetchActions<{ key: string }, { key: string; data: Data }, { key: string; error: unknown }>(
    name,
    typeOf,
  );
  const fetch = actions.fetch as unknown as ActionCreatorWithPayload<Keyed<Params>, string>;
  const renewal = createAction(`app/${name}/RENEW`) as unknown as typeof fetch;
  const loadedAt = new Map<string, number>();
  const isOld = (key: string) => isLongAgo(loadedAt.get(key) ?? Date.now());
  const fetchSaga = entryOutcome(load, actions.fetchSuccess, actions.fetchFailure);
  const domain = createDomain<Entries<Data>>({
    key: storeKey,
    initialState,
    endsOn,
    effects: [
      every(actions.fetch.type, fetchSaga),
      every(renewal, (payload: Keyed<Params>) => fetchSaga(payload, true)),
      // A screen may also bring an entry, such as one that a list has shown.
      every(actions.fetchSuccess.type, ({ key }: { key: string }) => void loadedAt.set(key, Date.now())),
    ],
    reducer: (builder) => {
      addEntryCases(builder, actions, empty, keepsData);
      reducer?.(builder);
    },
  });

  /** The entry under a key, or nothing while it is still the one of the initial state. */
  const read = (state: StoreState, key: string) => {
    const entry = domain.select(state)[key];
    return entry === initialState[key] ? undefined : entry;
  };

  /** The entry of these parameters, asked for when it is needed; null asks for nothing. */
  function useEntry(params: Params | null): DomainEntry<Data> & { reload: () => void } {
    const slice = domain.useSlice();
    const dispatch = useDispatch();
    const key = params ? keyOf(params) : undefined;
    const current = useLatest(params);
    const ask = (action: typeof fetch) => {
      if (current.current) dispatch(action({ ...current.current, key: keyOf(current.current) }));
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: it reads the newest parameters by itself
    const reload = useCallback(() => ask(fetch), [dispatch]);
    const renew = renews ? () => ask(renewal) : undefined;
    const isWaiting = useFetchWhenShown({ key, read, ask: () => pace(reload), isNeeded, refills, renew, isOld });
    const entry = (key !== undefined && slice[key]) || { fetching: false, data: empty, error: false };
    return isWaiting ? { ...entry, fetching: true, error: false, reload } : { ...entry, reload };
  }
  return { ...actions, fetch, fetchSaga, domain, keyOf, useEntry };
}
