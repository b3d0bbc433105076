/**
 * Readers for what comes from outside: an answer, a link, the device's storage. Null, absent and unreadable are all
 * undefined, a text may stand for a number and a number for a text, and a list is always a list.
 */
export type Reader<T> = (value: unknown) => T | undefined;
export type Fields = Record<string, unknown>;

const isMissing = (value: unknown) => value === undefined || value === null;

export const text = (value: unknown): string | undefined =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? String(value) : undefined;

const GROUPED = /^-?\d{1,3}(,\d{2,3})*,\d{3}(\.\d*)?$/;

/** A number, or one written as a text, which may be grouped as 180,000 or 1,80,000. */
export function number(value: unknown): number | undefined {
  const written = typeof value === 'string' ? value.trim() : value;
  if (typeof written !== 'number' && (typeof written !== 'string' || !written)) return;
  const read = Number(GROUPED.test(String(written)) ? String(written).replaceAll(',', '') : written);
  return Number.isFinite(read) ? read : undefined;
}

/** The fields of a record that hold something; no fields when there is no record. */
export function record(value: unknown): Fields {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return {};
  return Object.fromEntries(Object.entries(value).filter(([, field]) => !isMissing(field)));
}

/** What the reader makes of each element, without those it can make nothing of. */
export const list = <T>(value: unknown, read: Reader<T>): T[] =>
  Array.isArray(value) ? value.map((element) => read(element)).filter((element) => element !== undefined) : [];

/** Those of the named fields that a record has, each as the reader reads it. */
export const fieldsOf = (row: Fields, names: string[], read: Reader<unknown>): Fields =>
  Object.fromEntries(names.filter((name) => name in row).map((name) => [name, read(row[name])]));

/** The texts of a record under names of one's own: texts(row, {fullName: 'fullname'}). */
export function texts<N extends string>(row: Fields, names: Record<N, string>): Partial<Record<N, string>> {
  const found = Object.entries<string>(names).map(([name, field]) => [name, text(row[field])]);
  return Object.fromEntries(found.filter(([, value]) => value !== undefined));
}

/** The records of a list, each as such texts; one that holds none of them is left out. */
export const rows = <N extends string>(value: unknown, names: Record<N, string>): Partial<Record<N, string>>[] =>
  list(value, (row) => {
    const found = texts(record(row), names);
    return Object.keys(found).length ? found : undefined;
  });
