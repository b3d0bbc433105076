import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { messagesOf } from '../../platform/messages';
import type { Message } from '../kit/FormattedMessage';
import { amountDigits } from '../kit/FormattedNumber';
import { Text } from '../kit/Text';

const messages = messagesOf('app.components.AmountText', {
  notAvailable: 'N/A',
  credit: 'Credit {amount}',
});

type Props = Omit<ComponentProps<typeof Text>, 'children' | 'id'> & {
  /** Names its amount "amount", "totalAmount" or "minimumAmount". */
  message: Message;
  value?: number;
  isFragment?: boolean;
};

/** An amount in its message. One that can't be read is not shown as a number, and one below 0 is the customer's. */
export function AmountText({ message, value = Number.NaN, isFragment, ...props }: Props) {
  const { formatMessage, formatNumber } = useIntl();
  const write = () => {
    if (!Number.isFinite(value)) return formatMessage(messages.notAvailable);
    const amount = Math.abs(value);
    const text = formatMessage(message, { amount, totalAmount: amount, minimumAmount: amount })
      // A message can't tell how many decimals its number has, so they are put in afterwards.
      .replace(formatNumber(amount), formatNumber(amount, amountDigits(amount)))
      .replace('Rs. ', 'Rs.\u00a0');
    return value < 0 ? formatMessage(messages.credit, { amount: text }) : text;
  };
  return isFragment ? write() : <Text {...props}>{write()}</Text>;
}
