import { type ActionCreatorWithPayload, createAction, type UnknownAction } from '@reduxjs/toolkit';
import equal from 'fast-deep-equal';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { call, put } from 'redux-saga/effects';
import { reportFault, storedError } from '../faults';
import { useLatest } from '../useLatest';
import { fetchActions, keyOfName, type TypeOf } from './actions';
import { createDomain, type DomainOptions, latest } from './domain';
import { type DomainEntry, generateKey, useFetchWhenShown } from './entries';
import type { StoreState } from './registry';

/**
 * The handler of a fetch that keeps a copy on the device: shows the copy first, then the server's answer when it
 * differs. `fetch` gives nothing when the answer holds nothing to show. A device that can't read or write the copy
 * keeps nobody from the answer.
 */
export function cachedOutcome<P, D>({
  fetchLocal,
  fetch,
  setLocal,
  success,
  failure,
}: {
  fetchLocal: (params: P) => Promise<D | null | undefined>;
  fetch: (params: P) => Promise<D | null | undefined>;
  setLocal: (data: D, params: P) => unknown;
  success: (data: D | null, params: P) => UnknownAction;
  failure: (error: unknown, params: P) => UnknownAction;
}) {
  const readCopy = async (params: P) => fetchLocal(params);
  const writeCopy = async (data: D, params: P) => setLocal(data, params);
  return function* handler(params: P): Generator {
    try {
      const stored = (yield call(() => readCopy(params).catch(() => null))) as D | null | undefined;
      if (stored) yield put(success(stored, params));
      const answer = (yield call(fetch, params)) as D | null | undefined;
      if (answer && !equal(answer, stored)) {
        yield put(success(answer, params));
        yield call(() => writeCopy(answer, params).catch(() => {}));
      } else if (!stored) yield put(success(null, params));
    } catch (error) {
      reportFault(error);
      yield put(failure(storedError(error), params));
    }
  };
}

export type RecordOptions<Params extends object, Data> = Pick<DomainOptions<never>, 'endsOn'> & {
  /** Such as "Branches", which also gives the store key. */
  name: string;
  key?: string;
  /** The data before there is an answer, and where an answer holds nothing. */
  empty: Data;
  /** Names what the data belongs to; it is fetched anew when that changes. By default that is every parameter. */
  keyOf?: (params: Params) => string;
  load: (params: Params) => Promise<Data | null | undefined>;
  /** Keeps a copy on the device, which shows until the server has answered. */
  copy?: { read: (params: Params) => Promise<Data | null | undefined>; write: (data: Data, params: Params) => unknown };
  /** Whether a component asks when it appears; by default while there is nothing to show. */
  isNeeded?: (entry: DomainEntry<Data>) => boolean;
  /** A record emptied while a component shows it is asked for again. */
  refills?: boolean;
  /** What was fetched for other parameters stands until there is an answer for the new ones. */
  keepsData?: boolean;
  /** Names the actions' types in another way than the usual one. */
  typeOf?: TypeOf;
};

/** `of` names the parameters of the newest request. */
type RecordState<Data> = DomainEntry<Data> & { of?: string };

const hasNothing = ({ data }: DomainEntry<unknown>) =>
  data === null || data === undefined || (Array.isArray(data) && data.length === 0);

/** A domain with a single record. A request with other parameters ends the one before. */
export function createRecord<Data, Params extends object = object>({
  name,
  key = keyOfName(name),
  empty,
  keyOf = generateKey,
  load,
  copy,
  isNeeded = hasNothing,
  refills = false,
  keepsData = false,
  typeOf,
  endsOn,
}: RecordOptions<Params, Data>) {
  const actions = fetchActions<object, Data | null, unknown>(name, typeOf);
  const fetch = actions.fetch as unknown as ActionCreatorWithPayload<Params, string>;
  const reset = createAction(`app/${name}/RESET`);
  const initialState: RecordState<Data> = { fetching: false, data: empty, error: false };
  const fetchSaga = cachedOutcome<Params, Data>({
    fetchLocal: copy?.read ?? (async () => null),
    fetch: load,
    setLocal: copy?.write ?? (() => {}),
    success: (data) => actions.fetchSuccess(data),
    failure: (error) => actions.fetchFailure(error),
  });
  const domain = createDomain<RecordState<Data>>({
    key,
    initialState,
    endsOn,
    effects: [latest(actions.fetch.type, fetchSaga)],
    reducer: (builder) =>
      builder
        .addCase(actions.fetch, (state, { payload = {} }) => {
          const of = keyOf(payload as Params);
          // Data fetched for other parameters must not show as the answer for these.
          const data = keepsData || state.of === undefined || state.of === of ? (state.data as Data) : empty;
          return { data, of, fetching: true, error: false };
        })
        .addCase(actions.fetchSuccess, (state, { payload }) => ({
          ...state,
          fetching: false,
          error: false,
          data: (payload as Data | null) ?? empty,
        }))
        .addCase(actions.fetchFailure, (state, { payload }) => ({
          ...(state as RecordState<Data>),
          fetching: false,
          error: payload || true,
        }))
        .addCase(reset, () => initialState),
  });

  const readRecord = (state: StoreState, asked: string) => {
    const record = domain.select(state);
    if (refills && record === initialState) return;
    // A request on its way for other parameters won't answer this one, so the record doesn't count as being fetched.
    return record.of === asked ? record : { ...record, fetching: false };
  };

  /** The record, asked for when it is needed and whenever the parameters change; null asks for nothing. */
  function useRecord(params: Params | null = {} as Params): DomainEntry<Data> & { reload: () => void } {
    const state = domain.useSlice();
    const dispatch = useDispatch();
    const current = useLatest(params);
    const reload = useCallback(() => {
      if (current.current) dispatch(fetch(current.current));
    }, [dispatch]);
    const asked = params ? keyOf(params) : undefined;
    const isWaiting = useFetchWhenShown({
      key: asked,
      read: readRecord,
      ask: reload,
      isNeeded: (entry) => !entry || isNeeded(entry) || (entry.of !== undefined && entry.of !== asked),
      refills,
    });
    return isWaiting ? { ...state, fetching: true, error: false, reload } : { ...state, reload };
  }
  return { ...actions, fetch, reset, fetchSaga, domain, useRecord };
}
