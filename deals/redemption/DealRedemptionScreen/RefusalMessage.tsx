import { record, text } from '../../../platform/read';
import { ErrorMessage } from '../../kit/ErrorMessage';
import { messages } from './messages';

/** Tells why the last attempt redeemed nothing; draws nothing without an error. */
export function RefusalMessage({ error }: { error: unknown }) {
  if (!error) return null;
  const msg = text(record(error).msg);
  return <ErrorMessage msg={msg ? { ...messages.serverError, values: { msg } } : messages.staticError} />;
}
