import { createAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import {
  createDomain,
  every,
  noSubmission,
  outcome,
  type SubmissionState,
  submitActions,
  useOperations,
} from '../../../platform/store';
import { isOthers, selectAuthenticationDomain } from '../../account/authentication';
import { expectYes } from '../../shell/domain';
import { type ApiEnvelope, request } from '../../shell/request';
import { type ContactValues, given, phoneNumber } from '../contactDetails';

async function send(values: ContactValues) {
  const answer = await request<ApiEnvelope>({
    url: '/public/contactus/feedback',
    method: 'POST',
    body: {
      policyNumber: given(values.policyNo),
      userEmail: given(values.email),
      contactNo: phoneNumber(values),
      userName: given(values.name),
      feedback: given(values.feedback),
    },
  });
  return expectYes(answer).message ?? '';
}

/** `visit` counts the customers who have used the app, up to the one who sends it. */
type Sent = { visit: number };

const { submit, submitSuccess, submitFailure } = submitActions<ContactValues & Sent, string, unknown>('Feedback');
const reset = createAction('app/Feedback/RESET');

const feedback = createDomain<SubmissionState<string> & Partial<Sent>>({
  key: 'feedback',
  initialState: noSubmission,
  endsOn: reset.type,
  effects: [every(submit, outcome(send, submitSuccess, submitFailure))],
  reducer: (builder) =>
    builder
      // The error stands until something was sent.
      .addCase(submit, (state, { payload: { visit } }) => ({ ...state, submitting: true, success: false, visit }))
      .addCase(submitSuccess, (_, { payload }) => ({ submitting: false, error: false, success: payload }))
      .addCase(submitFailure, ({ visit }, { payload }) => ({
        visit,
        submitting: false,
        error: payload,
        success: false,
      })),
});

/** What a customer wants to tell the insurer. */
export function useFeedback() {
  const { visit = 0, error, ...state } = feedback.useSlice();
  const { visits } = useSelector(selectAuthenticationDomain);
  const operations = useOperations({ submit, reset });
  return {
    ...state,
    ...operations,
    // What failed is no news to somebody who has signed in since.
    error: !isOthers(visits, visit) && error,
    submit: (values: ContactValues) => void operations.submit({ ...values, visit: visits.length - 1 }),
  };
}
export const selectFeedbackDomain = feedback.select;
