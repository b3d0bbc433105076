import { record } from '../../../platform/read';
import { createEntries } from '../../../platform/store';
import { type RewardProductRecord, readRewardProduct } from '../../common/products/record';
import { request } from '../../shell/request';

// The main service tells of a single product, and wants to know nothing else.
const productDetail = createEntries<{ productId: number }, RewardProductRecord | undefined>({
  name: 'RewardsProductDetail',
  renews: true,
  empty: undefined,
  keyOf: ({ productId }) => String(productId),
  load: async ({ productId }) => {
    const url = 'installment-api/v1/products/detail';
    const answer = await request({ url, method: 'POST', body: { productId }, shouldTransformBody: false });
    return readRewardProduct(record(answer).data);
  },
});

/** One product of the rewards catalogue; without an id there is nothing to ask for. */
export const useRewardsProduct = (productId?: number) => productDetail.useEntry(productId ? { productId } : null);
