import { record, text } from '../../../platform/read';
import { createEntries, createRecord } from '../../../platform/store';
import { eachOnce, rowsOf } from '../../shell/answers';
import { type City, readCity, URL } from '../../shell/cities';
import { request } from '../../shell/request';

/** The bank is asked for its places in the same way, whatever the app was started with. */
const places = { limit: 1000, offset: 0, language: 'en', country: 'Pakistan' };
/** The bank's offices, as opposed to its machines. */
const OFFICE = 98;

/** The cities in which the bank is. */
export const cities = createRecord<City[]>({
  name: 'Cities',
  key: 'app/Cities',
  empty: [],
  load: async () => {
    const answer = await request<unknown>({ url: URL.locator, method: 'POST', body: places });
    return eachOnce(rowsOf(answer, readCity), ({ city }) => city);
  },
});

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
        ...places,
        city,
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
