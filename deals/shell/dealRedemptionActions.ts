/** Actions of the redemption of a deal that other features hear too. */
export const DealRedemptionActionTypes = {
  RESET: 'app/DealRedemption/RESET',
  VALIDATE_AND_VERIFY: 'app/DealRedemption/VALIDATE_AND_VERIFY',
  VERIFY: 'app/DealRedemption/VERIFY',
  /** The service has confirmed a redemption. */
  VERIFY_SUCCESS: 'app/DealRedemption/VERIFY_SUCCESS',
  /** Nothing was redeemed. */
  VERIFY_FAILURE: 'app/DealRedemption/VERIFY_FAILURE',
  /** A redemption was sent and may have counted: what depends on it has to be loaded anew. */
  VERIFY_UNCONFIRMED: 'app/DealRedemption/VERIFY_UNCONFIRMED',
} as const;
export const { VERIFY_SUCCESS, VERIFY_UNCONFIRMED } = DealRedemptionActionTypes;

/** The service's answer with what was redeemed. */
export type VerifiedDeal = {
  data?: unknown;
  dealId: number | string;
  entityId: number | string;
  amount?: number | string;
  location?: unknown;
} & Record<string, unknown>;
