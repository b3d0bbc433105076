/*
 * Keeps the featured products as one paged list, asking for ten at a time and reading each row
 * into a reward product.
 */
import { createPages } from '../../../platform/store';
import { type RewardProductRecord, readRewardProduct } from '../../common/products/record';
import { askRewards, readPage } from '../../common/products/services';

/**
 * No key is needed, because the list takes no parameters and the hook passes an empty object.
 */
const featuredProducts = createPages<object, RewardProductRecord>({
  name: 'FeaturedProducts',
  limit: 10,
  idOf: ({ id }) => id,
  load: async ({ offset, limit }) =>
    readPage(await askRewards('api/v1/products/featured/_all', { offset, limit }), readRewardProduct),
});

/** What the catalogue recommends. */
export const useFeaturedProducts = () => featuredProducts.usePages({});
