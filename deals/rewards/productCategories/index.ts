/*
 * Keeps the rewards categories as one record; withAll puts "All" in front while loading, so the
 * screens that use the hook share the same order.
 */
import { createRecord } from '../../../platform/store';
import { type CategoryRecord, withAll } from '../../common/categories';
import { askRewards } from '../../common/products/services';

const productCategories = createRecord<CategoryRecord[]>({
  name: 'RewardsProductCategories',
  empty: [],
  load: async () => withAll(await askRewards('api/v1/categories/_all')),
});

/** The categories, "All" first; none until they are loaded. */
export const useRewardsCategories = () => productCategories.useRecord();
