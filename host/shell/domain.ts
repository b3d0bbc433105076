import { type ActionCreatorWithPayload, createAction, type UnknownAction } from '@reduxjs/toolkit';
import equal from 'fast-deep-equal';
import { call, put } from 'redux-saga/effects';
import {
  addEntryCases,
  createDomain,
  type DomainEntry,
  type DomainOptions,
  entryOutcome,
  every,
  type Keyed,
} from '../../platform/store';

/** The moment a customer asks to sign out. */
export const SIGN_OUT = 'app/Authentication/SIGN_OUT';

/** The moment somebody signs in. */
export const AUTH = 'app/Authentication/AUTH';

/**
 * A domain that holds one customer's data: emptied at sign-out, and answers to earlier requests are dropped. Signing in
 * does the same: a session may also end by the server's refusal, and screens may ask while a sign-out is under way.
 */
export const createUserDomain = <S extends object>({ endsOn = [], ...options }: DomainOptions<S>) =>
  createDomain({ ...options, endsOn: [SIGN_OUT, AUTH, ...[endsOn].flat()] });

/** The three actions of a fetch under a domain's name. */
export const fetchActions = <Params = void, Data = unknown, Failure = unknown>(name: string) => ({
  fetch: createAction<Params>(`app/${name}/FETCH`),
  fetchSuccess: createAction<Data>(`app/${name}/FETCH_SUCCESS`),
  fetchFailure: createAction<Failure>(`app/${name}/FETCH_FAILURE`),
});

/** The three actions of a submission under a domain's name. */
export const submitActions = <Params = void, Data = unknown, Failure = unknown>(name: string) => ({
  submit: createAction<Params>(`app/${name}/SUBMIT`),
  submitSuccess: createAction<Data>(`app/${name}/SUBMIT_SUCCESS`),
  submitFailure: createAction<Failure>(`app/${name}/SUBMIT_FAILURE`),
});

/**
 * A customer's domain with one entry per key, each filled by its own request. `load` gives the entry's data or throws
 * what the entry keeps as its error.
 */
export function createUserEntries<Params extends object, Data>({
  name,
  empty,
  initialState = {},
  load,
}: {
  name: string;
  /** The data of an entry without an answer. */
  empty: Data;
  initialState?: Record<string, DomainEntry<Data>>;
  load: (params: Params) => Promise<Data>;
}) {
  const actions = fetchActions<{ key: string }, { key: string; data: Data }, { key: string; error: unknown }>(name);
  const fetchSaga = entryOutcome(load, actions.fetchSuccess, actions.fetchFailure);
  const domain = createUserDomain<Record<string, DomainEntry<Data>>>({
    key: name.charAt(0).toLowerCase() + name.slice(1),
    initialState,
    effects: [every(actions.fetch.type, fetchSaga)],
    reducer: (builder) => addEntryCases(builder, actions, empty),
  });
  return {
    ...actions,
    fetch: actions.fetch as unknown as ActionCreatorWithPayload<Keyed<Params>, string>,
    fetchSaga,
    domain,
    useEntry: (key: string): DomainEntry<Data> | undefined => domain.useSlice()[key],
  };
}

export const storageKey = (name: string) => `varnel/localStorage/${name}`;

/** The insurer's judgement of an answer: anything but "Y" is thrown as its message, or as the given text. */
export function expectYes<A extends { status?: unknown; message?: string; msg?: string }>(answer: A, text?: string): A {
  if (answer?.status !== 'Y') throw text ?? answer?.message ?? answer?.msg ?? '';
  return answer;
}

/**
 * The handler of a fetch that keeps a copy on the device: shows the copy first, then the server's answer when it
 * differs. `fetch` gives nothing when the answer holds nothing to show.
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
  return function* handler(params: P): Generator {
    try {
      const stored = (yield call(fetchLocal, params)) as D | null | undefined;
      if (stored) yield put(success(stored, params));
      const answer = (yield call(fetch, params)) as D | null | undefined;
      if (answer && !equal(answer, stored)) {
        yield put(success(answer, params));
        yield call(setLocal, answer, params);
      } else if (!stored) yield put(success(null, params));
    } catch (error) {
      yield put(failure(error, params));
    }
  };
}
