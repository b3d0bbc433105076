import { createRecord } from '../../../platform/store';
import { useSettled } from '../../../platform/useSettled';
import { readFound } from '../../common/products/record';
import { askInstalments, readProducts } from '../../common/products/services';
import type { FoundItem } from '../../kit/SearchResults';

/** How long a text must stay unchanged before it is searched for. */
const PAUSE_MS = 2000;

type Params = { query: string; limit: number };

const productSearch = createRecord<FoundItem[], Params>({
  name: 'InstalmentProductSearch',
  empty: [],
  keepsData: true,
  keyOf: ({ query }) => query,
  load: async ({ query, limit }) =>
    readProducts(await askInstalments('product/_search', { query, limit, offset: 0 }), readFound),
});

/** The products that a text finds. Until the answer is there, those of the search before stay. */
export function useInstalmentSearch({ query, limit }: Params) {
  const settled = useSettled(query, PAUSE_MS) ?? '';
  const { fetching, error, ...search } = productSearch.useRecord(settled ? { query: settled, limit } : null);
  const isWaiting = query !== settled;
  return { ...search, fetching: fetching || isWaiting, error: !isWaiting && error };
}
