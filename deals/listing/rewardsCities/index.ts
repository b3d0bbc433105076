/*
 * Loads cities by a POST request into a record that starts as an empty list. The hook and the
 * render-prop component both read that same record.
 */
import { list, record, text } from '../../../platform/read';
import { createRecord, renderProp } from '../../../platform/store';
import { rewardsRequest } from '../rewardsRequest';

export type RewardsCity = { city: string; country?: string; image?: string };

/**
 * Only the city's name is required: a row without one gives undefined, while country and image may
 * be missing.
 */
function readCity(value: unknown): RewardsCity | undefined {
  const row = record(value);
  const city = text(row.city);
  return city ? { city, country: text(row.country), image: text(row.image) } : undefined;
}

/** The cities in which points can be spent. */
const rewardsCities = createRecord<RewardsCity[]>({
  name: 'RewardsCities',
  empty: [],
  // Asks for the first ten cities only; no later page is requested.
  load: async () => {
    const body = { offset: 0, limit: 10 };
    const answer = await rewardsRequest<unknown>({ url: 'api/v1/locations/_all', method: 'POST', body });
    return list(record(answer).data, readCity);
  },
});

export const useRewardsCities = () => rewardsCities.useRecord();
export const RewardsCities = renderProp(useRewardsCities);
