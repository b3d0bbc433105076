import { numericOnlyRegex } from '../shell/validators';

const MOST_DIGITS = 12;

/** Whether a text is what stood there with one more sign. */
function isOneKey(text: string, before: string): boolean {
  let at = 0;
  while (at < before.length && text[at] === before[at]) at += 1;
  return text.slice(0, at) + text.slice(at + 1) === before;
}

/**
 * The whole rupees of a typed or pasted text, such as "Rs. 1,500,000.00/-"; NaN for none. A field that tells what it has
 * `shown` until then takes a point typed by mistake for nothing, and not for the beginning of decimals.
 */
export function typedNumber(text: string, shown?: string): number {
  const amount = text.replace(/^\D+/, '');
  const whole = shown !== undefined && isOneKey(text, shown) ? amount : amount.replace(/\.\d{1,2}\D*$/, '');
  return Number.parseInt(whole.replace(numericOnlyRegex, '').slice(0, MOST_DIGITS), 10);
}
