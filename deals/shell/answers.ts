import { isUnanswered, RequestFailure } from '../../platform/faults';
import { type Reader, record } from '../../platform/read';

/** The records of a page, with undefined in the place of those that can't be read. Anything but a list is no answer. */
export function pageRows<T>(answer: unknown, read: Reader<T>): (T | undefined)[] {
  if (!Array.isArray(answer)) throw new RequestFailure('unreadable');
  return answer.map((row) => read(row));
}

/** The records of an answer that has to be a list. */
export const rowsOf = <T>(answer: unknown, read: Reader<T>): T[] =>
  pageRows(answer, read).filter((row) => row !== undefined);

/** The list without repeated records: a repeated one keeps its first place, with its last content. */
export const eachOnce = <T>(rows: T[], idOf: (row: T) => unknown): T[] => [
  ...new Map(rows.map((row) => [idOf(row), row])).values(),
];

/** A switch, which the services write in several ways. */
export const isOn = (value: unknown) => value === true || value === 1 || value === 'true' || value === '1';

/** Whether a setting is on that counts with any value, such as "Y", except those that mean no. */
export const isWanted = (value: unknown) => Boolean(value) && value !== '0' && value !== 'false';

/**
 * Whether a service says that it has not done what it was asked for. A gateway's error tells only that its answer was
 * lost.
 */
export const isRefusal = (failure: unknown): boolean =>
  failure instanceof RequestFailure &&
  failure.kind === 'refused' &&
  (Boolean(record(failure.body).msg) || (failure.status ?? 0) < 500);

/** The answer to a request. If it was lost, the server may have done what was asked: then `look` finds the result. */
export async function doneOrFound<T>(request: Promise<T>, look: () => Promise<T | undefined>): Promise<T> {
  try {
    return await request;
  } catch (failure) {
    const found = isUnanswered(failure) ? await look().catch(() => undefined) : undefined;
    if (found === undefined) throw failure;
    return found;
  }
}
