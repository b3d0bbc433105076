/*
 * Shows the conditions for a car loan as a bulleted list and asks whether all of them hold. Which
 * list it is follows from the `type` that the step before passed in the route. Either answer opens
 * an alert, and its OK button leads to CarTypeSelection, so a no doesn't end the flow. The answer
 * is neither stored nor passed on.
 */
import { View } from 'react-native';
import { showAlert } from '../../../platform/dialog/alert';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import { MarkdownView } from '../kit/MarkdownView';
import { Step } from '../kit/Step';

const messages = messagesOf('carFinance.screens.EligibilityScreen', {
  eligibilityTermsHeading: 'We made these assumptions about you:',
  actionsPitch: 'Are all of these correct?',
  acceptLabel: 'Yes',
  rejectLabel: 'No',
});

/**
 * The keys are the values EmploymentType sends as `type`; a new kind needs an entry here and a
 * case in the lookup below.
 */
const eligibilityAssumptions = {
  salaried: [
    'You are 21 to 60 years old.',
    'Your monthly income is PKR 35,000 or more.',
    'You are a permanent employee at the company you work at.',
    'You have been employed at this company for at least 3 months.',
  ],
  business: [
    'You are 21 to 60 years old.',
    'Your monthly income is PKR 50,000 or more.',
    'Your source of income has been the same for at least 1 year.',
  ],
};

/**
 * Title first, then text: `answer` takes them apart by position.
 */
const answers = {
  yes: ['Congratulations!', 'You are eligible for the Car Loan.'],
  no: [
    "We're Sorry!",
    'We cannot offer you a loan right now. You can still browse the application and avail this product whenever you match the eligibility criteria.',
  ],
} as const;

export function EligibilityTerms({ navigation, route }: ScreenProps<{ type: keyof typeof eligibilityAssumptions }>) {
  const styles = useStyles();
  // Everything but 'business', also a route without params, gets the salaried list.
  const assumptions = eligibilityAssumptions[route.params?.type === 'business' ? 'business' : 'salaried'];
  // Called while rendering, once for each button, it returns the press handler; the alert opens
  // only on the press.
  const answer = (which: keyof typeof answers) => () => {
    const [title, text] = answers[which];
    showAlert(title, text, [{ text: 'OK', onPress: () => goToStep(navigation, 'CarTypeSelection') }]);
  };
  return (
    <Step testID="eligibilityTerms" navigation={navigation} title={messages.eligibilityTermsHeading}>
      <MarkdownView>{assumptions.map((line) => `- ${line}`).join('\n')}</MarkdownView>
      <FormattedMessage {...messages.actionsPitch} style={styles.pitch} />
      <View style={styles.answers}>
        <Button flex active icon="check" label={messages.acceptLabel} onPress={answer('yes')} />
        <Button flex icon="x" elevated={false} label={messages.rejectLabel} onPress={answer('no')} />
      </View>
    </Step>
  );
}

const useStyles = themed((colors) => ({
  pitch: { marginTop: Metrics.space4x, fontSize: textSize.heading, fontWeight: '600', color: colors.textBlack },
  answers: { flexDirection: 'row', gap: Metrics.space2x },
}));
