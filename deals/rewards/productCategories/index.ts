import { createRecord } from '../../../platform/store';
import { type ProductCategoryRecord, readCategories } from '../../common/products/categories';
import { askRewards } from '../../common/products/services';

const productCategories = createRecord<ProductCategoryRecord[]>({
  name: 'RewardsProductCategories',
  empty: [],
  load: async () => readCategories(await askRewards('api/v1/categories/_all')),
});

/** The categories, "All" first; none until they are loaded. */
export const useRewardsCategories = () => productCategories.useRecord();
