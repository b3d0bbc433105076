import { dayOf, fromCalendarDate, toCalendarDate } from '.';

test.each(['1980-01-01', '2024-02-29', '2025-03-30', '2025-10-26', '1999-12-31'])('%s stays the same day', (text) => {
  const date = fromCalendarDate(text);
  expect(date.getDate()).toBe(Number(text.slice(-2)));
  expect(toCalendarDate(date)).toBe(text);
});

test('the last minute of a day still belongs to it', () => {
  expect(toCalendarDate(new Date(2025, 0, 31, 23, 59))).toBe('2025-01-31');
  expect(toCalendarDate(new Date(2025, 0, 31, 0, 0))).toBe('2025-01-31');
});

test.each([
  ['2025-03-31T00:00:00', '2025-03-31'],
  ['1990-05-01 00:00', '1990-05-01'],
  ['31/03/2025', undefined],
  [null, undefined],
])('%s begins with the day %s', (text, day) => {
  expect(dayOf(text)).toBe(day);
});
