import { messagesOf } from '../../platform/messages';
import { FailureLine } from '../kit/FailureLine';
import { useFormattedMessage } from '../kit/FormattedMessage';

const { defaultError } = messagesOf('app.screen.ForgetPasswordScreen', {
  defaultError: 'Something went wrong please try again later! ',
});

/** Why a request was refused: the text it was refused with, or a general one when it failed without words. */
export function ErrorLine({ error }: { error: unknown }) {
  const general = useFormattedMessage(defaultError);
  if (error === false || error === null) return null;
  return <FailureLine error={typeof error === 'string' && error ? error : general} />;
}
