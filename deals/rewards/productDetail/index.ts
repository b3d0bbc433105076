import { record } from '../../../platform/read';
import { createEntries } from '../../../platform/store';
import { type RewardProductRecord, readRewardProduct } from '../../common/products/record';
import { request } from '../../shell/request';

// A single product comes from the main service, not from that of the rewards. The request holds only the product's id.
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
