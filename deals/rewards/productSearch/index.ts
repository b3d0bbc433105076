/*
 * Searches the rewards catalogue for a text within a city and keeps the outcome as rows ready for
 * the result list.
 */
import { createRecord } from '../../../platform/store';
import { readFound } from '../../common/products/record';
import { askRewards, readProducts } from '../../common/products/services';
import type { FoundItem } from '../../kit/SearchResults';

type Params = { query: string; city: string };

const productSearch = createRecord<FoundItem[], Params>({
  name: 'RewardsProductSearch',
  empty: [],
  keepsData: true,
  // The city is part of the key, so "shoes" in Lahore, "Lahore|shoes", is not taken for "shoes"
  // elsewhere.
  keyOf: ({ query, city }) => `${city}|${query}`,
  load: async ({ city, query }) => {
    // Asks for the first five hits and never for more.
    const data = await askRewards('api/v1/products/search', { city, query, limit: 5, offset: 0 });
    return readProducts(data, readFound);
  },
});

/** Searches with every change of the text; an empty one asks for nothing. */
export const useRewardsSearch = (params: Params) => productSearch.useRecord(params.query ? params : null);
