import { useSettled } from '../../../../platform/useSettled';
import { createCityEntries } from '../../../shell/domain';
import { type FoundBranch, findBranches } from '../../common/foundBranch';

const PAUSE_MS = 1000;

const branchSearch = createCityEntries<{ query: string }, FoundBranch[]>({
  name: 'BranchSearch',
  empty: [],
  keyOf: ({ query }) => query,
  load: ({ place, query }) => findBranches({ ...place, query }),
});

/** The places of the city whose names hold the text, asked for once for each pause in typing. */
export function useBranchSearch(typed: string) {
  const query = typed.trim();
  const isSettled = useSettled(query, PAUSE_MS) === query;
  const list = branchSearch.useEntry(isSettled && query ? { query } : null);
  return { ...list, fetching: list.fetching || !isSettled };
}
