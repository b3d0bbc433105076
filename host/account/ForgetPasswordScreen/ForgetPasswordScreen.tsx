import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isUnanswered } from '../../../platform/faults';
import { messagesOf } from '../../../platform/messages';
import { useOwnOutcome } from '../../../platform/store';
import { Form } from '../../kit/Form';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { Assistance } from '../Assistance';
import { ErrorLine } from '../ErrorLine';
import type { PinVerificationParams } from '../pinVerification';
import { SubmitButton } from '../SubmitButton';
import { UserIdInput } from '../UserIdInput';
import { useUserPassword } from '../userPassword';
import { useUserIdForm } from '../useUserIdForm';

const messages = messagesOf('app.screen.ForgetPasswordScreen', {
  header: 'Forgot Password',
  screenSubtitle:
    'Enter your Email Address or Mobile Number to reset your password. You will receive an email with instructions on how to reset your password.',
  successScreenSubtitle:
    'An e-mail with shot instructions to create a new password has been sent to your email address,',
  inputLabel: 'Email Address / Mobile Number',
  buttonLabel: 'Reset Password',
  footerButtonLabel: 'Do you need assistance? ',
  footerTextButtonLabel: 'Contact Us ',
  notSent: 'We could not send the email. Please check your email address or mobile number and try again.',
});

export default function ForgetPasswordScreen({ navigation }: ScreenProps) {
  const domain = useUserPassword();
  const [isSent, setIsSent] = useState(false);
  const [error, setError] = useState<unknown>(false);
  const notSent = useFormattedMessage(messages.notSent);
  const userId = useRef('');

  const send = useOwnOutcome(domain, {
    onSuccess: () => {
      const id = userId.current;
      const params: PinVerificationParams = {
        id,
        noAutoGenerate: true,
        onVerifySuccess: () => {
          goTo(navigation, 'forgetPassword'); // Back from the new password then skips the screen of the used PIN
          goTo(navigation, 'setNewPassword', { userId: id });
        },
      };
      setIsSent(true);
      goTo(navigation, 'pinVerification', params);
      domain.reset();
    },
    onFailure: (failure) => setError(isUnanswered(failure) || notSent),
  });
  const { isValid, submit, input } = useUserIdForm((entered) => {
    userId.current = entered.trim();
    setError(false);
    setIsSent(false);
    send(() => domain.submitForgetPassword({ id: userId.current }));
  });

  return (
    <Screen
      testID="forgetPasswordScreen"
      navigation={navigation}
      overlay={domain.submitting && <LoadingOverlay />}
      headerTitle={messages.header}
      screenSubtitle={isSent ? messages.successScreenSubtitle : messages.screenSubtitle}
    >
      <ErrorLine error={error} />
      <Form>
        <UserIdInput {...input} label={messages.inputLabel} returnKeyType="send" />
      </Form>
      <SubmitButton label={messages.buttonLabel} disabled={!isValid || domain.submitting} onPress={submit} />
      <View style={styles.foot}>
        <Assistance
          text={messages.footerButtonLabel}
          link={messages.footerTextButtonLabel}
          onPress={() => goTo(navigation, 'contactUs')}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  foot: { flexGrow: 1, justifyContent: 'flex-end' },
});
