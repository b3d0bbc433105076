import { createSubmission } from '../../../platform/store';
import { expectYes } from '../../shell/domain';
import { type ApiEnvelope, request } from '../../shell/request';
import { providerLetter } from '../authentication/api';

type UserIdCheck = { id: string; facebook?: boolean; google?: boolean; apple?: boolean };

/** Only this check knows Apple accounts by a letter of their own. */
const registeredType = (check: UserIdCheck) => {
  const letter = providerLetter(check);
  return letter === 'D' && check.apple ? 'A' : letter;
};

async function submit(check: UserIdCheck) {
  const answer = await request<ApiEnvelope>({
    url: '/public/qv2/checkregisteruserid',
    method: 'POST',
    body: { subscriberUserId: check.id, subscriberRegisteredType: registeredType(check) },
  });
  return expectYes(answer).message;
}

const submission = createSubmission('UserIdValidation', 'userIdValidation', submit);

/** Whether an id belongs to an account: succeeds with "UN" for a new one, fails with "UX" for a registered one. */
export const useUserIdValidation = submission.useSubmission;
