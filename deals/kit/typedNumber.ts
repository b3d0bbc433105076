import { numericOnlyRegex } from '../shell/validators';

const MOST_DIGITS = 12;

/** Whether no more than one sign has come into a text. */
function isOneKey(text: string, before: string): boolean {
  const most = Math.min(text.length, before.length);
  let start = 0;
  while (start < most && text[start] === before[start]) start += 1;
  let end = 0;
  while (end < most - start && text.at(-1 - end) === before.at(-1 - end)) end += 1;
  return text.length - start - end <= 1;
}

/**
 * The whole rupees of a typed or pasted text, such as "Rs. 1,500,000.00"; NaN for none. A field that tells what it has
 * `shown` until then takes a point typed by mistake for nothing, and not for the beginning of decimals.
 */
export function typedNumber(text: string, shown?: string): number {
  const amount = text.replace(/^\s*(?:rs\.?|pkr)\s*/i, '');
  const whole = shown !== undefined && isOneKey(text, shown) ? amount : amount.replace(/\.\d{1,2}\s*$/, '');
  return Number.parseInt(whole.replace(numericOnlyRegex, '').slice(0, MOST_DIGITS), 10);
}
