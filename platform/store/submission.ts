import { type ActionReducerMapBuilder, createAction, type PayloadAction } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { createDomain, type DomainOptions, every, outcome, useOperations } from './domain';
import type { StoreState } from './registry';

export type SubmissionState<R = unknown> = {
  submitting: boolean;
  /** False when there is none. */
  error: unknown;
  /** What the last request brought; false while one runs, null when there was none. */
  success: R | false | null;
};

export const noSubmission: SubmissionState<never> = { submitting: false, error: false, success: null };

/** The transitions of one kind of request; several kinds may share a slice. */
export function addSubmissionCases<S extends SubmissionState>(
  builder: ActionReducerMapBuilder<S>,
  { submit, submitSuccess, submitFailure }: { submit: string; submitSuccess: string; submitFailure: string },
) {
  builder
    .addCase(submit, (state) => ({ ...(state as S), submitting: true, error: false, success: false }))
    .addCase(submitSuccess, (state, { payload }: PayloadAction<unknown>) => ({
      ...(state as S),
      submitting: false,
      success: payload,
    }))
    .addCase(submitFailure, (state, { payload }: PayloadAction<{ error: unknown }>) => ({
      ...(state as S),
      submitting: false,
      error: payload.error,
    }));
}

/** A domain whose one business is to send something: SUBMIT, its outcome, and RESET. */
export function createSubmission<P extends object, R>(
  name: string,
  key: string,
  send: (payload: P) => Promise<R>,
  /** `verb` takes the place of SUBMIT in the actions' types. */
  { endsOn = [], verb = 'SUBMIT' }: Pick<DomainOptions<never>, 'endsOn'> & { verb?: string } = {},
) {
  const type = (step: string) => `app/${name}/${step}`;
  const submit = createAction(type(verb), (payload: P) => ({ payload }));
  const submitSuccess = createAction(type(`${verb}_SUCCESS`), (payload: R) => ({ payload }));
  const submitFailure = createAction(type(`${verb}_FAILURE`), (error: unknown) => ({ payload: { error } }));
  const reset = createAction(type('RESET'));
  const domain = createDomain<SubmissionState<R>>({
    key,
    initialState: noSubmission,
    // The answer to a request that was given up must not be taken for that of the next one.
    endsOn: [reset.type, ...[endsOn].flat()],
    effects: [every(submit.type, outcome(send, submitSuccess, submitFailure))],
    reducer: (builder) =>
      addSubmissionCases(builder, {
        submit: submit.type,
        submitSuccess: submitSuccess.type,
        submitFailure: submitFailure.type,
      }),
  });
  const useSubmission = () => ({ ...domain.useSlice(), ...useOperations({ submit, reset }) });
  return { domain, useSubmission };
}

type Outcome<R> = { onSuccess?: (result: R) => void; onFailure?: (error: unknown) => void };

/** Tells the outcome of the request that has just begun, also when the screen that sent it is gone by then. */
export function hearOutcome<R>(
  store: { getState: () => StoreState; subscribe: (listener: () => void) => () => void },
  read: (state: StoreState) => SubmissionState<R>,
  { onEnd, onSuccess, onFailure }: Outcome<R> & { onEnd?: () => void },
): void {
  const stop = store.subscribe(() => {
    const { submitting, success, error } = read(store.getState());
    if (submitting) return;
    stop();
    onEnd?.(); // first, for the outcome may send the next request
    tellOutcome({ success, error }, { onSuccess, onFailure });
  });
}

function tellOutcome<R>({ success, error }: Omit<SubmissionState<R>, 'submitting'>, outcome: Outcome<R>) {
  if (error !== false) outcome.onFailure?.(error);
  // A request that was given up, such as by a sign-out, has neither an error nor a success.
  else if (success !== false && success !== null) outcome.onSuccess?.(success);
}

/**
 * Screens stay mounted beneath others and share their domains, so each may judge only the request it sent itself: it
 * sends through the function given back and is told the outcome of that request once. Until then nothing more is sent.
 */
export function useOwnOutcome<R>({ submitting, success, error }: SubmissionState<R>, outcome: Outcome<R>) {
  const waiting = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the request moves on, not when the screen draws
  useEffect(() => {
    if (!waiting.current || submitting) return;
    waiting.current = false; // first, for the outcome may send the next request
    tellOutcome({ success, error }, outcome);
  }, [submitting, success, error]);
  return (send: () => void) => {
    if (waiting.current) return;
    waiting.current = true;
    send();
  };
}
