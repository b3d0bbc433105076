/*
 * Loads the cities of a country through a shared store, so that screens asking for the same
 * country read the same entry.
 */
import { createEntries } from '../../../../platform/store';
import { rowsOf } from '../../../shell/answers';
import { type City, readCity, URL } from '../../../shell/cities';
import { post } from '../../../shell/domain';

type Query = { country: string; limit?: number; offset?: number };

const getAllCities = async ({ country, limit = 10, offset = 0 }: Query): Promise<City[]> =>
  rowsOf(await post(URL.locator, { country, limit, offset }), readCity);

const cities = createEntries<Query, City[]>({
  name: 'LocatorCities',
  empty: [],
  // Limit and offset are no part of the key; useCities keeps to one limit, 1000, for every
  // country.
  keyOf: ({ country }) => country,
  load: getAllCities,
});

/** All cities of a country in which the bank is. */
export const useCities = (country: string) => cities.useEntry({ country, limit: 1000 });
