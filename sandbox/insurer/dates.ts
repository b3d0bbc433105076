const two = (value: number) => String(value).padStart(2, '0');

/** The calendar day so many days from today, as "2031-05-09". */
export function calendarDay(offset: number) {
  const day = new Date();
  day.setDate(day.getDate() + offset);
  return toDay(day);
}

const toDay = (day: Date) => `${day.getFullYear()}-${two(day.getMonth() + 1)}-${two(day.getDate())}`;

const fromDay = (day: string) => new Date(`${day}T00:00:00`);

/** So many months later; the 31st becomes the last day of a shorter month. */
export function addMonths(day: string, months: number) {
  const start = fromDay(day);
  const last = new Date(start.getFullYear(), start.getMonth() + months + 1, 0);
  return toDay(new Date(last.getFullYear(), last.getMonth(), Math.min(start.getDate(), last.getDate())));
}

/** "09-May-2031", as the policy records write a due date. */
export const longDay = (day: string) =>
  `${day.slice(8)}-${fromDay(day).toLocaleString('en', { month: 'short' })}-${day.slice(0, 4)}`;

/** The age of somebody on a day; no number when the day of birth can't be read. */
export const ageOn = (day: string, born: string) =>
  /^\d{4}-\d{2}-\d{2}$/.test(born)
    ? Number(day.slice(0, 4)) - Number(born.slice(0, 4)) - (day.slice(5) < born.slice(5) ? 1 : 0)
    : Number.NaN;
