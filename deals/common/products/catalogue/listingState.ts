import { type Fields, text } from '../../../../platform/read';
import { ALL_CATEGORIES } from '../../categories';
import { changeFilters, type Filters, readFilters } from '../../filters/query';

/** What a catalogue's listing may be opened with; whatever stands beside these is a filter. */
export type ProductListingParams = Omit<Filters, 'showFilter'> & {
  categoryId: number | string;
  categoryName: string;
  /** The place of the category's page as the opener sees it. The listing itself goes by the category. */
  initialPage: number;
  /** Who opened it; handed on to whatever is opened from here. */
  source: string;
};

export type ProductListingState = {
  categoryId: string;
  categoryName: string;
  /** The filters that are on. */
  filters: Filters & { source?: string };
};

/** The state after a navigation has brought parameters. What they don't name stays as it is. */
export function visitListing(state: ProductListingState, params: Fields, defaults: object): ProductListingState {
  const { categoryId, categoryName, initialPage: _page, showFilter: _filter, ...filters } = params;
  const category = text(categoryId);
  return {
    ...(category ? { categoryId: category, categoryName: text(categoryName) ?? '' } : state),
    filters: changeFilters(state.filters, readFilters(filters), defaults),
  };
}

/** The first opening. */
export const openListing = (params: Fields, defaults: object): ProductListingState =>
  visitListing({ categoryId: ALL_CATEGORIES, categoryName: 'All', filters: {} }, params, defaults);

/** Neither the order nor who opened the listing narrows it. */
export const countFilters = (filters: object): number =>
  Object.keys(filters).filter((key) => !['sortType', 'cardId', 'source'].includes(key)).length;
