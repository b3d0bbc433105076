/*
 * Checks that calendar dates and moments keep their day whatever zone the machine is in. The
 * `momentOf` cases run once for each of three zones, switched through the real process's TZ
 * variable and put back afterwards; the other tests run in the machine's own zone.
 */
import { runInThisContext } from 'node:vm';
import { dayOf, fromCalendarDate, momentOf, toCalendarDate } from '.';

describe.each([
  ['Asia/Karachi', '2026-12-31T18:59:59Z', '2026-06-30T19:00:00Z'],
  ['Europe/London', '2026-12-31T23:59:59Z', '2026-06-30T23:00:00Z'],
  ['America/New_York', '2027-01-01T04:59:59Z', '2026-07-01T04:00:00Z'],
])('in %s', (zone, yearsEnd, julysBeginning) => {
  // Jest's `process` is a copy: dates follow the time zone of the real one only.
  const setZone = (name?: string) =>
    runInThisContext(name ? `process.env.TZ = '${name}'` : 'delete process.env.TZ') as unknown;
  // Read while the tests are still being collected, so before `beforeAll` of any zone has changed
  // it.
  const before = runInThisContext('process.env.TZ') as string | undefined;
  beforeAll(() => void setZone(zone));
  // An unset variable comes back as undefined and is deleted again.
  afterAll(() => void setZone(before));

  test.each([
    ['2026-12-31T23:59:59', yearsEnd],
    ['2026-12-31 23:59:59', yearsEnd],
    ['2026-07-01', julysBeginning],
    ['2026-12-31T23:59:59Z', '2026-12-31T23:59:59Z'],
    ['2026-12-31T23:59:59+05:00', '2026-12-31T18:59:59Z'],
  ])('%s is %s', (text, moment) => {
    expect(momentOf(text)).toBe(Date.parse(moment));
  });
});

// A leap day, year's end and two days on which European clocks change.
test.each(['1980-01-01', '2024-02-29', '2025-03-30', '2025-10-26', '1999-12-31'])('%s stays the same day', (text) => {
  const date = fromCalendarDate(text);
  expect(date.getDate()).toBe(Number(text.slice(-2)));
  expect(toCalendarDate(date)).toBe(text);
});

test('the last minute of a day still belongs to it', () => {
  expect(toCalendarDate(new Date(2025, 0, 31, 23, 59))).toBe('2025-01-31');
  expect(toCalendarDate(new Date(2025, 0, 31, 0, 0))).toBe('2025-01-31');
});

// The pattern needs four digits first, so 31/03/2025 gives nothing.
test.each([
  ['2025-03-31T00:00:00', '2025-03-31'],
  ['1990-05-01 00:00', '1990-05-01'],
  ['31/03/2025', undefined],
  [null, undefined],
])('%s begins with the day %s', (text, day) => {
  expect(dayOf(text)).toBe(day);
});
