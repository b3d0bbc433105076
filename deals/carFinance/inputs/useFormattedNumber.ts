import { useIntl } from 'react-intl';
import { numericOnlyRegex } from '../../shell/validators';

/** A number as people write it, such as 1,500,000. */
export const useFormattedNumber = (value: number): string => useIntl().formatNumber(value);

const MOST_DIGITS = 12;

/** The whole rupees of a typed or pasted text, such as "Rs. 1,500,000.00"; NaN for none. */
export function typedNumber(text: string): number {
  const amount = text.replace(/^\s*(?:rs\.?|pkr)\s*/i, '').replace(/\.\d{1,2}\s*$/, '');
  return Number.parseInt(amount.replace(numericOnlyRegex, '').slice(0, MOST_DIGITS), 10);
}
