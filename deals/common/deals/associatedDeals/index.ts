import { createAction } from '@reduxjs/toolkit';
import type { DomainEntry } from '../../../../platform/store';
import { eachOnce, rowsOf } from '../../../shell/answers';
import { DEALS_OUTDATED, VERIFY_SUCCESS, type VerifiedDeal } from '../../../shell/dealRedemptionActions';
import { createCityEntries, post } from '../../../shell/domain';
import { ALL, type DealRecord, readDeal } from '../record';
import { withRedemption } from './redeemed';

type Params = {
  entityId: number | string;
  entityName: string;
  branchId: number | string;
  associationTypeId: number | string;
  dataType: string;
};

const keyOf = ({ entityId, branchId, associationTypeId, dataType }: Params) =>
  [entityId, branchId, associationTypeId, dataType].join('|');
const entityOf = (key: string) => key.split('|').at(-4);

export const AssociatedDealsApi = {
  async fetch({ entityId, entityName, branchId, associationTypeId, dataType, place }: Params & { place: object }) {
    const body = {
      ...place,
      card: 'All',
      atlId: associationTypeId,
      sourceEntity: 'sdk',
      associatedDeals: true,
      entity: entityName,
      targetEntity: entityId,
      targetBranchId: branchId,
      targetEntityId: entityId,
    };
    const noAuth = dataType !== 'authenticated';
    const answer = await post('ksbolruuahrndcjchshjhejgjhasdo787kjieo767kjsgeskoyfgwwhkl6', body, { noAuth });
    return eachOnce(rowsOf(answer, readDeal), ({ dealId }) => dealId);
  },
};

const redeemed = createAction<VerifiedDeal>(VERIFY_SUCCESS);

/** The card deals of places, by branch and card type, for the customer's own cards or for all cards. */
export const associatedDeals = createCityEntries<Params, DealRecord[]>({
  name: 'AssociatedDeals',
  renews: true,
  empty: [],
  endsOn: DEALS_OUTDATED,
  keyOf,
  load: AssociatedDealsApi.fetch,
  reducer: (builder) => {
    builder.addCase(redeemed, (state, { payload }) => {
      const update = ([key, entry]: [string, DomainEntry<DealRecord[]>]) =>
        entityOf(key) === String(payload.entityId)
          ? [key, { ...entry, data: withRedemption(entry.data, payload.dealId) }]
          : [key, entry];
      return Object.fromEntries(Object.entries(state as Record<string, DomainEntry<DealRecord[]>>).map(update));
    });
  },
});

export type AssociatedDealsOptions = {
  /** Without it nothing is asked for. */
  entityId?: number | string;
  entityName?: string;
  branchId?: number | string;
  associationTypeId?: number | string;
  dataType?: string;
  /** The deal in view, by either of its ids: it is given apart from the others. */
  detailId?: number | string;
  /** Keeps the deals that the customer may use a number of times. */
  myAssociatedOnly?: boolean;
};

/** The card deals of a place. `detailItem` is missing when the answer lacks it, or without a `detailId`. */
export function useAssociatedDeals({
  entityId,
  entityName = 'N/A',
  branchId = ALL,
  associationTypeId = ALL,
  dataType = 'authenticated',
  detailId,
  myAssociatedOnly = false,
}: AssociatedDealsOptions) {
  const { data: all, ...entry } = associatedDeals.useEntry(
    entityId ? { entityId, entityName, branchId, associationTypeId, dataType } : null,
  );
  const wanted = Number.parseInt(String(detailId ?? ''), 10);
  const isWanted = ({ originalDealId, dealId }: DealRecord) => originalDealId === wanted || dealId === wanted;
  const others = Number.isNaN(wanted) ? all : all.filter((deal) => !isWanted(deal));
  const data = myAssociatedOnly ? others.filter(({ redeemableCount = 0 }) => redeemableCount > 0) : others;
  // The `dealId` of one deal may be the `originalDealId` of another. The deal with the wanted `originalDealId` is then
  // meant.
  return {
    ...entry,
    data,
    detailItem: all.find(({ originalDealId }) => originalDealId === wanted) ?? all.find(isWanted),
  };
}
