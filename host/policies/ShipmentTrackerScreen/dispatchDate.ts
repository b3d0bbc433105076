/**
 * The day of a "2031-5-9 16:45" in the device's short form, with dashes. It is a calendar date: read as a moment it
 * would be another day in some time zones.
 */
export function dispatchDate(bookingDate = ''): string | undefined {
  const [, year, month, day] = /^\s*(\d{4})-(\d{1,2})-(\d{1,2})(?!\d)/.exec(bookingDate) ?? [];
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  if (date.getMonth() !== Number(month) - 1) return; // there is no such day
  return date.toLocaleDateString().replaceAll('/', '-');
}
