/*
 * Asks the service which cars a budget pays for and turns its records into typed plans. The
 * exported hook takes the budget, the entry's load posts it, and readPlan checks each record on
 * the way back.
 */
import { number, record, text } from '../../../platform/read';
import { rowsOf } from '../../shell/answers';
import { createCarEntries, post } from '../domain';

/** A car that a budget pays for. */
export type SuggestedCarPlan = {
  carId: number;
  carVariantId: number;
  carName: string;
  carVariantName: string;
  completeName?: string;
  carVariantPrice?: number;
  manufacturerName?: string;
  manufacturerLogoUrl?: string;
  monthlyInstallment?: number;
  carImageUrl?: string;
};

/**
 * Only the two ids are required, and an id of 0 passes because the check is against undefined.
 * Missing names become empty texts, while the other fields stay undefined.
 */
function readPlan(value: unknown): SuggestedCarPlan | undefined {
  const row = record(value);
  const [carId, carVariantId] = [number(row.carId), number(row.carVariantId)];
  if (carId === undefined || carVariantId === undefined) return;
  return {
    carId,
    carVariantId,
    carName: text(row.carName) ?? '',
    carVariantName: text(row.carVariantName) ?? '',
    completeName: text(row.completeName),
    carVariantPrice: number(row.carVariantPrice),
    manufacturerName: text(row.manufacturerName),
    manufacturerLogoUrl: text(row.manufacturerLogoUrl),
    monthlyInstallment: number(row.monthlyInstallment),
    carImageUrl: text(row.carImageUrl),
  };
}

const suggestions = createCarEntries<object, SuggestedCarPlan[]>({
  name: 'RecommendationFilterSearch',
  empty: [],
  load: async (budget) => {
    // The budget is spread last, so its own fields win over the defaults: { limit: 20 } is sent
    // with offset 0 and limit 20. One request is made per load, with no further pages.
    const answer = await post('/sdk-api/v1/calculator/suggest/car/plan', { offset: 0, limit: 100, ...budget });
    return rowsOf(record(answer).records, readPlan);
  },
});

/** The cars for a budget with the answers it was worked out from; null asks for none. */
export const useRecommendationFilterSearch = suggestions.useEntry;
