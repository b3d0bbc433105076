import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { RequestFailure } from '../../../platform/faults';
import { list, record } from '../../../platform/read';
import type { StoreState } from '../../../platform/store';
import { createCityPages, post } from '../../shell/domain';
import { useCurrentLocation } from '../../shell/location';
import { type Amenity, type AmenityMap, amenityList, readAmenities } from './record';

type Params = {
  id: number;
  /** Null when a link has brought no number. */
  entityId: number | string | null;
  entityName: string;
  /** How many there are in all. */
  totalCount: number;
  limit?: number;
};

type Options = {
  name: string;
  url: string;
  /** The request's field for the id of the branch or card programme that has the facilities. */
  idKey: 'branchId' | 'associationId';
};

/**
 * The facilities of a branch or a card programme. The list begins with those in its record and grows page by page. What
 * was loaded stays until the city changes.
 */
export function createAmenities({ name, url, idKey }: Options) {
  const amenities = createCityPages<Params, Amenity>({
    name,
    limit: 10,
    keyOf: ({ entityId, id }) => `${entityId}|${id}`,
    idOf: ({ key }) => key,
    load: async ({ entityId, entityName, place, id, totalCount, limit, offset }) => {
      const answer = await post(url, { ...place, entityId, entity: entityName, [idKey]: id, limit, offset });
      const [first] = list(answer, record);
      if (!first) throw new RequestFailure('unreadable');
      return { rows: amenityList(readAmenities(first.amenities)), total: totalCount };
    },
  });

  return function useAmenities({ initialData = {}, ...params }: Params & { initialData?: AmenityMap }) {
    const currentLocation = useCurrentLocation();
    const key = amenities.keyOf({ currentLocation, ...params });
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
