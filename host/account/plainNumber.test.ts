/*
 * Pins down that blanks, various dashes, brackets and invisible direction marks go, while letters,
 * a slash and a leading plus stay.
 */
import { plainMobile, plainNumber } from './plainNumber';

test.each([
  [plainNumber, '42101 0000011 3 ', '4210100000113'],
  [plainNumber, '42101–0000011—3', '4210100000113'],
  [plainNumber, ' LB/5200-114', 'LB/5200114'],
  [plainMobile, '(0300) 111-2233', '03001112233'],
  [plainMobile, '\u202a+92 300 1112233\u202c', '+923001112233'],
])('%p leaves of %j what the server knows', (plain, typed, expected) => {
  expect(plain(typed)).toBe(expected);
});
