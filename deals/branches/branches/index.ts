import { useEffect, useRef } from 'react';
import { number, record } from '../../../platform/read';
import { createPages } from '../../../platform/store';
import { type BranchRecord, readBranch } from '../../common/branches/record';
import type { ListingQuery } from '../../common/filters/query';
import { pageRows } from '../../shell/answers';
import { getDefaultParams, locationParams } from '../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../shell/location';
import { request } from '../../shell/request';

export type BranchQuery = Pick<ListingQuery, 'sortType' | 'sortOrder' | 'openNow' | 'activeAmenityIds'>;

type Params = {
  entityId: number | string;
  entityName: string;
  query: BranchQuery;
  /** With the device's position where the order goes by distance. */
  currentLocation: CurrentLocation;
  limit?: number;
};

/** The branches of each place as each query found them. */
const branches = createPages<Params, BranchRecord>({
  name: 'Branches',
  limit: 10,
  endsOn: RESET,
  keyOf: ({ entityId, limit, query: { sortType, sortOrder, openNow, activeAmenityIds } }) =>
    [entityId, limit, sortType, sortOrder, openNow, activeAmenityIds].join('|'),
  idOf: ({ id }) => id,
  load: async ({ entityId, entityName, query, currentLocation, limit, offset }) => {
    const { activeAmenityIds, sortType, sortOrder, openNow } = query;
    const answer = record(
      await request<unknown>({
        url: 'taxxaafkrtfjsypawcbikicjkjp_pgohpmjfrrkgnohmmg3',
        method: 'POST',
        body: {
          ...getDefaultParams(),
          ...locationParams(currentLocation),
          entityId,
          entity: entityName,
          limit,
          offset,
          sortType,
          sortOrder,
          openNow,
          ...(activeAmenityIds.length > 0 && { amenityIds: activeAmenityIds }),
        },
      }),
    );
    return { rows: pageRows(answer.branches, readBranch), total: number(answer.totalBranches) };
  },
});

/** A screen that is opened again shows what it had; a changed query always asks: who is open changes by the hour. */
export function useBranches(params: Params | null) {
  const list = branches.usePages(params);
  const key = params && branches.keyOf(params);
  const { fetching, reload } = list;
  const last = useRef(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new query alone asks
  useEffect(() => {
    if (last.current && key && last.current !== key && !fetching) reload();
    last.current = key ?? last.current;
  }, [key]);
  return list;
}
