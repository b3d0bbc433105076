import type { ComponentProps } from 'react';
import { defineMessages } from 'react-intl';
import { FormattedMessage, type Message } from '../kit/FormattedMessage';

const messages = defineMessages({
  notAvailable: { id: 'app.components.AmountText.notAvailable', defaultMessage: 'N/A' },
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
