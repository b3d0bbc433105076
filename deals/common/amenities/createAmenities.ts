import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { RequestFailure } from '../../../platform/faults';
import { list, record } from '../../../platform/read';
import { createPages, type StoreState } from '../../../platform/store';
import { getDefaultParams, locationParams } from '../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../shell/location';
import { request } from '../../shell/request';
import { type Amenity, type AmenityMap, amenityList, readAmenities } from './record';

type Place = {
  /** A link may have brought none that is a number. */
  entityId: number | string | null;
  entityName: string;
  currentLocation: CurrentLocation;
  /** How many there are in all. */
  totalCount: number;
  limit?: number;
};

type Options = {
  name: string;
  url: string;
  /** The body's key for what the facilities belong to. */
  idKey: 'branchId' | 'associationId';
};

/**
 * The facilities of something, which begin with those that its own record carries and grow page by page. What is held
 * stays until the city changes.
 */
export function createAmenities({ name, url, idKey }: Options) {
  const amenities = createPages<Place & { id: number }, Amenity>({
    name,
    limit: 10,
    endsOn: RESET,
    keyOf: ({ entityId, id }) => `${entityId}|${id}`,
    idOf: ({ key }) => key,
    load: async ({ entityId, entityName, currentLocation, id, totalCount, limit, offset }) => {
      const answer = await request<unknown>({
        url,
        method: 'POST',
        body: {
          ...getDefaultParams(),
          ...locationParams(currentLocation),
          entityId,
          entity: entityName,
          [idKey]: id,
          limit,
          offset,
        },
      });
      const [first] = list(answer, record);
      if (!first) throw new RequestFailure('unreadable');
      return { rows: amenityList(readAmenities(first.amenities)), total: totalCount };
    },
  });

  return function useAmenities({ initialData = {}, ...params }: Place & { id: number; initialData?: AmenityMap }) {
    const key = amenities.keyOf(params);
    const dispatch = useDispatch();
    const store = useStore<StoreState>();
    // biome-ignore lint/correctness/useExhaustiveDependencies: before the list asks for its first page
    useEffect(() => {
      if (amenities.domain.select(store.getState())[key]) return;
      const items = amenityList(initialData);
      const data = { offset: 0, items, skipped: 0, isFull: items.length < params.totalCount };
      dispatch(amenities.fetchSuccess({ key, data }));
    }, [key]);
    return amenities.usePages(params);
  };
}
