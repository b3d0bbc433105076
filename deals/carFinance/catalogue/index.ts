import { useRef } from 'react';
import { debounce } from '../../../platform/debounce';
import { number, type Reader, record } from '../../../platform/read';
import { eachOnce, rowsOf } from '../../shell/answers';
import { createCarEntries, createCarRecord, post } from '../domain';
import {
  type CarManufacturer,
  type CarModel,
  type CarRichContentSet,
  type CarSpecGroup,
  type CarVariantRecord,
  readManufacturer,
  readModel,
  readRichContent,
  readSpecs,
  readVariant,
} from './records';

export * from './records';

/** The ids of a car. A used car has neither; without a variant, the model's usual one is shown. */
export type CarId = { carId?: number; carVariantId?: number };

const isInCatalogue = ({ carId }: CarId) => carId !== undefined && carId !== -1;
const carKey = ({ carId, carVariantId }: CarId) => `${carId}|${carVariantId ?? ''}`;

/** The records of a list, each id once: a record that comes twice would confuse what is chosen by its id. */
const distinct = <T extends { id: number }>(answer: unknown, read: Reader<T>): T[] =>
  eachOnce(rowsOf(answer, read), ({ id }) => id);

/** Keeps what is known of a model in view until another variant of it has loaded. */
function useHeld<T>(data: T | undefined, isLoading: boolean, carId?: number): T | undefined {
  const held = useRef<{ carId?: number; data: T }>(undefined);
  if (data) held.current = { carId, data };
  return data ?? (isLoading && held.current?.carId === carId ? held.current?.data : undefined);
}

/** Several parts of one screen ask for the same car at once. This pause joins them to one request. */
const PAUSE_MS = 100;

// --- Brands, their models, and the models' variants --------------------------------------------------------------------

const manufacturers = createCarRecord<CarManufacturer[]>({
  name: 'CarManufacturers',
  empty: [],
  load: async () => distinct(await post('/sdk-api/v1/manufacturer'), readManufacturer),
});
export const useCarManufacturers = () => manufacturers.useRecord();

const models = createCarEntries<{ manufacturerId: number }, CarModel[]>({
  name: 'CarModels',
  empty: [],
  // A brand without models may have some by the next time.
  isNeeded: (entry) => !entry?.data.length,
  load: async (brand) => distinct(await post('/sdk-api/v1/manufacturer/car', brand), readModel),
});
export const useCarModels = models.useEntry;

const variants = createCarEntries<CarId, CarVariantRecord[]>({
  name: 'CarVariants',
  renews: true,
  empty: [],
  keyOf: ({ carId }) => String(carId),
  load: async (car) => distinct(await post('/sdk-api/v1/manufacturer/car/variant', car), readVariant),
});

/** The variants of a model, and the one that was named. */
export function useCarVariants(car: CarId) {
  const entry = variants.useEntry(isInCatalogue(car) ? car : null);
  return { ...entry, selectedVariant: entry.data.find(({ id }) => id === car.carVariantId) };
}

// --- What there is to see and to know of one car -----------------------------------------------------------------------

const richContent = createCarEntries<CarId, CarRichContentSet | undefined>({
  name: 'CarRichContent',
  empty: undefined,
  keyOf: carKey,
  pace: debounce(PAUSE_MS),
  load: async (car) => readRichContent(await post('/sdk-api/v1/manufacturer/car/rich-content', car)),
});
export function useCarRichContent(car: CarId) {
  const entry = richContent.useEntry(isInCatalogue(car) ? car : null);
  return { ...entry, data: useHeld(entry.data, entry.fetching, car.carId) };
}

const specs = createCarEntries<CarId, CarSpecGroup[]>({
  name: 'CarSpecs',
  empty: [],
  keyOf: carKey,
  pace: debounce(PAUSE_MS),
  load: async (car) => readSpecs(await post('/sdk-api/v1/manufacturer/car/spec', car)),
});
export const useCarSpecs = (car: CarId) => specs.useEntry(isInCatalogue(car) ? car : null);

// --- Search ------------------------------------------------------------------------------------------------------------

export type CarSearchFilters = {
  /** The ids of variants. */
  ids?: number[];
  carIds?: number[];
  gtePrice?: number;
  ltePrice?: number;
  transmissionType?: string;
  gteEngineDisplacement?: number;
  lteEngineDisplacement?: number;
  queryCompleteName?: string;
};

type Search = { type?: string; filters: CarSearchFilters };

const search = createCarEntries<Search, CarVariantRecord[]>({
  name: 'CarSearch',
  renews: true,
  empty: [],
  pace: debounce(PAUSE_MS),
  load: async ({ filters }) => {
    const page = { offset: 0, limit: 100 };
    const answer = await post('/sdk-api/v1/manufacturer/car/variant/search', { ...page, filters });
    return distinct(record(answer).records, readVariant);
  },
});
export const useCarSearch = (params: Search | null) => search.useEntry(params);

/**
 * The car of a page: the variant itself, or the one that stands for its model. While it is fetched, another variant may
 * still be in its place.
 */
export function useCar(id: CarId) {
  const [carId, carVariantId] = [number(id.carId), number(id.carVariantId)];
  const ids = carVariantId === undefined ? {} : { ids: [carVariantId] };
  const entry = useCarSearch(isInCatalogue({ carId }) ? { filters: { carIds: [carId as number], ...ids } } : null);
  const { data, fetching } = entry;
  const car = data.length === 1 ? data[0] : data.find(({ isDefault }) => isDefault);
  return { ...entry, car: useHeld(car, fetching, carId) };
}
