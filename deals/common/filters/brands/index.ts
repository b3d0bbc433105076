import { record } from '../../../../platform/read';
import { createEntries, renderProp } from '../../../../platform/store';
import { rowsOf } from '../../../shell/answers';
import { post } from '../../../shell/domain';
import { type LookupRecord, readLookup } from '../lookups';

type BrandRecord = LookupRecord;

const ALL = '_all';

/** The makers of what is sold by instalments, for each category. */
const brands = createEntries<{ categoryId: number | string }, BrandRecord[]>({
  name: 'Brands',
  empty: [],
  keyOf: ({ categoryId }) => String(categoryId),
  isNeeded: (entry) => !entry, // what failed is asked for again by hand alone
  load: async ({ categoryId }) => {
    const page = { limit: 100, offset: 0, sortBy: 'name', sortOrder: 'asc' };
    const body = { ...page, categoryIds: categoryId === ALL ? null : [categoryId] };
    const answer = await post('installment-api/v1/manufacturer/_all', body, { shouldTransformBody: false });
    return rowsOf(record(record(answer).data).manufacturers, readLookup);
  },
});

export const useBrands = ({ categoryId = ALL }: { categoryId?: number | string } = {}) =>
  brands.useEntry({ categoryId });
export const Brands = renderProp(useBrands);
