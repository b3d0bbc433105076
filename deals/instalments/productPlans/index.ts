/*
 * Provides the instalment plans of a product, either those it brought along or those loaded into
 * an entry under its id.
 */
import { createEntries } from '../../../platform/store';
import { type InstalmentPlanSetRecord, type InstalmentProductRecord, readPlanSet } from '../../common/products/record';
import { askInstalments } from '../../common/products/services';
import { eachOnce, rowsOf } from '../../shell/answers';

const productPlans = createEntries<{ productId: number }, InstalmentPlanSetRecord[]>({
  name: 'ProductPlans',
  renews: true,
  empty: [],
  keyOf: ({ productId }) => String(productId),
  // Plan sets are told apart by their card, so each card appears once in the result.
  load: async (params) =>
    eachOnce(rowsOf(await askInstalments('product/plan/_all', params), readPlanSet), ({ cardId }) => cardId),
});

/** The plans of a product. Some products bring their plans along, and nothing is asked for. */
export function useProductPlans({ id, productCards }: Pick<InstalmentProductRecord, 'id' | 'productCards'>) {
  // The hook must run on every render, so null stands for "nothing to ask".
  const asked = productPlans.useEntry(productCards ? null : { productId: id });
  return productCards ? { ...asked, data: productCards } : asked;
}
