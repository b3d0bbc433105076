/*
 * Loads the categories of the instalment catalogue into one shared record, which the hook reads.
 * An answer without categories counts as an empty list before withAll is applied.
 */
import { record } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { type CategoryRecord, withAll } from '../../common/categories';
import { askInstalments } from '../../common/products/services';

const productCategories = createRecord<CategoryRecord[]>({
  name: 'InstalmentProductCategories',
  empty: [],
  load: async () => withAll(record(await askInstalments('category/_all')).categories ?? []),
});

/** The categories, "All" first; none until they are loaded. */
export const useInstalmentCategories = () => productCategories.useRecord();
