import { defineMessages } from 'react-intl';

/** What changing a password and choosing a new one have in common. */
export const passwordMessages = defineMessages({
  screenSubtitle: { id: 'app.screens.ResetPasswordScreen.screenSubtitle', defaultMessage: 'Set your new password' },
  successScreenSubtitle: {
    id: 'app.screens.ResetPasswordScreen.successScreenSubtitle',
    defaultMessage: 'Your new password has been successfully updated',
  },
  passwordLabel: { id: 'app.screens.ResetPasswordScreen.passwordLabel', defaultMessage: 'Enter New Password' },
  submitLabel: { id: 'app.screens.ResetPasswordScreen.submitLabel', defaultMessage: 'Submit' },
});
