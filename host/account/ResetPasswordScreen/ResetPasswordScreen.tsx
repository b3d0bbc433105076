import { messagesOf } from '../../../platform/messages';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { ChangePasswordForm } from '../ChangePasswordForm';
import { ErrorLine } from '../ErrorLine';
import { passwordMessages } from '../passwordMessages';
import { usePasswordUpdate } from '../usePasswordUpdate';

const { header } = messagesOf('app.screens.ResetPasswordScreen', {
  header: 'Change Password',
});

export default function ResetPasswordScreen({ navigation }: ScreenProps) {
  const { error, submitting, send, submitChangePassword } = usePasswordUpdate(navigation, header);
  return (
    <Screen
      testID="resetPasswordScreen"
      navigation={navigation}
      overlay={submitting && <LoadingOverlay />}
      headerTitle={header}
      screenSubtitle={passwordMessages.screenSubtitle}
    >
      <ErrorLine error={error} />
      <ChangePasswordForm
        submitting={submitting}
        onSubmit={({ currentPassword, password }) =>
          send(() => submitChangePassword({ currentPassword, newPassword: password }))
        }
      />
    </Screen>
  );
}
