import type { EntriesOptions, Page, PagesOptions, RecordOptions } from '../../platform/store';
import { createEntries, createPages, createRecord, generateKey } from '../../platform/store';
import { getDefaultParams, type LocationParams, locationParams } from './defaultParams';
import { type CurrentLocation, RESET, useCurrentLocation } from './location';
import { type RequestOptions, request } from './request';

/** Asks the main service. Every body begins with the parameters of this start. */
export const post = <Answer = unknown>(url: string, body: object = {}, options: Partial<RequestOptions> = {}) =>
  request<Answer>({ url, method: 'POST', ...options, body: { ...getDefaultParams(), ...body } });

// --- Data of the current city: requests name the city, and a change of city empties the data -------------------------

type Where = Partial<CurrentLocation>;
/** `currentLocation` is given by screens on which the customer chooses a place; elsewhere the current city counts. */
type Located<Params> = Params & { currentLocation?: Where };
/** What a request for the data of a city is given: `place` goes into its body. */
type Placed<Params> = Omit<Params, 'currentLocation'> & { place: LocationParams };
type Made<Options, Params> = Omit<Options, 'keyOf' | 'load' | 'endsOn'> & {
  endsOn?: string | string[];
  keyOf?: (params: Params) => string;
};

const until = (endsOn: string | string[] = []) => [RESET, ...[endsOn].flat()];
const placed = <Params extends object>({ currentLocation, ...params }: Located<Params>) =>
  ({ ...params, place: locationParams(currentLocation) }) as unknown as Placed<Params>;

/** Keys data by the city's name alone: the position changes as the customer moves, and all would be loaded again. */
const keyed =
  <Params extends object>(keyOf: (params: Params) => string) =>
  ({ currentLocation, ...params }: Located<Params>) =>
    [currentLocation?.city, keyOf(params as unknown as Params)].join('|');

function useLocated<Params extends object>(params: Located<Params> | null): Located<Params> | null {
  const currentLocation = useCurrentLocation();
  return params && { currentLocation, ...params };
}

/** One entry for each set of parameters. */
export function createCityEntries<Params extends object, Data>({
  load,
  keyOf = generateKey,
  endsOn,
  ...options
}: Made<EntriesOptions<Params, Data>, Params> & { load: (params: Placed<Params>) => Promise<Data> }) {
  const made = createEntries<Located<Params>, Data>({
    ...(options as object as EntriesOptions<Located<Params>, Data>),
    endsOn: until(endsOn),
    keyOf: keyed(keyOf),
    load: (params) => load(placed(params)),
  });
  return { ...made, useEntry: (params: Located<Params> | null) => made.useEntry(useLocated(params)) };
}

/** Lists that grow page by page, one for each set of parameters. */
export function createCityPages<Params extends object, Item>({
  load,
  keyOf = generateKey,
  endsOn,
  ...options
}: Made<PagesOptions<Params, Item>, Params> & {
  load: (params: Placed<Params> & Page) => ReturnType<PagesOptions<Params, Item>['load']>;
}) {
  const made = createPages<Located<Params>, Item>({
    ...(options as object as PagesOptions<Located<Params>, Item>),
    endsOn: until(endsOn),
    keyOf: keyed(keyOf),
    load: (params) => load(placed(params) as Placed<Params> & Page),
  });
  return {
    ...made,
    usePages: (params: Located<Params> | null, isStale?: (data: Item[]) => boolean) =>
      made.usePages(useLocated(params), isStale),
  };
}

/** A single record. */
export function createCityRecord<Data, Params extends object = object>({
  load,
  keyOf = generateKey,
  endsOn,
  ...options
}: Made<RecordOptions<Params, Data>, Params> & { load: (params: Placed<Params>) => Promise<Data> }) {
  const made = createRecord<Data, Located<Params>>({
    refills: true,
    ...(options as object as RecordOptions<Located<Params>, Data>),
    endsOn: until(endsOn),
    keyOf: keyed(keyOf),
    load: (params) => load(placed(params)),
  });
  return {
    ...made,
    useRecord: (params: Located<Params> | null = {} as Params) => made.useRecord(useLocated(params)),
  };
}
