import { useRef } from 'react';
import { createEntries } from '../../../../platform/store';
import { useSettled } from '../../../../platform/useSettled';
import { type FoundBranch, findBranches } from '../../common/foundBranch';
import type { LocatorCity } from '../location';

const PAUSE_MS = 100;

type Query = Pick<LocatorCity, 'city' | 'country'> & { query: string };

const branchSearch = createEntries<Query, FoundBranch[]>({
  name: 'LocatorRootBranchSearch',
  empty: [],
  load: findBranches,
});

/** The places of a city whose names hold the text. What was found last stands until the next answer is there. */
export function useSearchBranch({ city, country }: LocatorCity, typed: string) {
  const query = typed.trim();
  const isSettled = useSettled(query, PAUSE_MS) === query;
  const entry = branchSearch.useEntry(isSettled && query ? { city, country, query } : null);
  const fetching = entry.fetching || !isSettled;
  const last = useRef(entry.data);
  if (query && !fetching && !entry.error) last.current = entry.data;
  return { ...entry, fetching, data: last.current };
}
