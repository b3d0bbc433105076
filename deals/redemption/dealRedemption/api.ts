import { RequestFailure } from '../../../platform/faults';
import { getNetworkState } from '../../../platform/network/state';
import { record } from '../../../platform/read';
import { AssociatedDealsApi } from '../../common/deals/associatedDeals';
import { isRefusal } from '../../shell/answers';
import { getDefaultParams, locationParams } from '../../shell/defaultParams';
import type { CurrentLocation } from '../../shell/location';
import { request } from '../../shell/request';

export type VerifyDetails = {
  /** What the branch's staff typed, or what their QR code says. */
  pin?: unknown;
  /** The bill as it was typed. */
  amount?: string | number;
  /** The deal's `originalDealId`, which names it in redemptions. */
  dealId?: number | string;
  /** The place where the deal is redeemed. */
  targetEntityId?: number | string;
  /** The place or brand that grants the deal. */
  sourceEntityId?: number | string;
  branchId?: number | string;
  associationTypeId?: number | string;
  entityName?: string;
  dealTitle?: string;
  /** The current city, with the device's position. */
  location?: Partial<CurrentLocation>;
};

/** Thrown when a redemption was sent and nothing tells whether it counted. */
export const UNCONFIRMED = Symbol('unconfirmed');

const bodyOf = ({ location, pin, amount, dealId, targetEntityId, sourceEntityId, branchId }: VerifyDetails) => {
  const { city, country, lat, long } = locationParams(location);
  const typed = Number.parseFloat(String(amount));
  return {
    ...getDefaultParams(),
    ...{ city, country, latitude: lat, longitude: long },
    ...{ pin, dealId, sourceEntityId, branchId, entityId: targetEntityId },
    amount: amount ? typed : '0',
  };
};

export const DealRedemptionApi = {
  /** Gives the answer to a redemption that counted; throws UNCONFIRMED, or the reason why nothing was redeemed. */
  async verifyRedemption(details: VerifyDetails): Promise<Record<string, unknown>> {
    const body = bodyOf(details);
    if ((await getNetworkState()).isConnected === false) throw new RequestFailure('offline');
    const answer = await request<unknown>({
      url: 'redemption-api/v1/deal/redeem',
      method: 'POST',
      shouldTransformBody: false,
      parseError: true,
      body,
    }).catch((failure) => {
      throw isRefusal(failure) ? failure : UNCONFIRMED;
    });
    const { data, msg } = record(answer);
    if (data) return answer as Record<string, unknown>;
    throw msg ? answer : UNCONFIRMED;
  },

  fetchDeals: ({ entityName = 'N/A', ...details }: VerifyDetails) => {
    const { targetEntityId: entityId = '', branchId = '_all', associationTypeId = '_all', location } = details;
    const query = { entityId, entityName, branchId, associationTypeId, dataType: 'authenticated' };
    return AssociatedDealsApi.fetch({ ...query, place: locationParams(location) });
  },
};
