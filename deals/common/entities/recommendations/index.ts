import { useState } from 'react';
import { number, record, text } from '../../../../platform/read';
import { eachOnce, rowsOf } from '../../../shell/answers';
import { createCityEntries } from '../../../shell/domain';
import { createServiceRequest } from '../../../shell/request';
import { ANALYTICS_DOMAINS } from '../../../shell/serviceDomains';
import { getJourney } from '../../../shell/visits';

/** A place like those that the customer has looked at. */
type RecommendedEntity = { id: number | string; name: string; logo?: string; maxDiscount?: number };

function readRecommended(value: unknown): RecommendedEntity | undefined {
  const row = record(value);
  const id = number(row.id) ?? text(row.id);
  if (id === undefined) return;
  return { id, name: text(row.name) ?? '', logo: text(row.logo), maxDiscount: number(row.maxDiscount) };
}

const analyticsRequest = createServiceRequest('analyticsDomain', ANALYTICS_DOMAINS, () => ({
  shouldTransformBody: false,
}));

type Params = {
  screen: string;
  entityId: number | string;
  /** Ids separated by commas. */
  journey: string;
  limit?: number;
};

const recommendations = createCityEntries<Params, RecommendedEntity[]>({
  name: 'EntityRecommendation',
  key: 'entityRecommendations',
  empty: [],
  keyOf: ({ screen, entityId, journey }) => [screen, entityId, journey].join('|'),
  isNeeded: (entry) => !entry, // after a failure only a new journey is asked about
  load: async ({ place, screen, journey, limit = 10 }) => {
    const body = { ...place, journey, limit, offset: 0, screen };
    const answer = await analyticsRequest<unknown>({ url: 'api/v1/recommendations/_all', method: 'POST', body });
    return eachOnce(rowsOf(answer, readRecommended), ({ id }) => id);
  },
});

/** Places that go with the customer's journey, which is read once: when the component appears. */
export function useRecommendations(params: Omit<Params, 'journey'>) {
  const [journey] = useState(() => getJourney().join(','));
  return recommendations.useEntry({ ...params, journey });
}
