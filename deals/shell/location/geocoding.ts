import type { AddressComponent, Geocoding } from '../googleMaps';

const CITY_TYPES = [
  'locality',
  'administrative_area_level_3',
  'administrative_area_level_2',
  'administrative_area_level_1',
];

export type Place = { city?: string; country?: string };

/** The city and country of a position, by the map provider's names; nothing when it knows no place there. */
export function placeOf({ status, results }: Geocoding): Place | undefined {
  if (status !== 'OK') return;
  const components = results?.[0]?.address_components ?? [];
  const nameOf = (types: string[]) =>
    components.find((component: AddressComponent) => component.types?.some((type) => types.includes(type)))?.long_name;
  return { city: nameOf(CITY_TYPES), country: nameOf(['country']) };
}
