/*
 * Has the server send a PIN and verify one, and keeps how that went in a single slice. Each
 * request action runs through accepted, which turns the answer into true or a thrown refusal, and
 * outcome passes that on as the matching success or failure action for the reducer. Sending and
 * verifying share submitting and error, so a new request of either kind wipes the other's error. A
 * verified PIN stays marked as such until a reset or the next verify, so a caller resets once it
 * has acted on it.
 */
import { createAction } from '@reduxjs/toolkit';
import { createDomain, every, outcome, useOperations } from '../../../platform/store';
import { expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import { providerLetter } from '../authentication/api';

type Account = { id: string; facebook?: boolean; google?: boolean };

/** The parameters of the PIN screen's route. */
export type PinVerificationParams = Account & {
  /** The caller's own request already made the server send a PIN. */
  noAutoGenerate?: boolean;
  /** Runs once when the PIN is verified. */
  onVerifySuccess?: () => void;
};

type PinVerificationState = {
  submitting: boolean;
  /**
   * False while there is none; otherwise what the failed request threw, be it a refusal's text or
   * another error.
   */
  error: unknown;
  generateSuccess: boolean;
  verifySuccess: boolean;
};

const initialState: PinVerificationState = {
  submitting: false,
  error: false,
  generateSuccess: false,
  verifySuccess: false,
};

const pinGenerate = (account: Account) =>
  request({
    url: '/public/qv2/regeneratetoken',
    method: 'POST',
    body: { userId: account.id, loginType: providerLetter(account) },
  });

/**
 * Takes the PIN out of the parameters, so that providerLetter gets just the account, as in
 * pinGenerate.
 */
const pinVerify = ({ pin, ...account }: Account & { pin: string }) =>
  request({
    url: '/public/qv2/verifyemailtoken',
    params: { emailtoken: pin, userId: account.id, userType: providerLetter(account) },
  });

const type = (step: string) => `app/PinVerify/${step}`;
/**
 * The prepare function wraps a bare error: failureOf('VERIFY_FAILURE')('x') gives the type
 * app/PinVerify/VERIFY_FAILURE with the payload { error: 'x' }, the shape that notSent and the
 * verifyFailure case read.
 */
const failureOf = (step: string) => createAction(type(step), (error: unknown) => ({ payload: { error } }));
const reset = createAction(type('RESET'));
const generate = createAction<Account>(type('GENERATE'));
const generateSuccess = createAction<boolean>(type('GENERATE_SUCCESS'));
const generateFailure = failureOf('GENERATE_FAILURE');
/**
 * Sends the same request as generate, but a refusal comes in the server's words, as accepted is
 * given no text for it.
 */
const reGenerate = createAction<Account>(type('RE_GENERATE'));
const reGenerateSuccess = createAction<boolean>(type('RE_GENERATE_SUCCESS'));
const reGenerateFailure = failureOf('RE_GENERATE_FAILURE');
const verify = createAction<Account & { pin: string }>(type('VERIFY'));
const verifySuccess = createAction<boolean>(type('VERIFY_SUCCESS'));
const verifyFailure = failureOf('VERIFY_FAILURE');

/** Sends and gives true; a refusal is thrown as the given text, or else as the server's. */
const accepted =
  <P>(send: (params: P) => ReturnType<typeof pinGenerate>, refusal?: string) =>
  async (params: P) =>
    Boolean(expectYes(await send(params), refusal));

const pinVerification = createDomain<PinVerificationState>({
  key: 'pinVerification',
  initialState,
  // A PIN that was right for one account must not let in the next.
  endsOn: reset.type,
  effects: [
    every(
      generate.type,
      outcome(accepted(pinGenerate, 'Pin not generated please try again!'), generateSuccess, generateFailure),
    ),
    every(reGenerate, outcome(accepted(pinGenerate), reGenerateSuccess, reGenerateFailure)),
    every(
      verify.type,
      outcome(accepted(pinVerify, 'Pin Code invalid, kindly re-generate pin'), verifySuccess, verifyFailure),
    ),
  ],
  reducer: (builder) => {
    // Returns a new object instead of altering the draft. Fields that aren't named stay, so
    // requesting a PIN leaves verifySuccess alone.
    const change = (fields: Partial<PinVerificationState>) => (state: PinVerificationState) => ({
      ...state,
      ...fields,
    });
    const requested = change({ submitting: true, error: false, generateSuccess: false });
    const sent = (state: PinVerificationState, { payload }: { payload: boolean }) => ({
      ...state,
      submitting: false,
      generateSuccess: payload,
    });
    const notSent = (state: PinVerificationState, { payload }: { payload: { error: unknown } }) => ({
      ...state,
      submitting: false,
      error: payload.error,
      generateSuccess: false,
    });
    builder
      .addCase(generate, requested)
      .addCase(reGenerate, requested)
      .addCase(generateSuccess, sent)
      .addCase(reGenerateSuccess, sent)
      .addCase(generateFailure, notSent)
      .addCase(reGenerateFailure, notSent)
      .addCase(verify, change({ submitting: true, error: false, verifySuccess: false }))
      .addCase(verifySuccess, (state, { payload }) => ({ ...state, submitting: false, verifySuccess: payload }))
      .addCase(verifyFailure, (state, { payload }) => ({ ...state, submitting: false, error: payload.error }));
  },
});
/**
 * The slice is shared by every component that calls this, so submitting and error may stem from
 * another one's request.
 */
export const usePinVerification = () => ({
  ...pinVerification.useSlice(),
  ...useOperations({ generate, reGenerate, verify, reset }),
});
