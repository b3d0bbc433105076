import { type Fields, number } from '../../../../platform/read';
import type { DealRecord } from '../record';

/** The settings with one more use, where the server has put the count of uses among them. */
function raised(settings: Fields): Fields {
  const count = number(settings.redeemedCount);
  return count === undefined ? settings : { ...settings, redeemedCount: count + 1 };
}

/** The list after one more use of a deal, named by the id that redemptions know. */
export function withRedemption(deals: DealRecord[], dealId: number | string): DealRecord[] {
  const at = deals.findIndex(({ originalDealId }) => originalDealId === Number(dealId));
  return deals.map((deal, index) =>
    index === at
      ? {
          ...deal,
          redeemedCount: (deal.redeemedCount ?? 0) + 1,
          redemptionDetails: raised(deal.redemptionDetails),
          metaData: raised(deal.metaData),
        }
      : deal,
  );
}
