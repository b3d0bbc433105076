import { number, record, text } from '../../../platform/read';
import type { CarSearchFilters } from '../catalogue';

type Range = { min: number; max: number };
/** What a customer has narrowed the search by. */
export type CarSearchParams = { price: Range; engineSize: Range; transmission: string };

/** What isn't given, or 0, narrows nothing. */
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
