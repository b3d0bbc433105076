import { type Fields, number, text } from '../../../platform/read';
import { isWanted } from '../../shell/answers';
import type { EntityRecord } from '../entities/record';
import type { DealRecord } from './record';

/** How a deal is redeemed. A start or a configuration may add settings of its own. */
export type RedemptionDetails = Fields & {
  /** "VOUCH": the partner's own pages redeem it. */
  partner?: string;
  /** The merchant's site, for a deal that is redeemed online. */
  onlineRedemptionURL?: string;
  /** The code of an online deal, where all customers have the same. */
  onlinePromoCode?: string;
  /** How it is redeemed at a branch to begin with: "qr" or "code". */
  type?: string;
  /** All the ways; a text separates them by commas. */
  offlineRedemptionTypes?: unknown;
  getBillAmount?: boolean;
  /** How often the customer may use it, below 0 always, and how often they have. */
  redeemableCount?: number;
  redeemedCount?: number;
};

const readers = {
  ...{ partner: text, onlineRedemptionURL: text, onlinePromoCode: text, type: text },
  ...{ getBillAmount: isWanted, redeemableCount: number, redeemedCount: number },
};

/** The settings with the known ones in their types; those that are not there stay away. */
export const readRedemption = (settings: Fields): RedemptionDetails => ({
  ...settings,
  ...Object.fromEntries(
    Object.entries(readers).flatMap(([key, read]) => (key in settings ? [[key, read(settings[key])]] : [])),
  ),
});

/** The settings of the place, then of the deal, then of its `metaData`: a later value wins, even an empty one. */
export const redemptionDetailsOf = (
  entity: Pick<EntityRecord, 'redemptionDetails'> | undefined,
  deal: Pick<DealRecord, 'redemptionDetails' | 'metaData'> | undefined,
): RedemptionDetails => readRedemption({ ...entity?.redemptionDetails, ...deal?.redemptionDetails, ...deal?.metaData });

type Deal = Pick<DealRecord, 'originalDealId' | 'title' | 'targetEntityId' | 'targetEntityName' | 'sourceEntityId'>;

/** Which of the three ways a deal is redeemed in, with what its screen is told. */
export function redemptionRoute(deal: Deal, redemptionDetails: RedemptionDetails) {
  const { originalDealId: dealId, title: dealTitle, targetEntityId: entityId, sourceEntityId } = deal;
  if (redemptionDetails.partner === 'VOUCH') {
    const params = { dealId, dealTitle, entityId, entityName: deal.targetEntityName };
    return { routeName: 'dealRedemptionVouch', params } as const;
  }
  if (redemptionDetails.onlineRedemptionURL) {
    const params = { dealId, entityId, sourceEntityId, redemptionDetails };
    return { routeName: 'dealRedemptionOnline', params } as const;
  }
  return { routeName: 'dealRedemption', params: { dealId, entityId, sourceEntityId, ...redemptionDetails } } as const;
}
