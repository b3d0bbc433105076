import { list, record, text } from '../../../../platform/read';
import { createRecord, renderProp } from '../../../../platform/store';
import { rewardsRequest } from '../../../shell/rewardsRequest';
import type { Filters } from '../query';

/** The service wants the `row` of a chosen city back as it gave it. */
export type RewardsCity = { key: string; city: string; country?: string; image?: string; row: ChosenCity };
type ChosenCity = NonNullable<Filters['selectedCity']>;

/** Two countries may have cities of one name. */
export const cityKey = ({ city, country }: Pick<RewardsCity, 'city' | 'country'>) => [city, country].join('|');

function readCity(value: unknown): RewardsCity | undefined {
  const row = record(value);
  const city = text(row.city);
  if (!city) return;
  const country = text(row.country);
  return { key: cityKey({ city, country }), city, country, image: text(row.image), row: value as ChosenCity };
}

/** The cities in which points can be spent. */
const rewardsCities = createRecord<RewardsCity[]>({
  name: 'RewardsCities',
  empty: [],
  load: async () => {
    const body = { offset: 0, limit: 10 };
    const answer = await rewardsRequest<unknown>({ url: 'api/v1/locations/_all', method: 'POST', body });
    return list(record(answer).data, readCity);
  },
});

export const useRewardsCities = () => rewardsCities.useRecord();
/** @public */
export const RewardsCities = renderProp(useRewardsCities);
