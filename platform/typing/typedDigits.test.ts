/*
 * Tests that digits of other scripts become 0 to 9 in fields meant for digits or codes, while
 * ordinary text stays as it was typed.
 */
import { readTyped } from './typedDigits';

// Blanks and letters around the digits stay. The Arabic thousands sign becomes a comma, but the
// decimal sign is kept.
test.each([
  ['٠١٢٣٤٥٦٧٨٩', 'numeric', '0123456789'],
  ['۰۱۲۳۴۵۶۷۸۹', 'phone-pad', '0123456789'],
  ['０１２３４５６７８９', 'visible-password', '0123456789'],
  [' A۱-b٢٫۵ ', 'ascii-capable', ' A1-b2٫5 '],
  ['۹۰٬۰۰۰', 'numeric', '90,000'],
  ['گھر ۱۲', undefined, 'گھر ۱۲'],
  ['گھر ۱۲', 'default', 'گھر ۱۲'],
] as const)('%s on the keyboard %s is read as %s', (typed, keyboardType, expected) =>
  expect(readTyped(typed, { keyboardType })).toBe(expected),
);

// `secureTextEntry` outweighs the keyboard: the same keyboard without it has its digits changed
// above. A changed password would no longer be the one typed.
test('a masked field takes any digits, a password its own', () => {
  expect(readTyped('۱۲', { mask: true })).toBe('12');
  expect(readTyped('۱۲', { keyboardType: 'visible-password', secureTextEntry: true })).toBe('۱۲');
});
