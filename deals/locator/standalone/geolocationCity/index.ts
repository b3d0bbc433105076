import { createEntries } from '../../../../platform/store';
import { rowsOf } from '../../../shell/answers';
import { type City, readCity, URL } from '../../../shell/cities';
import type { Position } from '../../../shell/deviceLocation/steadyPosition';
import { post } from '../../../shell/domain';
import { findPlace, UNKNOWN_CITY } from '../../../shell/location/domain';

async function fetchCity(position: Position): Promise<City> {
  const { city, country } = await findPlace(position);
  // The country of the position wins over the one that the app was started for.
  const answer = await post(URL.deals, { city, ...(country && { country }), limit: 1, offset: 0 });
  const [found] = rowsOf(answer, readCity);
  if (!found || (country && found.country !== country)) throw UNKNOWN_CITY;
  return found;
}

const geolocationCity = createEntries<Position, City | null>({ name: 'GeolocationCity', empty: null, load: fetchCity });

/** The city of a position; null asks for nothing. */
export const useGeolocationCity = geolocationCity.useEntry;
