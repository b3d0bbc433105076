import { createAction } from '@reduxjs/toolkit';
import {
  createDomain,
  every,
  noSubmission,
  outcome,
  type SubmissionState,
  submitActions,
  useOperations,
} from '../../../platform/store';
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

const { submit, submitSuccess, submitFailure } = submitActions<ContactValues, string, unknown>('Feedback');
const reset = createAction('app/Feedback/RESET');

const feedback = createDomain<SubmissionState<string>>({
  key: 'feedback',
  initialState: noSubmission,
  endsOn: reset.type,
  effects: [every(submit, outcome(send, submitSuccess, submitFailure))],
  reducer: (builder) =>
    builder
      // The error stands until something was sent.
      .addCase(submit, (state) => ({ ...state, submitting: true, success: false }))
      .addCase(submitSuccess, (_, { payload }) => ({ submitting: false, error: false, success: payload }))
      .addCase(submitFailure, (_, { payload }) => ({ submitting: false, error: payload, success: false })),
});

/** What a customer wants to tell the insurer. */
export const useFeedback = () => ({ ...feedback.useSlice(), ...useOperations({ submit, reset }) });
export const selectFeedbackDomain = feedback.select;
