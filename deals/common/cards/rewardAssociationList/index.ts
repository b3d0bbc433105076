/*
 * Keeps the cards that collect points in a shared record, and can also give the list without one
 * chosen card.
 */
import { createRecord, renderProp } from '../../../../platform/store';
import { rewardsRequest } from '../../../shell/rewardsRequest';
import { type LookupRecord, readLookups } from '../../filters/lookups';

export type RewardCardRecord = LookupRecord;

/** The cards that collect points. */
const rewardAssociationList = createRecord<RewardCardRecord[]>({
  name: 'RewardAssociationList',
  empty: [],
  load: async () => {
    // Asks for the first 50 cards; nothing here requests a further page.
    const body = { offset: 0, limit: 50 };
    const answer = await rewardsRequest<unknown>({ url: 'api/v1/cards/_all', method: 'POST', body });
    return readLookups(answer, 'cards');
  },
});

export function useRewardAssociationList({ associationId }: { associationId?: number | string } = {}) {
  const state = rewardAssociationList.useRecord();
  // The id may come as text, and '12' must become 12 for the strict comparison below. Without an
  // id this is `NaN`, which goes unused because the list is then empty.
  const given = Number.parseInt(String(associationId), 10);
  return {
    ...state,
    /** All cards but the given one; empty when no card is given. */
    otherAssociations: associationId === undefined ? [] : state.data.filter(({ id }) => id !== given),
  };
}
/** @public */
export const RewardAssociationList = renderProp(useRewardAssociationList);
