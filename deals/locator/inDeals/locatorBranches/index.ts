import { useState } from 'react';
import { number, record } from '../../../../platform/read';
import { useSettled } from '../../../../platform/useSettled';
import { type BranchRecord, readListedBranch } from '../../../common/branches/record';
import { SORT_DISTANCE } from '../../../common/filters/query';
import { pageRows } from '../../../shell/answers';
import type { Position } from '../../../shell/deviceLocation/steadyPosition';
import { createCityPages, post } from '../../../shell/domain';
import { type CurrentLocation, useCurrentLocation } from '../../../shell/location';
import { BANK } from '../../common/bank';

/**
 * How long a query must stay unchanged before it is sent. Customers change kind, facilities and order in quick
 * succession.
 */
const PAUSE_MS = 600;

type Params = {
  activeAmenities: number[];
  sortType: string;
  sortOrder: 'asc';
  openNow: boolean;
  limit?: number;
  /** Where the distances count from, for a list that is ordered by them. */
  from?: string;
};

/** The order in which facilities were chosen makes no difference. */
const sorted = (ids: number[]) => ids.map(String).sort();

/** The places of the bank in the city as each query found them. */
const locatorBranches = createCityPages<Params, BranchRecord>({
  name: 'LocatorBranches',
  renews: true,
  limit: 200,
  keyOf: ({ activeAmenities, sortType, sortOrder, openNow, from }) =>
    [BANK.entityId, sorted(activeAmenities), sortType, sortOrder, openNow, from].join('|'),
  idOf: ({ id }) => id,
  load: async ({ activeAmenities, place, from: _, ...query }) => {
    const answer = await post('pxgxkrpwhakcqmmaslyihcjiakv_qtbrcdqtydkpsuogvc9', {
      ...place,
      ...query,
      entityId: BANK.entityId,
      entity: BANK.entityName,
      amenityIds: sorted(activeAmenities).map(Number),
    });
    const { branches, totalBranches } = record(answer);
    return { rows: pageRows(branches, readListedBranch), total: number(totalBranches) };
  },
});

type Options = Pick<Params, 'activeAmenities' | 'sortType' | 'limit'> & { position: Position | null };

/** The list of a query, with the distances from a position. What was found before shows at once. */
export function useLocatorBranches({ position, ...query }: Options) {
  const here = useCurrentLocation();
  const latLng = position ? [position.latitude, position.longitude] : [];
  const currentLocation: CurrentLocation = { ...here, latLng };
  const from = query.sortType === SORT_DISTANCE ? String(latLng) : undefined;
  const params = { ...query, from, currentLocation, sortOrder: 'asc' as const, openNow: false };
  const key = locatorBranches.keyOf(params);
  const [firstKey] = useState(key); // the first list is asked for without a pause
  const isSettled = useSettled(key, PAUSE_MS) === key || key === firstKey;
  const isKnown = key in locatorBranches.domain.useSlice();
  const list = locatorBranches.usePages(isSettled || isKnown ? params : null);
  return { ...list, key, fetching: list.fetching || !(isSettled || isKnown) };
}
