/*
 * Holds the state of a branch listing and the actions on it, for both layouts. Route parameters
 * pass through readQuery into the query; the query decides whether the device's position is
 * needed, and then the branches are requested. The request waits for the place and, when sorting
 * by distance, for the position. Changes from the controls go through the same reading or return
 * to the usual values.
 */
import { useState } from 'react';
import type { Fields } from '../../../platform/read';
import { useWhenChanged } from '../../../platform/useWhenChanged';
import { showWayToBranch } from '../../common/branches/directions';
import type { BranchRecord } from '../../common/branches/record';
import { usePlace } from '../../common/entities/usePlace';
import { type Filters, readFilters, SORT_ALPHABETICAL, SORT_DISTANCE } from '../../common/filters/query';
import { useDeviceLocation } from '../../shell/deviceLocation';
import { useCurrentLocation } from '../../shell/location';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { type BranchQuery, useBranches } from '../branchList';

export type BranchListingParams = Partial<BranchQuery> & {
  entityId: number | string;
  entityName: string;
  launcher?: string;
  source?: string;
};

/**
 * Serves as the fallback for missing filters and as the state that clear and drop return to.
 * Dropping sortType resets that key alone and leaves sortOrder.
 */
const usual: BranchQuery = { sortType: SORT_ALPHABETICAL, sortOrder: 'asc', activeAmenityIds: [], openNow: false };

/**
 * Keeps the filters that this listing has, with valid values: a link may hold anything, and the sheet gives back more
 * filters.
 */
export function readQuery(filters: Fields): BranchQuery {
  // What was read wins over the usual values. For example, an unknown sortType with sortOrder
  // "desc" gives the alphabetical sort, still descending.
  const { sortType, sortOrder, openNow, activeAmenityIds } = { ...usual, ...readFilters(filters) };
  return {
    sortType: sortType === SORT_DISTANCE ? SORT_DISTANCE : SORT_ALPHABETICAL,
    sortOrder: sortOrder === 'desc' ? 'desc' : 'asc',
    openNow,
    activeAmenityIds,
  };
}

/** What both variants of the listing work with. */
export function useBranchListing({ navigation, route }: ScreenProps<BranchListingParams>) {
  const { entityId, entityName = '' } = route.params ?? {};
  const [query, setQuery] = useState(() => readQuery(route.params ?? {}));
  // Opened again, the listing takes the filters of its new parameters.
  useWhenChanged(route.params, () => setQuery(readQuery(route.params ?? {})));
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [called, setCalled] = useState<BranchRecord>();
  const [isCalling, setIsCalling] = useState(false);

  const isNearby = query.sortType === SORT_DISTANCE;
  const device = useDeviceLocation({ active: isNearby });
  // The test is for undefined, so a latitude of 0, on the equator, counts as a position.
  const needsDevice = isNearby && device.data.latitude === undefined;
  const currentLocation = useCurrentLocation();
  const { place, error, retry, after } = usePlace(route.params ?? {});
  // Null stands for "not yet", since the hook itself must be called in each render. The device's
  // coordinates are spread last and override those of the current location.
  const list = after(
    useBranches(
      place && !needsDevice
        ? {
            entityId: place.entityId,
            entityName: entityName || place.name,
            query,
            ...(isNearby && { currentLocation: { ...currentLocation, ...device.data } }),
          }
        : null,
    ),
  );
  const branchOf = (branchId: number, branchName: string) => ({ entityId, entityName, branchId, branchName });
  return {
    navigation,
    place,
    error,
    retry,
    list,
    device,
    needsDevice,
    isNearby,
    query,
    // Works on the previous state, so two changes in quick succession add up.
    change: (changes: Filters) => setQuery((before) => readQuery({ ...before, ...changes })),
    clear: () => setQuery(usual),
    /** Puts a filter back to its value at rest. */
    drop: (key: string) => setQuery((before) => ({ ...before, [key]: usual[key as keyof BranchQuery] })),
    isSheetOpen,
    showSheet: setIsSheetOpen,
    // The record travels along, so the detail screen has it at the start. A search result has just
    // an id and a name, so openFound sends no record.
    open: (branch: BranchRecord) =>
      goTo(navigation, 'branchDetail', { ...branchOf(branch.id, branch.name), initialData: branch, source: 'LISTING' }),
    openFound: (branchId: number, branchName: string) =>
      goTo(navigation, 'branchDetail', { ...branchOf(branchId, branchName), source: 'SEARCH' }),
    /** The branch whose phone numbers are on offer. It is kept while the sheet closes, which still shows them. */
    called,
    isCalling,
    call: (branch: BranchRecord) => {
      setCalled(branch);
      setIsCalling(true);
    },
    endCall: () => setIsCalling(false),
    showWay: (branch: BranchRecord) => showWayToBranch(branch, branchOf(branch.id, branch.name)),
  };
}

export type BranchListing = ReturnType<typeof useBranchListing>;
