import { numericOnlyRegex } from '../shell/validators';

const MOST_DIGITS = 12;

/** The whole rupees of a typed or pasted text, such as "Rs. 1,500,000.00"; NaN for none. */
export function typedNumber(text: string): number {
  const amount = text.replace(/^\s*(?:rs\.?|pkr)\s*/i, '').replace(/\.\d{1,2}\s*$/, '');
  return Number.parseInt(amount.replace(numericOnlyRegex, '').slice(0, MOST_DIGITS), 10);
}
