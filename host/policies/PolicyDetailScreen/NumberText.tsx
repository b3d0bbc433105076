import type { ComponentProps } from 'react';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { FormattedNumber } from '../../kit/FormattedNumber';
import { readAmount } from '../amounts';
import { messages } from './messages';

type Props = Omit<ComponentProps<typeof FormattedNumber>, 'value'> & { value: unknown };

/** A number of the server's, which may be a text, or not readable. */
export function NumberText({ value, ...props }: Props) {
  const number = readAmount(value);
  if (Number.isNaN(number)) return <FormattedMessage {...messages.notAvailable} {...props} />;
  return <FormattedNumber value={number} {...props} />;
}
