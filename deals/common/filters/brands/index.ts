import { createEntries, renderProp } from '../../../../platform/store';
import { post } from '../../../shell/domain';
import { type LookupRecord, readLookups } from '../lookups';

type BrandRecord = LookupRecord;

const ALL = '_all';

/** The makers of what is sold by instalments, for each category. */
const brands = createEntries<{ categoryId: number | string }, BrandRecord[]>({
  name: 'Brands',
  empty: [],
  keyOf: ({ categoryId }) => String(categoryId),
  isNeeded: (entry) => !entry, // after a failure only the customer's "try again" loads the makers
  load: async ({ categoryId }) => {
    const page = { limit: 100, offset: 0, sortBy: 'name', sortOrder: 'asc' };
    const body = { ...page, categoryIds: categoryId === ALL ? null : [categoryId] };
    const answer = await post('installment-api/v1/manufacturer/_all', body, { shouldTransformBody: false });
    return readLookups(answer, 'manufacturers');
  },
});

export const useBrands = ({ categoryId = ALL }: { categoryId?: number | string } = {}) =>
  brands.useEntry({ categoryId });
/** @public */
export const Brands = renderProp(useBrands);
