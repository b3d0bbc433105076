import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Form } from '../kit/Form';
import { PasswordInput } from './PasswordInput';
import { passwordMessages } from './passwordMessages';
import { SubmitButton } from './SubmitButton';

const messages = messagesOf('app.screens.ResetPasswordScreen', {
  currentPasswordLabel: 'Enter Current Password',
  confirmPasswordLabel: 'Confirm New Password',
  confirmPasswordHint: 'The two entries of the new password differ.',
});

type Values = { currentPassword: string; password: string; confirmPassword: string };
type Props = { submitting: boolean; onSubmit: (values: Values) => void };

export function ChangePasswordForm({ submitting, onSubmit }: Props) {
  const { control, formState, handleSubmit, setFocus } = useForm<Values>({
    mode: 'all',
    defaultValues: { currentPassword: '', password: '', confirmPassword: '' },
  });
  const submit = handleSubmit(onSubmit);
  return (
    <View>
      <Form>
        <PasswordInput
          control={control}
          name="currentPassword"
          label={messages.currentPasswordLabel}
          autoFocus
          autoComplete="current-password"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('password')}
        />
        <PasswordInput
          control={control}
          name="password"
          rules={{ deps: 'confirmPassword' }}
          label={passwordMessages.passwordLabel}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('confirmPassword')}
        />
        <PasswordInput
          control={control}
          name="confirmPassword"
          rules={{ validate: (value, { password }) => value === password }}
          hint={messages.confirmPasswordHint}
          label={messages.confirmPasswordLabel}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </Form>
      <SubmitButton label={passwordMessages.submitLabel} disabled={!formState.isValid || submitting} onPress={submit} />
    </View>
  );
}
