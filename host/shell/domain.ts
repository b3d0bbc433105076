import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import equal from 'fast-deep-equal';
import { call, put } from 'redux-saga/effects';
import { createDomain, type DomainOptions } from '../../platform/store';

/** The moment a customer asks to sign out. */
export const SIGN_OUT = 'app/Authentication/SIGN_OUT';

/** A domain that holds one customer's data: emptied at sign-out, and answers to earlier requests are dropped. */
export const createUserDomain = <S extends object>(options: Omit<DomainOptions<S>, 'endsOn'>) =>
  createDomain({ ...options, endsOn: SIGN_OUT });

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
