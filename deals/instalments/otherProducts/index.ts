/*
 * Loads a short list of products to go with a given one. Each call of createOthers sets up a store
 * for one path, with an entry per product id, and returns the hook that reads it.
 */
import { createEntries } from '../../../platform/store';
import { type InstalmentProductRecord, readInstalmentProduct } from '../../common/products/record';
import { askInstalments, readProducts } from '../../common/products/services';

const SHOWN = 6;

/** Products to show beside another one. */
function createOthers(name: string, path: string) {
  const others = createEntries<{ productId: number }, InstalmentProductRecord[]>({
    name,
    empty: [],
    keyOf: ({ productId }) => String(productId),
    load: async ({ productId }) => {
      // Asks for a single batch from the start; there is no paging here.
      const data = await askInstalments(path, { limit: SHOWN, offset: 0, productId });
      return readProducts(data, readInstalmentProduct);
    },
  });
  return (productId: number) => others.useEntry({ productId });
}

export const useSimilarProducts = createOthers('InstalmentSimilarProducts', 'product/similar/_all');
export const useRelatedProducts = createOthers('RelatedProducts', 'product/related/_all');
