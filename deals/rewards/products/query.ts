/*
 * Turns the listing's filters into a RewardsQuery, and that into a cache key or a request body.
 * The query keeps the two sorts by points apart, while the body merges them into "points" and
 * leaves the direction to sortOrder.
 */
import { ALL_CATEGORIES } from '../../common/categories';
import {
  type Filters,
  type ListingQuery,
  SORT_MAX_POINTS,
  SORT_MIN_POINTS,
  SORT_TRENDING,
  type SortKey,
} from '../../common/filters/query';

/** What one page of the catalogue asks for. */
export type RewardsQuery = {
  categoryId: number | string;
  sortBy: SortKey;
  sortOrder: 'asc' | 'desc';
  /**
   * Null means any card; a chosen one arrives as a list of one.
   */
  cardIds: number[] | null;
  city: ListingQuery['selectedCity'];
  pointsRange: { min: number; max: number };
};

const anyPoints = { min: 0, max: 1_000_000 };

export function rewardsQuery(categoryId: number | string, { sortType, rai, prv, selectedCity }: Filters): RewardsQuery {
  // "500-2000" gives min 500 and max 2000. Without a range both are 0 but go unused, since
  // anyPoints takes their place.
  const [min = 0, max = 0] = prv?.split('-').map(Number) ?? [];
  return {
    categoryId,
    sortBy: sortType ?? SORT_TRENDING,
    sortOrder: sortType === SORT_MAX_POINTS ? 'desc' : 'asc',
    cardIds: rai === undefined ? null : [rai],
    city: selectedCity ?? null,
    pointsRange: prv ? { min, max } : anyPoints,
  };
}

/** A city with its country, since two countries have a Hyderabad. */
const cityKey = (city: RewardsQuery['city']) => [city?.city, city?.country].filter(Boolean).join(', ');

/**
 * Join writes null as an empty text, so category 3 with card 7 and no city gives
 * "3|maxPoints|desc|7||0|1000000".
 */
export const generateKey = ({ categoryId, sortBy, sortOrder, cardIds, city, pointsRange }: RewardsQuery): string =>
  [categoryId, sortBy, sortOrder, cardIds, cityKey(city), pointsRange.min, pointsRange.max].join('|');

export const rewardsBody = ({ sortBy, ...query }: RewardsQuery) => ({
  ...query,
  sortBy: sortBy === SORT_MIN_POINTS || sortBy === SORT_MAX_POINTS ? 'points' : sortBy,
  categoryIds: query.categoryId === ALL_CATEGORIES ? null : [query.categoryId],
});
