import { number, record, text } from '../../../platform/read';
import { eachOnce, rowsOf } from '../../shell/answers';
import { createCityRecord, post } from '../../shell/domain';

export const ALL_CATEGORIES = '_all';

export type CategoryRecord = {
  id: number | string;
  name: string;
  image?: string;
  /** How many places it has. */
  entities?: number;
  dealCount?: number;
};

const all: CategoryRecord = { id: ALL_CATEGORIES, name: 'All' };

function readCategory(value: unknown): CategoryRecord | undefined {
  const row = record(value);
  const id = number(row.id) ?? text(row.id);
  const name = text(row.name);
  if (id === undefined || !name) return;
  return {
    id,
    name,
    image: text(row.image ?? row.logo),
    entities: number(row.entities),
    dealCount: number(row.dealCount),
  };
}

/** The categories of an answer after the one that stands for all. */
export const withAll = (rows: unknown): CategoryRecord[] =>
  eachOnce([all, ...rowsOf(rows, readCategory)], ({ id }) => id);

/** The place of the active category, the first when it is none of them. */
export const categoryIndex = (active: string, categories: CategoryRecord[]): number =>
  Math.max(
    0,
    categories.findIndex(({ id }) => String(id) === active),
  );

type Params = { limit?: number };

export const categories = createCityRecord<CategoryRecord[], Params>({
  name: 'Categories',
  empty: [],
  load: async ({ place, limit = 100 }) =>
    withAll(await post('kcjaastndoeauisgjod78oqnkkasrd7asAsky5', { ...place, limit, offset: 0 })),
});

/** The categories of the current city, "All" first; none until they are loaded. */
export const useCategories = categories.useRecord;
