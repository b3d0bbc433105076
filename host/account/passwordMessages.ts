import { messagesOf } from '../../platform/messages';

/** What changing a password and choosing a new one have in common. */
export const passwordMessages = messagesOf('app.screens.ResetPasswordScreen', {
  screenSubtitle: 'Set your new password',
  successScreenSubtitle: 'Your new password has been successfully updated',
  // Without an answer it may be in force all the same.
  notUpdated: 'We could not confirm your new password.',
  maybeInForce: 'Your new password may be in force already: try to sign in with it.',
  notChanged: 'Your password was not changed.',
  notChangedExpired: 'Your password was not changed. Please sign in again.',
  passwordLabel: 'Enter New Password',
  submitLabel: 'Submit',
});
