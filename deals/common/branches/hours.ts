/**
 * The hours of a day as the customer reads them, one range a line. A closed day and a whole day have words of their
 * own.
 */
export function readHours(ranges?: string): 'closed' | 'allDay' | { lines: string } {
  if (!ranges || ranges === '12:00AM-12:00AM') return 'closed';
  if (ranges === '12:00AM-11:59PM') return 'allDay';
  return { lines: ranges.replaceAll('-', ' - ').replaceAll('~', '\n') };
}
