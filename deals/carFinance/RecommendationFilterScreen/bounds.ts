import { list, number, record, text } from '../../../platform/read';
import { createCarRecord, post } from '../domain';

type Bounds = { min: number; max: number };
export type CarFilterBounds = { price: Bounds; engineSize: Bounds; transmissionTypes: string[] };

/** The bounds that count where the service names none. */
const usual = { price: { min: 500_000, max: 50_000_000 }, engineSize: { min: 600, max: 5000 } };

function within({ min, max }: Bounds, answer: unknown): Bounds {
  const given = record(answer);
  return { min: number(given.min) ?? min, max: number(given.max) ?? max };
}

export function readBounds(answer: unknown): CarFilterBounds {
  const { carPrice, engineDisplacement, transmissionTypes } = record(answer);
  return {
    price: within(usual.price, carPrice),
    engineSize: within(usual.engineSize, engineDisplacement),
    transmissionTypes: list(transmissionTypes, text),
  };
}

const bounds = createCarRecord<CarFilterBounds | null>({
  name: 'RecommendationFilterParams',
  empty: null,
  load: async () => readBounds(await post('/sdk-api/v1/manufacturer/car/variant/filters')),
});
export const useRecommendationFilterParams = () => bounds.useRecord();
