/*
 * Tests the forms that typed or pasted numbers get. The rule behind most rows is that a text which
 * doesn't fit stays exactly as it came, so that no digit is lost unseen. Mobile numbers are tried
 * both whole and sign by sign, since a field masks its text again after every key.
 */
import { maskMobile, maskText } from './maskText';

// A third value is what the field held before. With it complete, one more digit at its end is
// dropped: "42101-0000008-97" goes back to "42101-0000008-9". The last row doesn't start with that
// text, so it counts as a new, too long number and stays.
test.each([
  ['4210100000089', '42101-0000008-9'],
  ['(42101) 0000008 - 9 ', '42101-0000008-9'],
  ['42101-0000', '42101-0000'],
  ['427101-0000008-9', '427101-0000008-9'],
  ['421010000008912', '421010000008912'],
  ['42101-0000008-97', '42101-0000008-97'],
  ['42101-0000008-97', '42101-0000008-9', '42101-0000008-9'],
  ['421010000008912', '421010000008912', '42101-0000008-9'],
])('an identity number given as %s becomes %s', (typed, expected, before = '') => {
  expect(maskText(typed, '99999-9999999-9', before)).toBe(expected);
});

const own = '0300-1234567';
// The first pattern fixes the leading 03, the second takes any digits; both must give the same
// results.
describe.each(['0399-9999999', '9999-9999999'])('in the form %s', (pattern) => {
  /** Types one character after another, each added to what the field has made of those before. */
  const type = (text: string) => [...text].reduce((before, sign) => maskMobile(before + sign, pattern), '');

  // In the last row 92 follows 03 and belongs to the number, so it isn't taken for the country's
  // code.
  test.each([
    ['+92 300 1234567', own],
    ['+92 (0)300 1234567', own],
    ['00923001234567', own],
    ['923001234567', own],
    ['3001234567', own],
    ['0300 123 4567', own],
    ['03923001234', '0392-3001234'],
  ])('%s is %s, pasted or typed', (text, expected) => {
    expect(maskMobile(text, pattern)).toBe(expected);
    expect(type(text)).toBe(expected);
  });

  // The first row has the country's code, but a 4 and not a 3 after it.
  test.each([
    '+924212345678',
    '04212345678',
    '+44 7700 900123',
    '971501234567',
    '2134567890',
    '+393331234567',
    '00393331234567',
  ])('%s is nobody’s mobile number here and becomes none', (text) => {
    expect(maskMobile(text, pattern)).toBe(text);
    expect(type(text)).toBe(text);
  });

  // Pasted whole, twelve digits from 3 on are too many and stay. Typed, the first 3 already
  // becomes 03 and the dash follows, so the digits past the eleventh are added to a masked text.
  test('one that begins like a number of the country keeps the digits that are too many', () => {
    expect(maskMobile('393331234567', pattern)).toBe('393331234567');
    expect(type('393331234567')).toBe('0393-331234567');
    expect(maskMobile('0393-33123456', pattern)).toBe('0393-33123456');
    expect(maskMobile('0393-3312345', pattern)).toBe('0393-3312345');
  });
});
