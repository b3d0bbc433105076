import { createEntries } from '../../../../platform/store';
import { type InstalmentProductRecord, readInstalmentProduct } from '../record';
import { askInstalments } from '../services';

const productDetail = createEntries<{ productId: number }, InstalmentProductRecord | undefined>({
  name: 'InstalmentProductDetail',
  renews: true,
  empty: undefined,
  keyOf: ({ productId }) => String(productId),
  load: async ({ productId }) => readInstalmentProduct(await askInstalments('product/detail', { id: productId })),
});

/** One product of the instalment catalogue; without an id there is nothing to ask for. */
export const useInstalmentProduct = (productId?: number) => productDetail.useEntry(productId ? { productId } : null);
