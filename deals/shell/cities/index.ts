import { type Fields, number, record, text } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { eachOnce, rowsOf } from '../answers';
import { getDefaultParams } from '../defaultParams';
import { getType } from '../initialProps';
import { request } from '../request';
import { cityKey } from './lists';

/** A city in which the SDK works, with whatever else the server tells of it. */
export type City = Fields & {
  city: string;
  country?: string;
  latitude?: number;
  longitude?: number;
  /** Address of a picture. */
  image?: string;
  /** How many places it has. */
  entityCount?: number;
};

/** Reads a city; gives nothing for a record without a name. */
export function readCity(value: unknown): City | undefined {
  const fields = record(value);
  const city = text(fields.city);
  if (!city) return;
  return {
    ...fields,
    city,
    country: text(fields.country) ?? getDefaultParams().country, // no request is possible without a country
    latitude: number(fields.latitude),
    longitude: number(fields.longitude),
    image: text(fields.image),
    entityCount: number(fields.entityCount),
  };
}

/** The list of cities of each type that works city by city. */
export const URL = {
  deals: 'svxmcvusixbsx8ycsxyxwltajqfeunfyqxsmeh8',
  stores: 'asdcmjasbjkmiasvtafoabxtenstn5',
  locator: 'cfkbymjkxanqs4zwbbergcsuadqhe8',
};

type Query = {
  type?: string;
  /** A name, or its form in a link. */
  city?: string;
  country?: string;
  limit?: number;
  offset?: number;
};

export const CitiesApi = {
  async fetch({ type = 'deals', ...body }: Query): Promise<City[]> {
    const url = URL[(type || getType()) as keyof typeof URL] ?? URL.deals;
    const answer = await request<unknown>({ url, method: 'POST', body: { ...body, ...getDefaultParams() } });
    return eachOnce(rowsOf(answer, readCity), cityKey);
  },
};

/** The city list of a type; a request for another type replaces it. */
export const cities = createRecord<City[], Query>({ name: 'Cities', empty: [], load: CitiesApi.fetch });
