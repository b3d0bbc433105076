import { useState } from 'react';
import type { Fields } from '../../../platform/read';
import { generateKey } from '../../../platform/store';
import { useWhenChanged } from '../../../platform/useWhenChanged';
import { type CategoryRecord, categoryIndex, useCategories } from '../../common/categories';
import type { ListingLocation } from '../../common/entities/entityListing';
import {
  appliedFilters,
  countFilters,
  defaultFilters,
  type Filters,
  type ListingQuery,
  SORT_DISTANCE,
} from '../../common/filters/query';
import type { ViewType } from '../../kit/ViewTypeToggle';
import { useDeviceLocation } from '../../shell/deviceLocation';
import { useCurrentLocation } from '../../shell/location';
import type { DealsRouteName as RouteName } from '../../shell/navigation/types';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import {
  applyFilter,
  type EntityListingParams,
  type ListingSheet,
  openListing,
  visitListing,
  withoutFilter,
} from './listingState';
import { listingViews } from './views';

/** What every template of the listing works with. */
export function useListing({ navigation, route }: ScreenProps<EntityListingParams>) {
  const [state, setState] = useState(() => openListing(route.params));
  // Each navigation brings a new object of parameters, so it counts even when they say the same as the ones before.
  useWhenChanged(route.params, () => setState(visitListing(state, (route.params ?? {}) as Fields)));

  const currentLocation = useCurrentLocation();
  const categories = useCategories();
  const applied = appliedFilters(state.filters);
  const isByDistance = applied.sortType === SORT_DISTANCE && !applied.address;
  const viewType = listingViews[state.viewType] ? state.viewType : 'list';
  const isFromHere = isByDistance || viewType === 'camera';
  const device = useDeviceLocation({ active: isFromHere });

  // A position that comes while somebody reads doesn't take the list away; it counts from the next change on.
  const look = generateKey({ ...applied, viewType });
  const [from, setFrom] = useState({ look, point: device.data });
  if (from.look !== look || (isFromHere && from.point !== device.data)) setFrom({ look, point: device.data });

  const activeIndex = categoryIndex(state.categoryId, categories.data);
  const { city, country, cityUrl, latitude, longitude } = currentLocation;
  const { latitude: lat, longitude: long } = applied.address ?? from.point;
  const location: ListingLocation =
    lat === undefined || long === undefined
      ? { city, country, cityUrl, latitude, longitude }
      : { city, country, cityUrl, latitude: lat, longitude: long };

  const apply = (changes: Filters) => setState((before) => applyFilter(before, changes));
  const openSheet = (sheet?: ListingSheet) => setState((before) => ({ ...before, sheet }));
  // The category of a link, or of the city before, may be missing here. The listing then shows the first one.
  const category = categories.data[activeIndex];
  const categoryId = String(category?.id ?? state.categoryId);
  const categoryName = category?.name ?? state.categoryName;

  return {
    navigation,
    viewType,
    sheet: state.sheet,
    currentLocation,
    /** The city, with the point that distances count from. */
    location,
    categories,
    categoryId,
    category,
    categoryName,
    activeIndex,
    /** The filters that are on. */
    applied,
    filtersCount: countFilters(applied),
    /** Every filter with its value. */
    value: { ...defaultFilters, ...state.filters } as ListingQuery & Filters,
    device,
    /** The list wants the device's position and hasn't got it. */
    needsDevice: isFromHere && device.data.latitude === undefined,

    applyFilter: apply,
    clearFilters: () => setState((before) => applyFilter({ ...before, sheet: undefined, filters: {} }, {})),
    removeFilter: (key: string) => setState((before) => withoutFilter(before, key)),
    showCategory: ({ id, name }: CategoryRecord) =>
      setState((before) => ({ ...before, categoryId: String(id), categoryName: name })),
    showView: (view: ViewType) => setState((before) => applyFilter({ ...before, viewType: view }, {})),
    openSheet,
    openFilters: () => openSheet('filter'),
    openSort: () => {
      if (viewType !== 'camera') openSheet('sort'); // the camera always orders by distance
    },
    search: () => goTo(navigation, 'search', { query: applied.query ?? '', source: 'ENTITY_LISTING' }),
    /** Leads out of the listing; the next screen is told what was looked at here. */
    navigate: (name: RouteName, params: object = {}) =>
      goTo(navigation, name, { ...params, ...applied, viewType, categoryId, categoryName }),
  };
}

export type Listing = ReturnType<typeof useListing>;
