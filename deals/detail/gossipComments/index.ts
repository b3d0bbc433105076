import { createPages } from '../../../platform/store';
import { pageRows } from '../../shell/answers';
import { locationParams } from '../../shell/defaultParams';
import { post } from '../../shell/domain';
import { RESET } from '../../shell/location';
import { type GossipCommentRecord, readComment } from '../gossips/record';

type Params = { gossipId: number; limit?: number };

/** What customers answer to reviews, the newest first. */
const gossipComments = createPages<Params, GossipCommentRecord>({
  name: 'GossipComments',
  limit: 3,
  endsOn: RESET,
  keyOf: ({ gossipId }) => String(gossipId),
  idOf: ({ id }) => id,
  load: async ({ gossipId, limit, offset }) => {
    const nowhere = locationParams(null, false);
    const body = { ...nowhere, limit, offset, sortType: 'date', sortOrder: 'desc', gossipId };
    const answer = await post('kovncsluuouebxovwgdliifdbbmkdpmzqheu', body);
    return pageRows(answer, readComment);
  },
});

/** The latest comments on a review as a conversation reads: the oldest first, with older ones above on demand. */
export function useGossipComments(params: Params) {
  const { data, ...state } = gossipComments.usePages(params);
  return { ...state, data: [...data].reverse() };
}
