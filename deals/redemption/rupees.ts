import type { MessageValues } from '../kit/FormattedMessage';

const rounded = (amount: number): number => Math.round(amount * 100) / 100;

/**
 * The part of a message that shows the amount called `name`: a part of a rupee with both digits, whole rupees with
 * none.
 */
export const rupeesText = (name: string): string =>
  `PKR {isWhole, select, true {{${name}, number}} other {{${name}, number, ::.00}}}`;

export const rupeesValues = (name: string, amount: number): MessageValues => ({
  [name]: amount,
  isWhole: Number.isInteger(amount),
});

/** What a deal took off a bill. All three are rounded, so that they add up. */
export function pricesOf(whole = 0, left = 0) {
  const [amount, bill] = [rounded(whole), rounded(left)];
  return { amount, bill, discount: rounded(amount - bill) };
}
