import { createEntries } from '../../../../platform/store';
import { type AmenityRecord, readAmenity } from '../../../common/amenities/entityAmenities';
import { rowsOf } from '../../../shell/answers';
import { post } from '../../../shell/domain';
import type { LocatorCity } from '../location';

type Place = Pick<LocatorCity, 'city' | 'country'>;

const amenities = createEntries<Place, AmenityRecord[]>({
  name: 'LocatorRootAmenities',
  empty: [],
  load: async (place) => rowsOf(await post('O9ogdPVuAx9MTIuQw8vIkbjFZ7j1mG0', place), readAmenity),
});

/** The kinds of places that the bank has in a city, and what they offer. */
export const useStandaloneAmenities = ({ city, country }: Place) => amenities.useEntry({ city, country });
