import type { ComponentProps } from 'react';
import { messagesOf } from '../../platform/messages';
import { FormattedMessage, type Message } from '../kit/FormattedMessage';

const messages = messagesOf('app.components.AmountText', {
  notAvailable: 'N/A',
});

type Props = Omit<ComponentProps<typeof FormattedMessage>, 'id' | 'defaultMessage' | 'values'> & {
  /** Names its amount "amount" or "totalAmount". */
  message: Message;
  value?: number;
};

/** An amount in its message; one that can't be read is not shown as a number. */
export function AmountText({ message, value = Number.NaN, ...props }: Props) {
  if (!Number.isFinite(value)) return <FormattedMessage {...messages.notAvailable} {...props} />;
  return <FormattedMessage {...message} values={{ amount: value, totalAmount: value }} {...props} />;
}
