import { createSubmission } from '../../../platform/store';
import { post, typeOf } from '../domain';

type Application = { userIdentifier?: string | number };

/** Sends an application to the bank. */
export const applicationSubmit = createSubmission(
  'ApplicationSubmit',
  'app/ApplicationSubmit',
  ({ userIdentifier, ...loanApplication }: Application) =>
    post('/sdk-api/v1/loan/application/submit', { userIdentifier, loanApplication }),
  { typeOf },
);
