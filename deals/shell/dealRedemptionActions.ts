import { createAction } from '@reduxjs/toolkit';

/** Actions of the redemption of a deal that other features hear too. */
export const DealRedemptionActionTypes = {
  VALIDATE_AND_VERIFY: 'app/DealRedemption/VALIDATE_AND_VERIFY',
  VERIFY: 'app/DealRedemption/VERIFY',
  /** The service has confirmed a redemption. */
  VERIFY_SUCCESS: 'app/DealRedemption/VERIFY_SUCCESS',
  /** Nothing was redeemed. */
  VERIFY_FAILURE: 'app/DealRedemption/VERIFY_FAILURE',
} as const;
export const { VERIFY_SUCCESS } = DealRedemptionActionTypes;

/** Tells that the deals which the customer may redeem may have changed, and have to be loaded anew. */
export const DEALS_OUTDATED = 'app/DealRedemption/DEALS_OUTDATED';
export const dealsOutdated = createAction(DEALS_OUTDATED);

/** The service's answer with what was redeemed. */
export type VerifiedDeal = {
  data?: unknown;
  dealId: number | string;
  entityId: number | string;
  amount?: number | string;
  location?: unknown;
} & Record<string, unknown>;
