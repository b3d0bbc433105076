import { useDispatch } from 'react-redux';
import { messagesOf } from '../../platform/messages';
import { useCurrentUser } from '../account/authentication';
import { Notice } from '../kit/Notice';
import { useAppType } from '../shell/preferences';
import { userPolicies } from './userPolicies';

const messages = messagesOf('app.screens.UserPoliciesScreen', {
  noPolicy: 'No Policy(s) Found!',
});

/** In place of the policies; when they could not be asked for, with the way to ask again. */
export function NoPolicies({ error }: { error: unknown }) {
  const { cnic } = useCurrentUser();
  const [type] = useAppType();
  const dispatch = useDispatch();
  const retry = () => type && dispatch(userPolicies.fetch({ cnic, type, key: type }));
  return <Notice message={messages.noPolicy} onPress={hasFailed(error) ? retry : undefined} />;
}

/** What the insurer itself says is a text. */
export const hasFailed = (error: unknown) => Boolean(error) && typeof error !== 'string';
