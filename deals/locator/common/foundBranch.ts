import { number, record, text } from '../../../platform/read';
import { rowsOf } from '../../shell/answers';
import { post } from '../../shell/domain';
import { BANK } from './bank';

/** A place found by its name. */
export type FoundBranch = { id: number; name: string; city?: string };

function readFound(value: unknown): FoundBranch | undefined {
  const row = record(value);
  const id = number(row.branchId);
  return id === undefined ? undefined : { id, name: text(row.name) ?? '', city: text(row.city) };
}

/** The places of the bank whose names hold a text. */
export async function findBranches(search: { query: string; city?: string; country?: string }) {
  // The search shows a single page, so it has to be long: the place with exactly this name may be far down.
  const body = { lat: 0, long: 0, ...search, entityId: BANK.entityId, limit: 50, offset: 0 };
  const answer = await post('xnvvujnkdeiixrloy6fqpv3k32obkay7bjd', body);
  return rowsOf(record(answer).branches, readFound);
}
