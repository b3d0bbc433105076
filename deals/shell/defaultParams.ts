/*
 * Holds the parameters that request bodies start from, in one variable shared by the whole
 * process, and works out the place that a request is about. Setting them reads the type and parent
 * type of the current start, so the initial props have to be in place first. The place falls back
 * on the country held here.
 */
import type { Configuration } from './configs';
import {
  enableRedemption,
  getParentType,
  getType,
  TYPE_CAR_FINANCE,
  TYPE_STORES,
  TYPE_TRANSACTIONS,
} from './initialProps';
import { setModule } from './request';

/** What nearly every request body starts from. */
export type DefaultParams = {
  language?: string;
  country?: string;
  sdkLevel?: string | number;
  availability?: true;
  entityCalculatorId?: 1;
  moduleAmenityIds?: number[];
};

let params: DefaultParams = {};

/** Derives the parameters of this start alone: nothing of an earlier one is sent. */
export function setDefaultParams({ language, country, sdkLevel, transactionConfigs }: Configuration): void {
  const parentType = getParentType();
  setModule(parentType);
  // A condition that fails spreads a falsy value, which adds no key: `availability` is then
  // absent, not false.
  params = {
    language: language || 'en',
    country,
    ...(enableRedemption() && sdkLevel && { sdkLevel }),
    ...(parentType === TYPE_STORES && { availability: true }),
    ...(parentType === TYPE_CAR_FINANCE && { entityCalculatorId: 1 }),
    ...(parentType === TYPE_TRANSACTIONS && {
      moduleAmenityIds: transactionConfigs?.[getType() as string]?.amenityIds ?? [],
    }),
  };
}

/**
 * The copy is shallow: a caller may replace keys in it, but `moduleAmenityIds` is still the shared
 * array.
 */
export const getDefaultParams = (): DefaultParams => ({ ...params });

export type LocationParams = { lat: number; long: number; city?: string; country?: string };

type Place = {
  city?: string | null;
  country?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  latLng?: number[] | null;
};

/** The place of a request. The device's own position wins over the city's. */
export function locationParams(location: Place | null | undefined, required = true): LocationParams {
  const { city, country, latitude, longitude, latLng } = location ?? {};
  // This runs before the fallback below, so the default country only serves callers that pass
  // `required` as false.
  if (required && !(city && country)) throw new Error('Missing city country');
  // An empty `latLng` counts as none. With `[24.8, 67]` the latitude is 24.8 whatever `latitude`
  // says; a missing coordinate becomes 0 further down.
  const [lat, long] = latLng?.length ? latLng : [latitude, longitude];
  return { lat: lat ?? 0, long: long ?? 0, city: city ?? undefined, country: country || params.country };
}
