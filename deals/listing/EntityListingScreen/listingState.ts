import { type Fields, text } from '../../../platform/read';
import { ALL_CATEGORIES } from '../../common/categories';
import { changeFilters, type Filters, readFilters, SORT_DISTANCE, SORT_TRENDING } from '../../common/filters/query';
import type { ViewType } from '../../kit/ViewTypeToggle';
import { BodyKeyMap } from '../../shell/bodyKeys';

/** What the listing may be opened with; whatever stands beside the screen's own parameters is a filter. */
export type EntityListingParams = Omit<Filters, 'showFilter'> & {
  categoryId: number | string;
  categoryName: string;
  /** The place of the category's page as the opener sees it. The list itself goes by the category. */
  initialPage: number;
  viewType: ViewType;
  /** Open a sheet at once. */
  showFilter: boolean;
  showSort: boolean;
  /** Who opened it. */
  source: string;
  launcher: string;
};

export type ListingSheet = 'filter' | 'sort';

export type ListingState = {
  viewType: ViewType;
  sheet?: ListingSheet;
  categoryId: string;
  categoryName: string;
  filters: Filters;
};

const viewTypes: ViewType[] = ['list', 'map', 'camera'];

/**
 * The state with filters changed. Whatever is empty, or is the default, takes the filter off. What the camera shows is
 * always what is near; an area is ordered by the distance from it.
 */
export function applyFilter(state: ListingState, changes: Filters): ListingState {
  const all: Filters = { ...changes, ...(state.viewType === 'camera' && { sortType: SORT_DISTANCE }) };
  const filters = changeFilters(state.filters, all);
  return { ...state, filters: filters.address ? { ...filters, sortType: SORT_DISTANCE } : filters };
}

/** Filters that were set together come off together. */
const related: Record<string, string[]> = {
  query: ['query', 'sortType'],
  address: ['address', 'sortType'], // an area brings the order by distance, which goes with it
  ai: ['ai', 'associationTypeId', 'card'],
  df: ['df', 'dv'],
};

export const withoutFilter = (state: ListingState, key: string): ListingState =>
  applyFilter(state, Object.fromEntries((related[key] ?? [key]).map((one) => [one, undefined])));

/** The filters that a request sends, under their own names or others; a link may bring more, such as who wrote it. */
const SENT = new Set([...Object.keys(BodyKeyMap), 'ai', 'associationTypeId', 'df', 'dv', 'address']);

/** The state after a navigation has brought parameters. */
export function visitListing(state: ListingState, params: Fields): ListingState {
  const { viewType, showFilter, showSort, categoryId, categoryName, ...rest } = params;
  const {
    source: _source,
    launcher: _launcher,
    screenProps: _props,
    city: _city,
    initialPage: _page,
    ...others
  } = rest;
  const filters = Object.fromEntries(Object.entries(others).filter(([key]) => SENT.has(key)));
  const wanted = readFilters(filters);
  // A search for a text always brings the usual order, and stays in the chosen area. Any other order is meant for the
  // whole city.
  const isForCity = wanted.sortType && !(wanted.sortType === SORT_TRENDING && wanted.query);
  const category = text(categoryId);
  return applyFilter(
    {
      ...state,
      viewType: viewTypes.find((one) => one === viewType) ?? state.viewType,
      sheet: showSort ? 'sort' : showFilter ? 'filter' : undefined,
      ...(category && { categoryId: category, categoryName: text(categoryName) ?? '' }),
    },
    isForCity ? { address: null, ...wanted } : wanted,
  );
}

/** The state of a listing that has just been opened. */
export const openListing = (params: Fields = {}): ListingState =>
  visitListing({ viewType: 'list', categoryId: ALL_CATEGORIES, categoryName: 'All', filters: {} }, params);
