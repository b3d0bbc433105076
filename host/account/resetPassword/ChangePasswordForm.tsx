/*
 * Takes the current password and a new one twice, and hands the values to its owner's onSubmit
 * when the rules hold. The next key leads from field to field, and the last field's go key and the
 * button run the same submit. The form sends nothing itself: the owner makes the request and
 * reports it back through submitting, which disables the button.
 */
import { useForm } from 'react-hook-form';
import { defineMessages } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/Button';
import { Form } from '../../kit/Form';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { FormInput } from '../../kit/FormInput';
import { metrics } from '../../kit/metrics';
import { passwordMessages } from './passwordMessages';

const messages = defineMessages({
  currentPasswordLabel: {
    id: 'app.screens.ResetPasswordScreen.currentPasswordLabel',
    defaultMessage: 'Enter Current Password',
  },
  confirmPasswordLabel: {
    id: 'app.screens.ResetPasswordScreen.confirmPasswordLabel',
    defaultMessage: 'Confirm New Password',
  },
  confirmPasswordHint: {
    id: 'app.screens.ResetPasswordScreen.confirmPasswordHint',
    defaultMessage: 'The two entries of the new password differ.',
  },
});

type Values = { currentPassword: string; password: string; confirmPassword: string };
type Props = { submitting: boolean; onSubmit: (values: Values) => void };

/**
 * Meant for the two fields of the new password; the current one goes without, so that an existing
 * password with a blank can still be entered.
 */
const noBlanks = /\s/g;

/**
 * The rule of confirmPassword reads password, so password names it in deps to have it checked
 * again. With abc in both and password then changed to abcd, confirmPassword fails although nobody
 * touched it.
 */
export function ChangePasswordForm({ submitting, onSubmit }: Props) {
  // Mode all checks on change and on blur, which keeps isValid current for the button while the
  // customer types.
  const { control, formState, handleSubmit, setFocus } = useForm<Values>({
    mode: 'all',
    defaultValues: { currentPassword: '', password: '', confirmPassword: '' },
  });
  // handleSubmit checks the rules first, so the go key, which bypasses the disabled button, can't
  // bring differing entries to onSubmit.
  const submit = handleSubmit(onSubmit);
  return (
    <View>
      <Form>
        <FormInput
          control={control}
          name="currentPassword"
          rules={{ required: true }}
          label={<FormattedMessage {...messages.currentPasswordLabel} isFragment />}
          secureTextEntry
          autoFocus
          autoComplete="current-password"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('password')}
        />
        <FormInput
          control={control}
          name="password"
          rules={{ required: true, deps: 'confirmPassword' }}
          label={<FormattedMessage {...passwordMessages.passwordLabel} isFragment />}
          secureTextEntry
          blackListCharactersRegex={noBlanks}
          autoComplete="new-password"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('confirmPassword')}
        />
        <FormInput
          control={control}
          name="confirmPassword"
          rules={{ required: true, validate: (value, { password }) => value === password }}
          hint={<FormattedMessage {...messages.confirmPasswordHint} isFragment />}
          label={<FormattedMessage {...messages.confirmPasswordLabel} isFragment />}
          secureTextEntry
          blackListCharactersRegex={noBlanks}
          autoComplete="new-password"
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </Form>
      <View style={styles.button}>
        <Button
          label={<FormattedMessage {...passwordMessages.submitLabel} isFragment />}
          disabled={!formState.isValid || submitting}
          onPress={submit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ button: { margin: metrics.space1x } });
