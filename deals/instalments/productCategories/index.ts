import { record } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { type ProductCategoryRecord, readCategories } from '../../common/products/categories';
import { askInstalments } from '../../common/products/services';

const productCategories = createRecord<ProductCategoryRecord[]>({
  name: 'InstalmentProductCategories',
  empty: [],
  load: async () => readCategories(record(await askInstalments('category/_all')).categories ?? []),
});

/** The categories, "All" first; none until they are loaded. */
export const useInstalmentCategories = () => productCategories.useRecord();
