import { dispatchDate } from './dispatchDate';

test.each([
  ['2031-05-09 16:45', '5-9-2031'],
  ['2031-5-9 0:05', '5-9-2031'],
  ['2031-12-31', '12-31-2031'],
  ['2031-02-30 10:00', undefined],
  ['soon', undefined],
  [undefined, undefined],
])('the day of %s', (text, day) => {
  expect(dispatchDate(text)).toBe(day);
});
