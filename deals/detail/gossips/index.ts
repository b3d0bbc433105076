import { createPages, renderProp } from '../../../platform/store';
import { ALL } from '../../common/deals/record';
import type { SORT_DATE, SORT_TRENDING } from '../../common/filters/query';
import { pageRows } from '../../shell/answers';
import { getDefaultParams, locationParams } from '../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../shell/location';
import { request } from '../../shell/request';
import { type GossipRecord, readGossip } from './record';

export type GossipSort = typeof SORT_DATE | typeof SORT_TRENDING;

type Params = {
  entityId: number | string;
  currentLocation: CurrentLocation;
  /** One review alone, else all of the place. */
  gossipId: string;
  sortType: GossipSort;
  sortOrder: 'asc' | 'desc';
  limit?: number;
};

/** What customers write about places. Each order of a place's reviews is a list of its own. */
export const gossips = createPages<Params, GossipRecord>({
  name: 'Gossips',
  limit: 10,
  endsOn: RESET,
  keyOf: ({ entityId, gossipId, sortType, sortOrder }) => [entityId, gossipId, sortType, sortOrder].join('|'),
  idOf: ({ id }) => id,
  load: async ({ entityId, currentLocation, gossipId, sortType, sortOrder, limit, offset }) => {
    const answer = await request<unknown>({
      url: 'ogloaesnncsiugyididhipiuasdasd',
      method: 'POST',
      body: {
        ...getDefaultParams(),
        ...locationParams(currentLocation),
        gossipId,
        entityId,
        sortOrder,
        sortType,
        limit,
        offset,
      },
    });
    return pageRows(answer, readGossip);
  },
});

type Options = Partial<Params> & Pick<Params, 'currentLocation'>;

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

export const Gossips = renderProp(useGossips);
