import { record, text } from '../../../platform/read';
import { createEntries } from '../../../platform/store';
import { eachOnce, rowsOf } from '../../shell/answers';
import { request } from '../../shell/request';

const COUNTRY = 'Pakistan';
/** The bank's offices, as opposed to its machines. */
const OFFICE = 98;

/** The offices of the bank in a city by their names. */
export const branches = createEntries<{ city: string }, { name: string }[]>({
  name: 'Branches',
  key: 'app/Branches',
  empty: [],
  isNeeded: (entry) => !entry?.data.length,
  load: async ({ city }) => {
    const answer = await request<unknown>({
      url: 'taxxaafkrtfjsypawcbikicjkjp_pgohpmjfrrkgnohmmg3',
      method: 'POST',
      body: {
        limit: 1000,
        offset: 0,
        city,
        country: COUNTRY,
        language: 'en',
        lat: 0,
        long: 0,
        amenityIds: [OFFICE],
        sortOrder: 'asc',
        sortType: 'alphabetical',
        entity: 'Self',
        entityId: 'me',
      },
    });
    const rows = rowsOf(record(answer).branches, (row) => {
      const name = text(record(row).name);
      return name ? { name } : undefined;
    });
    return eachOnce(rows, ({ name }) => name);
  },
});
