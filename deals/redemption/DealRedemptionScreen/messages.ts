/*
 * Keeps the texts that several views of the redemption screen share in one table, from which they
 * pick by key.
 */
import { messagesOf } from '../../../platform/messages';

/**
 * Names in braces must match the `values` given when drawing: `RefusalMessage` fills `{msg}` with
 * the server's own words and falls back to `staticError` when there are none.
 */
export const messages = messagesOf('app.screens.DealRedemptionScreen', {
  header: "Let's Avail Deal",
  instructions: "Hand over your phone to {targetEntityName}'s representative for coupon validation",
  couponCode: 'Code: {code}',
  serverError: 'Error: {msg}',
  staticError: 'Something went wrong please try again',
  amount: 'Enter bill amount',
  manualLabel: 'Enter Code Manually',
  qrScanLabel: 'Scan QR Code',
  qrInstruction: "Snap the photo of QR code placed on vendor's billing counter",
  noCamera: 'The camera can’t be used. Please allow it in the settings of your device.',
  verifyLabel: 'Verify Now',
  noBranch: 'No branch in {city} takes this offer at the moment.',
  back: 'Go Back',
  unconfirmed: 'We could not confirm your redemption. Please check Your Redemptions before trying again.',
  redemptions: 'Your Redemptions',
  late: 'Your Last Redemption',
});
