import { createAction } from '@reduxjs/toolkit';
import {
  addSubmissionCases,
  createDomain,
  every,
  noSubmission,
  outcome,
  type SubmissionState,
  useOperations,
} from '../../../platform/store';
import { type ApiEnvelope, request } from '../../shell/request';

const post = (path: string, body: object) =>
  request<ApiEnvelope & { password?: string }>({ url: `/public/qv2/${path}`, method: 'POST', body });

const forgetPassword = ({ id }: { id: string }) => post('forgotpassword', { userId: id });

const setPassword = ({ id, password }: { id: string; password: string }) =>
  post('setpassword', { subscriberPassword: password, subscriberUserId: id });

const changePassword = ({ currentPassword, newPassword }: { currentPassword: string; newPassword: string }) =>
  post('changepassword', { subscriberCurrentPass: currentPassword, subscriberNewPassword: newPassword });

const setNewPassword = ({ userId, newPassword }: { userId: string; newPassword: string }) =>
  setPassword({ id: userId, password: newPassword });

type Answer = Awaited<ReturnType<typeof post>>;

/** One password request: its three actions and the handler that sends it. `refusal` words the server's refusal. */
function operation<P>(name: string, send: (params: P) => Promise<Answer>, refusal: (answer: Answer) => unknown) {
  const submit = createAction(`app/UserPassword/SUBMIT_${name}`, (payload: P) => ({ payload }));
  const success = createAction<true>(`app/UserPassword/SUBMIT_${name}_SUCCESS`);
  const failure = createAction(
    `app/UserPassword/${name === 'SET_NEW_PASSWORD' ? '' : 'SUBMIT_'}${name}_FAILURE`,
    (error: unknown) => ({ payload: { error } }),
  );
  const work = async (params: P): Promise<true> => {
    const answer = await send(params);
    if (answer.status !== 'Y') throw refusal(answer);
    return true;
  };
  return {
    submit,
    effect: every(submit, outcome(work, success, failure)),
    cases: { submit: submit.type, submitSuccess: success.type, submitFailure: failure.type },
  };
}

const message = (answer: Answer) => answer.message;
const operations = {
  forget: operation('FORGET_PASSWORD', forgetPassword, message),
  set: operation('SET_PASSWORD', setPassword, message),
  change: operation('CHANGE_PASSWORD', changePassword, (answer) =>
    answer.message === 'NUPP'
      ? 'Please do not use previous password'
      : 'Change Password Failed. Please check your current password.',
  ),
  // This request alone words its refusal under `password`.
  setNew: operation('SET_NEW_PASSWORD', setNewPassword, (answer) => answer.password),
};
const reset = createAction('app/UserPassword/RESET');

const userPassword = createDomain<SubmissionState<true>>({
  key: 'userPassword',
  initialState: noSubmission,
  endsOn: reset.type,
  effects: Object.values(operations).map(({ effect }) => effect),
  reducer: (builder) => {
    for (const { cases } of Object.values(operations)) addSubmissionCases(builder, cases);
  },
});
export const selectUserPasswordDomain = userPassword.select;

export const useUserPassword = () => ({
  ...userPassword.useSlice(),
  ...useOperations({
    submitForgetPassword: operations.forget.submit,
    submitSetPassword: operations.set.submit,
    submitChangePassword: operations.change.submit,
    submitSetNewPassword: operations.setNew.submit,
    reset,
  }),
});
