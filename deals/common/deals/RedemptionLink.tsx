/*
 * Picks the one footer that belongs under a deal, or none. The order of the checks is the rule: a
 * known state of the counts comes first, then a sign-in that failed, then a button of the host,
 * and last the way to the login. The first three need no login link, so each returns before the
 * next is looked at. The button of the host keeps a little state of its own, for the dialog that
 * it opens.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Overlay } from '../../../platform/dialog/Overlay';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { GradientFooter } from '../../kit/GradientFooter';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { useFailedSignIn } from '../../shell/authentication';
import { exitToLogin, exitToRedemption } from '../../shell/exit';
import { getInitialProps, showLogin } from '../../shell/initialProps';
import { redeemable } from './redeemable';
import type { RedemptionDetails } from './redemption';

const messages = messagesOf('app.components.RedemptionLink', {
  header: 'Avail Now',
  login: 'Login Now to Avail',
  allRedeemed: 'You have redeemed this deal {count, number} {count, plural, one {time} other {times}}',
  signingIn: 'Signing in…',
  signInFailed: 'We could not sign you in. Try Again',
  redemptionButtonLabel: '{redemptionButtonLabel}',
  alert: 'Alert!',
  cancel: 'Cancel',
  ok: 'Ok',
});

type Props = { redemptionDetails: Pick<RedemptionDetails, 'redeemableCount' | 'redeemedCount'>; onPress: () => void };

/** The way to use a deal, or why it isn't there for this customer. */
export function RedemptionLink({ redemptionDetails, onPress }: Props) {
  const styles = useStyles();
  const { buttonLabel, alertMessage } = getInitialProps('redemptionButton') ?? {};
  // Called ahead of all the returns, as hooks must run in the same order whichever footer is
  // chosen.
  const signIn = useFailedSignIn();
  const state = redeemable(redemptionDetails);
  // A used deal gets plain text that can't be pressed. The number in it is the count of uses: 1
  // reads "1 time", 3 reads "3 times".
  if (state?.kind === 'used') {
    const values = { count: redemptionDetails.redeemedCount };
    return <FormattedMessage {...messages.allRedeemed} values={values} style={styles.banner} />;
  }
  // Any state other than `used` ends here, whether the uses are counted or not. The code below
  // therefore runs only without a state.
  if (state) return <GradientFooter label={messages.header} icon="arrow-right" onPress={onPress} />;
  if (signIn.hasFailed) {
    // Looked at only once a sign-in has failed, so a first attempt doesn't show this text. The
    // empty handler makes further presses do nothing while the attempt runs.
    if (signIn.fetching) return <GradientFooter label={messages.signingIn} onPress={() => {}} />;
    return <GradientFooter label={messages.signInFailed} icon="refresh-cw" onPress={signIn.retry} />;
  }
  // Both texts are needed, one for the button and one for the dialog behind it. If either is
  // missing or empty, the choice falls through to the login.
  if (buttonLabel && alertMessage) return <HostButton buttonLabel={buttonLabel} alertMessage={alertMessage} />;
  if (!showLogin()) return null;
  // The arrow function keeps the press event from being passed on as an argument of `exitToLogin`.
  return <GradientFooter label={messages.login} icon="arrow-right" onPress={() => exitToLogin()} />;
}

/**
 * A button of the host's. It tells in the host's words why the deal can't be used yet, and "Ok" leads back to the host.
 */
function HostButton({ buttonLabel, alertMessage }: { buttonLabel: string; alertMessage: string }) {
  const styles = useStyles();
  const [isTold, setIsTold] = useState(false);
  // Shared by the three ways to dismiss the dialog: a close request, a press on the backdrop and
  // "Cancel".
  const close = () => setIsTold(false);
  // The words of the host go in as a value and not as the message itself, so braces in them aren't
  // read as placeholders.
  const label = { ...messages.redemptionButtonLabel, values: { redemptionButtonLabel: buttonLabel } };
  return (
    <>
      <GradientFooter label={label} icon="arrow-right" onPress={() => setIsTold(true)} />
      {/* Not a system alert, which would stay on the screen when a link of the host's closes the SDK. */}
      <Overlay
        visible={isTold}
        onRequestClose={close}
        onBackdropPress={close}
        style={styles.alert}
        backdropStyle={styles.backdrop}
      >
        <FormattedMessage {...messages.alert} accessibilityRole="header" style={styles.heading} />
        <Text style={styles.reason}>{alertMessage}</Text>
        <View style={styles.buttons}>
          <Button flex label={messages.cancel} onPress={close} />
          <Button flex secondary label={messages.ok} onPress={() => exitToRedemption()} />
        </View>
      </Overlay>
    </>
  );
}

/**
 * The banner adds `bottomSpacing` to its lower padding only, where `paddingBottom` wins over
 * `padding`. The dialog is 320 wide as long as that is at most 90% of its parent: in one 340 wide
 * it shrinks to 306.
 */
const useStyles = themed((colors) => ({
  banner: {
    padding: Metrics.space2x,
    paddingBottom: Metrics.space2x + Metrics.bottomSpacing,
    fontSize: textSize.text,
    lineHeight: 22,
    fontWeight: '500',
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.accentColor,
  },
  backdrop: { backgroundColor: colors.overlayBlack },
  alert: {
    width: 320,
    maxWidth: '90%',
    gap: Metrics.space2x,
    padding: Metrics.space3x,
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.white,
    ...elevation(4),
  },
  heading: { fontSize: textSize.heading, fontWeight: '600', color: colors.textBlack },
  reason: { fontSize: textSize.text, lineHeight: 24, color: colors.textBlack },
  buttons: { flexDirection: 'row', gap: Metrics.space2x },
}));
