import { record } from '../../../platform/read';
import { readListed } from '../../common/entities/entityListing';
import type { EntityRecord } from '../../common/entities/record';
import { eachOnce, rowsOf } from '../../shell/answers';
import { createCityRecord, post } from '../../shell/domain';

type Params = { query: string; limit: number };

/** The first places of the last text that was searched for. */
const entitySearch = createCityRecord<EntityRecord[], Params>({
  name: 'EntitySearch',
  empty: [],
  keyOf: ({ query }) => query,
  load: async ({ place, query, limit }) => {
    const answer = await post('jNZ7edSuZcYLPpT7GomwyE5Wp', { ...place, query, offset: 0, limit });
    return eachOnce(rowsOf(record(answer).entities, readListed), ({ entityId }) => entityId);
  },
});

/** Searches with every change of the text; an empty one asks for nothing. */
export const useEntitySearch = (params: Params) => entitySearch.useRecord(params.query ? params : null);
