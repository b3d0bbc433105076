/*
 * Loads up to ten products similar to a given one and keeps them in an entry for each product. The
 * hook passes null instead of parameters when the brand is undefined, and that holds back the
 * request.
 */
import { createEntries } from '../../../platform/store';
import { type RewardProductRecord, readRewardProduct } from '../../common/products/record';
import { askRewards, readProducts } from '../../common/products/services';

type Params = { productId: number; brandId: number; city: string | null };

const similarProducts = createEntries<Params, RewardProductRecord[]>({
  name: 'RewardsSimilarProducts',
  empty: [],
  keyOf: ({ productId }) => String(productId),
  load: async (params) => {
    // The product, brand and city go out together; a null city is sent as it is.
    const data = await askRewards('api/v1/products/similar/_all', { ...params, offset: 0, limit: 10 });
    return readProducts(data, readRewardProduct);
  },
});

/** Other products of the same maker; without a maker there is nothing to ask for. */
export const useSimilarProducts = (productId: number, brandId?: number, city: string | null = null) =>
  similarProducts.useEntry(brandId === undefined ? null : { productId, brandId, city });
