import { useForm } from 'react-hook-form';
import { messagesOf } from '../../../platform/messages';
import { Form } from '../../kit/Form';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { Redirect } from '../../shell/navigation/Redirect';
import type { ScreenProps } from '../../shell/navigation/types';
import { ErrorLine } from '../ErrorLine';
import { PasswordInput } from '../PasswordInput';
import { passwordMessages } from '../passwordMessages';
import { SubmitButton } from '../SubmitButton';
import { usePasswordUpdate } from '../usePasswordUpdate';

const { header } = messagesOf('app.screens.ResetPasswordScreen', {
  header: 'Set New Password',
});

/** The last step of a forgotten password, after the PIN of `userId` was verified. */
export default function SetNewPasswordScreen({ navigation, route }: ScreenProps<{ userId: string }>) {
  const userId = route.params?.userId;
  const { error, submitting, send, submitSetNewPassword } = usePasswordUpdate(navigation, header);
  const { control, formState, handleSubmit } = useForm({ mode: 'all', defaultValues: { newPassword: '' } });

  // Opened by a link, the page doesn't know whose password to set.
  if (!userId) return <Redirect navigation={navigation} to="forgetPassword" />;

  const submit = handleSubmit(({ newPassword }) => send(() => submitSetNewPassword({ userId, newPassword })));
  return (
    <Screen
      testID="setNewPasswordScreen"
      navigation={navigation}
      overlay={submitting && <LoadingOverlay />}
      headerTitle={header}
      screenSubtitle={passwordMessages.screenSubtitle}
    >
      <ErrorLine error={error} />
      <Form>
        <PasswordInput
          control={control}
          name="newPassword"
          label={passwordMessages.passwordLabel}
          autoFocus
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </Form>
      <SubmitButton label={passwordMessages.submitLabel} disabled={!formState.isValid || submitting} onPress={submit} />
    </Screen>
  );
}
