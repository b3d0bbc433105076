import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { list, number, record } from '../../../../platform/read';
import { createEntries, type StoreState } from '../../../../platform/store';
import { locationParams } from '../../../shell/defaultParams';
import { post } from '../../../shell/domain';
import { type CurrentLocation, useCurrentLocation } from '../../../shell/location';
import { type BranchRecord, readBranch } from '../record';

type Params = {
  entityId: number | string;
  entityName: string;
  branchId: number;
  currentLocation: CurrentLocation;
};

/** The branches that were opened. They outlive a change of city: a branch stays where it is. */
const branchDetail = createEntries<Params, BranchRecord | undefined>({
  name: 'BranchDetail',
  renews: true,
  empty: undefined,
  keyOf: ({ entityId, branchId }) => `${entityId}|${branchId}`,
  load: async ({ entityId, entityName, branchId, currentLocation }) => {
    const answer = await post('kbprobrchbyidioblcruahnhdcjhs_ahajlhljbrchbyid4', {
      ...locationParams(currentLocation),
      ...{ entityId, entityName, branchId },
      ...{ sortType: 'alphabetical', sortOrder: 'asc', availability: false },
    });
    return list(record(answer).branches, readBranch)[0];
  },
});

type Options = Omit<Params, 'branchId' | 'currentLocation'> & {
  /** May be anything when it comes from a link. The server is only asked for a number. */
  branchId: unknown;
  /** The record that a list holds already. */
  initialData?: BranchRecord;
};

/** One branch: as a list gave it, or as it was loaded before, else from the server. */
export function useBranchDetail({ branchId, initialData, ...place }: Options) {
  const id = number(branchId);
  const currentLocation = useCurrentLocation();
  const params = id && place.entityId ? { ...place, branchId: id, currentLocation } : null;
  const key = params && branchDetail.keyOf(params);
  const dispatch = useDispatch();
  const store = useStore<StoreState>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: before the entry is asked for below, once for each branch
  useEffect(() => {
    if (key && initialData && !branchDetail.domain.select(store.getState())[key]?.data)
      dispatch(branchDetail.fetchSuccess({ key, data: initialData }));
  }, [key]);
  const { fetching, data = initialData, error, reload } = branchDetail.useEntry(params);
  return { fetching: fetching && !data, data, error: data ? false : error, reload };
}
