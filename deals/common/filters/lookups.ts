import { type Fields, number, type Reader, record, text } from '../../../platform/read';
import { eachOnce, rowsOf } from '../../shell/answers';

/** Something to choose by its name and picture. */
export type LookupRecord = Fields & { id: number | string; name: string; image?: string };

/** Keeps the further fields, which some screens show. */
export const readLookup: Reader<LookupRecord> = (value) => {
  const fields = record(value);
  const id = number(fields.id) ?? text(fields.id);
  if (id === undefined) return;
  return { ...fields, id, name: text(fields.name) ?? '', image: text(fields.image ?? fields.logo) };
};

/** All that an answer holds under a name. */
export const readLookups = (answer: unknown, name: string): LookupRecord[] =>
  eachOnce(rowsOf(record(record(answer).data)[name], readLookup), ({ id }) => id);
