import { useEffect, useRef } from 'react';
import { number, record } from '../../../platform/read';
import { type BranchRecord, readListedBranch } from '../../common/branches/record';
import type { ListingQuery } from '../../common/filters/query';
import { pageRows } from '../../shell/answers';
import { createCityPages, post } from '../../shell/domain';
import type { CurrentLocation } from '../../shell/location';

export type BranchQuery = Pick<ListingQuery, 'sortType' | 'sortOrder' | 'openNow' | 'activeAmenityIds'>;

type Params = { entityId: number | string; entityName: string; query: BranchQuery; limit?: number };

/** The branches of each place as each query found them. */
const branches = createCityPages<Params, BranchRecord>({
  name: 'Branches',
  renews: true,
  limit: 10,
  keyOf: ({ entityId, limit, query: { sortType, sortOrder, openNow, activeAmenityIds } }) =>
    [entityId, limit, sortType, sortOrder, openNow, activeAmenityIds].join('|'),
  idOf: ({ id }) => id,
  load: async ({ entityId, entityName, query, place, limit, offset }) => {
    const { activeAmenityIds, sortType, sortOrder, openNow } = query;
    const answer = await post('taxxaafkrtfjsypawcbikicjkjp_pgohpmjfrrkgnohmmg3', {
      ...place,
      ...{ entityId, entity: entityName, limit, offset, sortType, sortOrder, openNow },
      ...(activeAmenityIds.length > 0 && { amenityIds: activeAmenityIds }),
    });
    const { branches: rows, totalBranches } = record(answer);
    return { rows: pageRows(rows, readListedBranch), total: number(totalBranches) };
  },
});

/** `currentLocation` holds the device's position where the branches are ordered by distance. */
type Options = Params & { currentLocation?: CurrentLocation };

/**
 * The branches that a query finds. A screen that is opened again shows those that it had, but a changed query always
 * asks anew: which branches are open changes by the hour.
 */
export function useBranches(params: Options | null) {
  const list = branches.usePages(params);
  const key = params && JSON.stringify(params.query);
  const { fetching, reload } = list;
  const last = useRef(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new query alone asks
  useEffect(() => {
    if (last.current && key && last.current !== key && !fetching) reload();
    last.current = key ?? last.current;
  }, [key]);
  return list;
}
