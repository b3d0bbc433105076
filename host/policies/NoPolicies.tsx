import { messagesOf } from '../../platform/messages';
import { Notice } from '../kit/Notice';
import type { useUserPolicies } from './userPolicies';

const messages = messagesOf('app.screens.UserPoliciesScreen', {
  noPolicy: 'No Policy(s) Found!',
  failed: 'Your policies could not be loaded.',
});

/** In place of the policies: that there are none, or that nobody knows, with the way to ask again. */
export const NoPolicies = ({ error, reload }: Pick<ReturnType<typeof useUserPolicies>, 'error' | 'reload'>) =>
  hasFailed(error) ? (
    <Notice message={messages.failed} onPress={reload} />
  ) : (
    <Notice picture="insurancePlan" message={messages.noPolicy} />
  );

/** Whether the request itself failed: what the insurer answers with is a text. */
export const hasFailed = (error: unknown) => Boolean(error) && typeof error !== 'string';
