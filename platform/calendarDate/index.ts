// Calendar dates as the customer reads them. Only local parts are used: a way through UTC could change the day.

export function toCalendarDate(date: Date): string {
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return `${String(year).padStart(4, '0')}-${String(month).padStart(2, '0')}-${String(day).padStart(2, '0')}`;
}

/** Noon of the day, which every clock change leaves on the same day. */
export function fromCalendarDate(text: string): Date {
  const [year = 1970, month = 1, day = 1] = text.split('-').map(Number);
  return new Date(year, month - 1, day, 12);
}

/**
 * The moment that a text from outside names, in milliseconds: one with a zone is the same everywhere, any other is the
 * time of the place, a bare day its beginning. Not a number where there is none to read.
 */
export function momentOf(text?: string | null): number {
  const written = text?.trim().replace(' ', 'T') ?? '';
  return Date.parse(/^\d{4}-\d{2}-\d{2}$/.test(written) ? `${written}T00:00:00` : written);
}

/** The day with which a text from outside begins, such as a moment; nothing when there is none to read. */
export const dayOf = (text?: string | null): string | undefined => /^\d{4}-\d{2}-\d{2}(?!\d)/.exec(text ?? '')?.[0];
