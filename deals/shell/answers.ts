import { RequestFailure } from '../../platform/faults';
import { list, type Reader } from '../../platform/read';

/** The records of an answer that has to be a list; anything else is no answer. */
export function rowsOf<T>(answer: unknown, read: Reader<T>): T[] {
  if (!Array.isArray(answer)) throw new RequestFailure('unreadable');
  return list(answer, read);
}
