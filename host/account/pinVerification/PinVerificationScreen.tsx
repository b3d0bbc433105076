/*
 * Shows the code entry and drives the PIN domain from it. On opening it asks for a code unless the
 * caller's request already did; submitting sends the code with the account from the route, and
 * success runs the caller's onVerifySuccess before the domain is reset. Sending again is held back
 * by a countdown that starts at opening and restarts with each resend.
 */
import { useEffect, useState } from 'react';
import { defineMessages } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { useOwnOutcome } from '../../shell/submission';
import { useAuthentication } from '../authentication';
import { ErrorLine } from '../ErrorLine';
import { type PinVerificationParams, usePinVerification } from '.';
import { PinCodeInput } from './PinCodeInput';
import { ResendCountdown } from './ResendCountdown';

const messages = defineMessages({
  header: { id: 'app.screens.PinVerificationScreen.header', defaultMessage: 'Security Pin' },
  screenSubtitle: {
    id: 'app.screens.PinVerificationScreen.screenSubtitle',
    defaultMessage:
      'We have sent you an email/SMS containing a code. Please enter it below to verify your email/mobile number',
  },
  resend: { id: 'app.screens.PinVerificationScreen.resend', defaultMessage: 'Resend' },
  submit: { id: 'app.screens.PinVerificationScreen.submit', defaultMessage: 'Submit' },
});

const RESEND_AFTER_SECONDS = 120;

/** Proves that the customer owns an e-mail address or mobile number, then does what its caller asked for. */
export default function PinVerificationScreen({ navigation, route }: ScreenProps<PinVerificationParams>) {
  const { id = '', facebook, google, noAutoGenerate, onVerifySuccess } = route.params ?? {};
  const account = { id, facebook, google };
  const { submitting, error, verifySuccess, generate, verify, reset } = usePinVerification();
  const { submitting: signingIn } = useAuthentication(); // what mostly follows
  const [pin, setPin] = useState('');
  // Starts true even with noAutoGenerate, because the caller's own request has then made the
  // server send a code.
  const [waiting, setWaiting] = useState(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: on first display only
  useEffect(() => {
    // An error left in the shared slice by an earlier visit is cleared first; a reset after
    // generate would hit the request just begun.
    if (error) reset();
    if (id && !noAutoGenerate) generate(account);
  }, []);

  const send = useOwnOutcome(
    { submitting, error, success: verifySuccess },
    {
      onSuccess: () => {
        onVerifySuccess?.();
        reset();
      },
    },
  );
  const submit = () => {
    // PinCodeInput can call submit without going through the button, whose disabled state would
    // not stop it; hence the same two conditions here.
    if (!pin || submitting) return;
    // The callback closes over this render's pin, so emptying the state on the next line doesn't
    // change what is sent.
    send(() => verify({ ...account, pin }));
    setPin('');
  };
  const resend = () => {
    generate(account);
    setPin('');
    // Mounts a new ResendCountdown, since the finished one was taken out when waiting went false;
    // Resend stays disabled until another 120 seconds have run.
    setWaiting(true);
  };

  return (
    <Screen
      testID="pinVerificationScreen"
      navigation={navigation}
      headerTitle={<FormattedMessage {...messages.header} isFragment />}
      screenSubtitle={<FormattedMessage {...messages.screenSubtitle} isFragment />}
    >
      <ErrorLine error={error} />
      <PinCodeInput onCodeInput={setPin} onSubmit={submit} />
      {waiting && <ResendCountdown seconds={RESEND_AFTER_SECONDS} onComplete={() => setWaiting(false)} />}
      <View style={styles.buttons}>
        <Button
          flex
          type="tertiary"
          disabled={waiting || submitting}
          label={<FormattedMessage {...messages.resend} isFragment />}
          onPress={resend}
        />
        <Button
          flex
          type="secondary"
          disabled={!pin || submitting}
          label={<FormattedMessage {...messages.submit} isFragment />}
          onPress={submit}
        />
      </View>
      {(submitting || signingIn) && <LoadingOverlay />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', marginTop: metrics.space2x, marginHorizontal: metrics.space1x },
});
