import { type AmenityRecord, readAmenity } from '../../../common/amenities/entityAmenities';
import { rowsOf } from '../../../shell/answers';
import { createCityRecord, post } from '../../../shell/domain';

/** The kinds of places that the bank has in the city, and what they offer. */
const locatorAmenities = createCityRecord<AmenityRecord[], { limit: number }>({
  name: 'LocatorAmenities',
  empty: [],
  load: async ({ place, limit }) =>
    rowsOf(await post('O9ogdPVuAx9MTIuQw8vIkbjFZ7j1mG0', { ...place, limit, offset: 0 }), readAmenity),
});

export const useLocatorAmenities = () => locatorAmenities.useRecord({ limit: 20 });
