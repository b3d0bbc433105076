/*
 * Sends requests to the map service through an HTTP client of its own, apart from the main
 * service's client, so neither the owner's key nor the default parameters are added here. Each
 * method names a path and its query, and `get` adds the key.
 */
import { createHttpClient } from '../../platform/network/http';
import type { QueryParams } from '../../platform/network/query';
import { getConfigs } from './configs';
import { Request, Response } from './log';
import { TIMEOUT_MS } from './request';

const DOMAIN = process.env.EXPO_PUBLIC_GOOGLE_MAPS_DOMAIN || 'https://maps.googleapis.com/maps/api';

// The log gets the path alone: the query holds the key.
const request = createHttpClient({
  baseDomain: () => DOMAIN,
  headers: () => ({}),
  timeoutMs: TIMEOUT_MS,
  onRequest: Request,
  onResponse: Response,
});

/**
 * The key is read for each request, since the configuration can change after this module loads.
 * `params` comes last, so a `key` in it would win.
 */
const get = <T>(url: string, params: QueryParams) =>
  request<T>({ url, params: { key: getConfigs('googlePlacesApiKey'), ...params } });

export type AddressComponent = { long_name?: string; types?: string[] };
export type Geocoding = { status?: string; results?: { address_components?: AddressComponent[] }[] };
export type Prediction = { id?: string; place_id?: string; description?: string };
export type Predictions = { status?: string; predictions?: Prediction[] };

export type PlaceDetails = {
  status?: string;
  result?: { formatted_address?: string; geometry?: { location?: { lat?: number; lng?: number } } };
};

/** The map provider's web services. */
export const GoogleMapsService = {
  placeDetailById: <T = unknown>(placeid: string) => get<T>('/place/details/json', { placeid }),
  // `types` is only a default: a caller that passes its own `types` replaces it.
  placesAutocomplete: (params: QueryParams) =>
    get<Predictions>('/place/autocomplete/json', { types: 'geocode', ...params }),
  /** Takes a latitude and a longitude, joined by a comma. */
  reverseGeocode: (latlng: string) => get<Geocoding>('/geocode/json', { latlng }),
};
