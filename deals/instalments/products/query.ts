/*
 * Turns a category and the chosen filters into a query, and the query into a list key and a
 * request body. Both come from the same object, so lists that ask for different things are kept
 * apart.
 */
import { ALL_CATEGORIES } from '../../common/categories';
import { type Filters, SORT_TRENDING } from '../../common/filters/query';

/** The filters of this catalogue, each with the value that leaves every product in. */
export const instalmentFilterDefaults = {
  sortType: SORT_TRENDING,
  sortOrder: 'asc',
  iprv: '0-50000',
  query: '',
  iai: -1,
  selectedCity: null,
  brandId: '_all',
} satisfies Filters;

export function instalmentQuery(categoryId: number | string, filters: Filters) {
  // Defaults apply to keys that are absent; a key present with undefined overwrites its default.
  const value = { ...instalmentFilterDefaults, ...filters };
  // Gives null for the value that means "no choice", else a list of one: category 12 becomes [12],
  // "_all" becomes null.
  const chosen = <T>(id: T, none: unknown) => (id === none ? null : [id]);
  return {
    ...value,
    categoryIds: chosen(categoryId, ALL_CATEGORIES),
    cardIds: chosen(value.iai, instalmentFilterDefaults.iai),
    brandIds: chosen(value.brandId, instalmentFilterDefaults.brandId),
    city: filters.selectedCity?.city ?? null,
    paymentRange: value.iprv,
  };
}

export type InstalmentQuery = ReturnType<typeof instalmentQuery>;

/** A key made of the query's values, so that each query has a list of its own. */
export const generateKey = ({ selectedCity: _, ...query }: InstalmentQuery): string =>
  Object.values(query)
    .filter(Boolean)
    .map((value) => (Array.isArray(value) ? [...value].sort().join() : value))
    .join('|');

export function instalmentBody({ sortOrder, sortType, query, paymentRange, ...lists }: InstalmentQuery) {
  // "5000-20000" gives min 5000 and max 20000.
  const [min, max] = paymentRange.split('-').map(Number);
  const { categoryIds, cardIds, brandIds: manufacturerIds, city } = lists;
  // Lists and city that are null stay out of the body, while an empty search text is still sent.
  const isChosen = ([, value]: [string, unknown]) => value !== null;
  return {
    sortOrder,
    sortBy: sortType,
    monthlyPaymentRange: { min, max },
    query,
    ...Object.fromEntries(Object.entries({ categoryIds, cardIds, manufacturerIds, city }).filter(isChosen)),
  };
}
