import { askRewards } from '../common/products/services';

export type Redemption = { name: string; email: string; phone: string; cardId: number | string; productIds: number[] };

/** Asks to have products for the points of a card. */
export const redeemProducts = (redemption: Redemption) => askRewards('api/v1/products/redeem', redemption);
