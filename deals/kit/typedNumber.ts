import { numericOnlyRegex } from '../shell/validators';

const MOST_DIGITS = 12;

/** Whether a text is the earlier one with a single sign added. */
function isOneKey(text: string, before: string): boolean {
  let at = 0;
  while (at < before.length && text[at] === before[at]) at += 1;
  return text.slice(0, at) + text.slice(at + 1) === before;
}

/**
 * The whole rupees of a typed or pasted text, such as "Rs. 1,500,000.00/-"; NaN for none. Given the text that the field
 * has `shown` before, a single typed point is ignored: the digits after it are no decimals.
 */
export function typedNumber(text: string, shown?: string): number {
  const amount = text.replace(/^\D+/, '');
  const whole = shown !== undefined && isOneKey(text, shown) ? amount : amount.replace(/\.\d{1,2}\D*$/, '');
  return Number.parseInt(whole.replace(numericOnlyRegex, '').slice(0, MOST_DIGITS), 10);
}
