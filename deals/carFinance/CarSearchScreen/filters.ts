import { number, record, text } from '../../../platform/read';
import type { CarSearchFilters } from '../catalogue';

type Range = { min: number; max: number };
/** What a customer has narrowed the search by. */
export type CarSearchParams = { price: Range; engineSize: Range; transmission: string };

/** The filters of a search. One that is missing, or 0, leaves every car in. */
export function getFilters(params: Partial<CarSearchParams> = {}): CarSearchFilters {
  const [price, engineSize] = [record(params.price), record(params.engineSize)];
  const filters: CarSearchFilters = {
    ltePrice: number(price.max),
    gtePrice: number(price.min),
    lteEngineDisplacement: number(engineSize.max),
    gteEngineDisplacement: number(engineSize.min),
    transmissionType: text(params.transmission),
  };
  return Object.fromEntries(Object.entries(filters).filter(([, value]) => value));
}
