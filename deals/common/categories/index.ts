import { number, record, text } from '../../../platform/read';
import { createRecord, renderProp } from '../../../platform/store';
import { eachOnce, rowsOf } from '../../shell/answers';
import { getDefaultParams, locationParams } from '../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../shell/location';
import { request } from '../../shell/request';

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
  return { id, name, image: text(row.image), entities: number(row.entities), dealCount: number(row.dealCount) };
}

type Params = { currentLocation: CurrentLocation; limit?: number };

export const categories = createRecord<CategoryRecord[], Params>({
  name: 'Categories',
  empty: [],
  endsOn: RESET,
  refills: true,
  // The device's position moves with the customer; the categories are the city's.
  keyOf: () => 'city',
  load: async ({ currentLocation, limit = 100 }) => {
    const answer = await request<unknown>({
      url: 'kcjaastndoeauisgjod78oqnkkasrd7asAsky5',
      method: 'POST',
      body: { ...getDefaultParams(), ...locationParams(currentLocation), limit, offset: 0 },
    });
    return eachOnce([all, ...rowsOf(answer, readCategory)], ({ id }) => id);
  },
});

/** The categories of the current city, "All" first; none until they are loaded. */
export const useCategories = (params: Params) => categories.useRecord(params);
export const Categories = renderProp(useCategories);
