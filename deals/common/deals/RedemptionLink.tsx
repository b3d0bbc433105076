import { showAlert } from '../../../platform/dialog/alert';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { GradientFooter } from '../../kit/GradientFooter';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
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
});

type Props = { redemptionDetails: Pick<RedemptionDetails, 'redeemableCount' | 'redeemedCount'>; onPress: () => void };

/** The way to use a deal, or why it isn't there for this customer. */
export function RedemptionLink({ redemptionDetails, onPress }: Props) {
  const styles = useStyles();
  const { buttonLabel, alertMessage } = getInitialProps('redemptionButton') ?? {};
  const signIn = useFailedSignIn();
  const state = redeemable(redemptionDetails);
  if (state?.kind === 'used') {
    const values = { count: redemptionDetails.redeemedCount };
    return <FormattedMessage {...messages.allRedeemed} values={values} style={styles.banner} />;
  }
  if (state) return <GradientFooter label={messages.header} icon="arrow-right" onPress={onPress} />;
  if (signIn.hasFailed) {
    if (signIn.fetching) return <GradientFooter label={messages.signingIn} onPress={() => {}} />;
    return <GradientFooter label={messages.signInFailed} icon="refresh-cw" onPress={signIn.retry} />;
  }
  if (buttonLabel && alertMessage) {
    const label = { ...messages.redemptionButtonLabel, values: { redemptionButtonLabel: buttonLabel } };
    return <GradientFooter label={label} icon="arrow-right" onPress={() => tell(alertMessage)} />;
  }
  if (!showLogin()) return null;
  return <GradientFooter label={messages.login} icon="arrow-right" onPress={() => exitToLogin()} />;
}

/** The host's own words; it then takes the customer to where they can do something about it. */
function tell(message: string): void {
  const cancel = { text: 'Cancel', style: 'destructive' as const };
  showAlert('Alert!', message, [cancel, { text: 'Ok', onPress: () => exitToRedemption() }], { cancelable: true });
}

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
}));
