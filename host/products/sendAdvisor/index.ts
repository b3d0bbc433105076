/*
 * Posts the contact details a customer typed, each one put through a helper of contactDetails, and
 * keeps the outcome in a submission. The exported hook and selector both come from that one
 * submission, so they share its state.
 */
import { record } from '../../../platform/read';
import { createSubmission } from '../../../platform/store';
import { type ApiEnvelope, request } from '../../shell/request';
import { birthDay, type ContactValues, given, phoneNumber } from '../contactDetails';

async function submit(values: ContactValues) {
  const answer = await request<ApiEnvelope>({
    url: '/public/contactus/sendadvisor',
    method: 'POST',
    body: {
      plan: given(values.planId),
      planName: given(values.planName),
      userName: given(values.name),
      dob: birthDay(values),
      contactNo: phoneNumber(values),
      userEmail: given(values.email),
      city: given(values.city),
    },
  });
  // The answer itself is thrown, so a refusal carries the server's own fields and not an Error.
  if ((record(answer).status ?? 'Y') !== 'Y') throw answer; // one without a status refuses nothing
  return answer;
}

const submission = createSubmission('SendAdvisor', 'sendAdvisor', submit);

/** Asks the insurer for a call. */
export const useSendAdvisor = submission.useSubmission;
export const selectSendAdvisorDomain = submission.domain.select;
