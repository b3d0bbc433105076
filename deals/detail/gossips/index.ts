import { ALL } from '../../common/deals/record';
import type { SORT_DATE, SORT_TRENDING } from '../../common/filters/query';
import { pageRows } from '../../shell/answers';
import { createCityPages, post } from '../../shell/domain';
import { type GossipRecord, readGossip } from './record';

export type GossipSort = typeof SORT_DATE | typeof SORT_TRENDING;

type Params = {
  entityId: number | string;
  /** One review alone, else all of the place. */
  gossipId: string;
  sortType: GossipSort;
  sortOrder: 'asc' | 'desc';
  limit?: number;
};

/** What customers write about places. Each order of a place's reviews is a list of its own. */
const gossips = createCityPages<Params, GossipRecord>({
  name: 'Gossips',
  limit: 10,
  keyOf: ({ entityId, gossipId, sortType, sortOrder }) => [entityId, gossipId, sortType, sortOrder].join('|'),
  idOf: ({ id }) => id,
  load: async ({ place, entityId, gossipId, sortType, sortOrder, limit, offset }) => {
    const body = { ...place, gossipId, entityId, sortOrder, sortType, limit, offset };
    const answer = await post('ogloaesnncsiugyididhipiuasdasd', body);
    return pageRows(answer, readGossip);
  },
});

type Options = Partial<Params>;

/** The reviews of a place; nothing is asked for without its id. */
export const useGossips = ({ entityId, gossipId = ALL, sortType = 'date', sortOrder = 'desc', ...params }: Options) =>
  gossips.usePages(entityId ? { ...params, entityId, gossipId, sortType, sortOrder } : null);

/** One review: as a list has brought it, else asked for by itself. */
export function useGossip({ gossipId, ...options }: Options & { gossipId: string }) {
  const lists = Object.values(gossips.domain.useSlice());
  const isWanted = ({ id }: GossipRecord) => String(id) === gossipId;
  const held = lists.flatMap(({ data }) => data).find(isWanted);
  const entityId = held ? undefined : options.entityId;
  const { fetching, error, reload } = useGossips({ ...options, gossipId, entityId, limit: 1 });
  return { fetching, error, reload, data: held };
}
