import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useOwnOutcome } from '../../../platform/store';
import { Button } from '../../kit/Button';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Subtitle } from '../../kit/Subtitle';
import { useIsKeyboardShown } from '../../kit/useIsKeyboardShown';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { Assistance } from '../Assistance';
import { useAuthentication } from '../authentication';
import { ErrorLine } from '../ErrorLine';
import { useFingerPrint } from '../fingerPrint';
import type { PinVerificationParams } from '../pinVerification';
import { useAuthLoggedIn } from '../useAuthLoggedIn';
import { EmailLoginForm, type EmailLoginValues } from './EmailLoginForm';

const messages = messagesOf('app.screens.EmailLoginScreen', {
  header: 'Sign In',
  screenSubtitle: 'Please provide your details.',
  errorCode_P: 'Please enter valid password.',
  errorCode_U: 'User does not exist. Please register.',
  errorCode_S: 'Please verify your pin.',
  errorCode_F: 'We could not sign you in by fingerprint. Please sign in as usual.',
  fingerPrintButtonLabel: 'Sign in with Fingerprint',
  footerButtonLabel: 'Register Now',
  footerTextLabel: 'Do you need assistance? ',
  footerTextButtonLabel: 'Contact Us ',
});

const subtitles: Record<string, (typeof messages)[keyof typeof messages]> = {
  P: messages.errorCode_P,
  U: messages.errorCode_U,
  S: messages.errorCode_S,
  F: messages.errorCode_F,
};

type Props = ScreenProps<{ userId: string }>;

function EmailLogin({ navigation, route }: Props) {
  const { auth, reset, submitting, error, isLoggedIn } = useAuthentication();
  const { fingerPrintEnabled, fingerPrintLogin } = useFingerPrint();
  const values = useRef<EmailLoginValues>({ userId: '', password: '' });
  useAuthLoggedIn(navigation);

  useEffect(() => {
    reset(); // the refusal of a sign-in from another screen
    return () => void reset();
  }, [reset]);

  const signIn = (keepLoggedIn?: boolean) => {
    const { userId, password } = values.current;
    send(() => auth({ id: userId.trim().toLowerCase(), password, keepLoggedIn }));
  };
  const send = useOwnOutcome(
    { submitting, error, success: isLoggedIn },
    {
      onFailure: (code) => {
        if (code === 'S') {
          const params: PinVerificationParams = { id: values.current.userId.trim(), onVerifySuccess: signIn };
          goTo(navigation, 'pinVerification', params);
        } else if (!navigation.isFocused()) goTo(navigation, 'emailLogin', route.params); // refused after the PIN
      },
    },
  );

  const refusal = subtitles[String(error)];
  return (
    <Screen
      testID="emailLoginScreen"
      navigation={navigation}
      overlay={submitting && <LoadingOverlay />}
      headerTitle={messages.header}
    >
      <Subtitle message={refusal ?? messages.screenSubtitle} isError={error !== false} />
      {/* Who closed the sensor's prompt knows why. */}
      {error !== false && !refusal && error !== 'FingerPrint error' && <ErrorLine error />}
      <EmailLoginForm
        userId={route.params?.userId}
        submitting={submitting}
        onSubmit={(submitted, keepLoggedIn) => {
          values.current = submitted;
          signIn(keepLoggedIn);
        }}
        onForgetPassword={() => goTo(navigation, 'forgetPassword')}
      />
      <Footer>
        {fingerPrintEnabled && (
          <Button type="tertiary" label={messages.fingerPrintButtonLabel} onPress={fingerPrintLogin} />
        )}
        <Button type="tertiary" label={messages.footerButtonLabel} onPress={() => goTo(navigation, 'register')} />
        <Assistance
          text={messages.footerTextLabel}
          link={messages.footerTextButtonLabel}
          onPress={() => goTo(navigation, 'contactUs')}
        />
      </Footer>
    </Screen>
  );
}

/** What else can be done here; it makes room for the keyboard. */
function Footer({ children }: { children: ReactNode }) {
  return !useIsKeyboardShown() && <View style={styles.footer}>{children}</View>;
}

/** A link may bring another id to a screen that is open: it then starts anew. */
export default function EmailLoginScreen(props: Props) {
  return <EmailLogin key={props.route.params?.userId} {...props} />;
}

const styles = StyleSheet.create({
  footer: { flexGrow: 1, justifyContent: 'flex-end', marginTop: metrics.space4x, marginHorizontal: metrics.space1x },
});
