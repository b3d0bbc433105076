import { toCalendarDate } from '../calendarDate';
import type { DateFieldProps } from './types';

type Limits = Pick<DateFieldProps, 'value' | 'initial' | 'minimum' | 'maximum'>;

/** Where the picker opens: within its limits, since it may be confirmed just as it stands. */
export function firstDay({ value, initial, minimum, maximum }: Limits): string {
  const day = value ?? initial ?? toCalendarDate(new Date());
  if (minimum && day < minimum) return minimum;
  return maximum && day > maximum ? maximum : day;
}
