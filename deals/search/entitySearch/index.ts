import { record } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { readListed } from '../../common/entities/entityListing';
import type { EntityRecord } from '../../common/entities/record';
import { eachOnce, rowsOf } from '../../shell/answers';
import { getDefaultParams, locationParams } from '../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../shell/location';
import { request } from '../../shell/request';

type Params = { query: string; limit: number; currentLocation: CurrentLocation };

/** The first places of the last text that was searched for. */
export const entitySearch = createRecord<EntityRecord[], Params>({
  name: 'EntitySearch',
  empty: [],
  endsOn: RESET,
  keyOf: ({ query }) => query,
  load: async ({ query, limit, currentLocation }) => {
    const answer = await request<unknown>({
      url: 'jNZ7edSuZcYLPpT7GomwyE5Wp',
      method: 'POST',
      body: { ...getDefaultParams(), ...locationParams(currentLocation), query, offset: 0, limit },
    });
    return eachOnce(rowsOf(record(answer).entities, readListed), ({ entityId }) => entityId);
  },
});

/** Searches with every change of the text; an empty one asks for nothing. */
export const useEntitySearch = (params: Params) => entitySearch.useRecord(params.query ? params : null);
