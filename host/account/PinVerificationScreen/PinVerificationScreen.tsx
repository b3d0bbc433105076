import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isUnanswered } from '../../../platform/faults';
import { messagesOf } from '../../../platform/messages';
import { useOwnOutcome } from '../../../platform/store';
import { Button } from '../../kit/Button';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Redirect } from '../../shell/navigation/Redirect';
import type { ScreenProps } from '../../shell/navigation/types';
import { useAuthentication } from '../authentication';
import { ErrorLine } from '../ErrorLine';
import { type PinVerificationParams, usePinVerification } from '../pinVerification';
import { PinCodeInput } from './PinCodeInput';
import { ResendCountdown } from './ResendCountdown';

const messages = messagesOf('app.screens.PinVerificationScreen', {
  header: 'Security Pin',
  screenSubtitle:
    'We have sent you an email/SMS containing a code. Please enter it below to verify your email/mobile number',
  resend: 'Resend',
  submit: 'Submit',
});

const RESEND_AFTER_SECONDS = 120;

type Props = ScreenProps<PinVerificationParams>;

function PinVerification({ navigation, route }: Props) {
  const { id = '', facebook, google, noAutoGenerate, onVerifySuccess } = route.params ?? {};
  const account = { id, facebook, google };
  const { submitting, error, generateSuccess, verifySuccess, generate, verify, reset } = usePinVerification();
  const { submitting: signingIn } = useAuthentication(); // a sign-in mostly follows the right PIN
  const [pin, setPin] = useState('');
  const [isSent, setIsSent] = useState(true);
  const [waiting, setWaiting] = useState(true);

  const ask = useOwnOutcome(
    { submitting, error, success: generateSuccess },
    {
      onFailure: () => {
        setIsSent(false);
        setWaiting(false);
      },
    },
  );
  const send = useOwnOutcome(
    { submitting, error, success: verifySuccess },
    {
      onSuccess: () => {
        onVerifySuccess?.();
        reset();
      },
      // The PIN may be used up: then a new one is the only way on.
      onFailure: (failure) => isUnanswered(failure) && setWaiting(false),
    },
  );
  // Below the outcomes, whose effects would take the state before the request for its answer.
  // biome-ignore lint/correctness/useExhaustiveDependencies: on first display only
  useEffect(() => {
    reset(); // an earlier screen's answer must not count as this PIN's
    if (!noAutoGenerate) ask(() => generate(account));
  }, []);

  const submit = () => {
    if (!pin || submitting) return;
    send(() => verify({ ...account, pin }));
    setPin('');
  };
  const resend = () => {
    ask(() => generate(account));
    setPin('');
    setIsSent(true);
    setWaiting(true);
  };

  return (
    <Screen
      testID="pinVerificationScreen"
      navigation={navigation}
      overlay={(submitting || signingIn) && <LoadingOverlay />}
      headerTitle={messages.header}
      screenSubtitle={isSent && messages.screenSubtitle}
    >
      <ErrorLine error={error} />
      <PinCodeInput onCodeInput={setPin} onSubmit={submit} />
      {waiting && <ResendCountdown seconds={RESEND_AFTER_SECONDS} onComplete={() => setWaiting(false)} />}
      <View style={styles.buttons}>
        <Button flex type="tertiary" disabled={waiting || submitting} label={messages.resend} onPress={resend} />
        <Button flex disabled={!pin || submitting} label={messages.submit} onPress={submit} />
      </View>
    </Screen>
  );
}

/**
 * Proves that the customer owns an e-mail address or mobile number, then does what its caller asked for. Another caller
 * may lead back to a screen that is open: it then starts anew.
 */
export default function PinVerificationScreen(props: Props) {
  const { params } = props.route;
  const [call, setCall] = useState({ params, count: 0 });
  if (call.params !== params) setCall({ params, count: call.count + 1 });
  // A link or a reload: nobody knows whose PIN it would be.
  if (!params?.id) return <Redirect navigation={props.navigation} to="emailLogin" />;
  return <PinVerification key={call.count} {...props} />;
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', marginTop: metrics.space2x, marginHorizontal: metrics.space1x },
});
