import { createEntries } from '../../../../platform/store';
import type { City } from '../../../shell/cities';
import { findCity, findPlace, UNKNOWN_CITY } from '../../../shell/location/domain';
import type { Position } from '../geolocation';

async function fetchCity(position: Position): Promise<City> {
  const { city, country } = await findPlace(position);
  if (!city) throw UNKNOWN_CITY;
  const found = await findCity({ type: 'deals', city, country });
  if (country && found.country !== country) throw UNKNOWN_CITY;
  return found;
}

const geolocationCity = createEntries<Position, City | null>({ name: 'GeolocationCity', empty: null, load: fetchCity });

/** The city of a position; null asks for nothing. */
export const useGeolocationCity = geolocationCity.useEntry;
