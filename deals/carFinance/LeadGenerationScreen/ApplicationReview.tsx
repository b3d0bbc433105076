import { showAlert } from '../../../platform/alert';
import { RequestFailure } from '../../../platform/faults';
import { messagesOf } from '../../../platform/messages';
import { useOwnOutcome } from '../../../platform/store';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { exitToHost } from '../../shell/exit';
import { useInitialProps } from '../../shell/initialProps';
import type { ScreenProps } from '../../shell/navigation/types';
import { applicationSubmit } from '../applications/submission';
import { useCarRichContent, useCarVariants } from '../catalogue';
import { goTo } from '../goTo';
import { useLoanTerms } from '../loan/useLoanTerms';
import { PlanStep } from '../PaymentPlanScreen/PlanStep';
import { SummaryBox } from '../SummaryBox';
import { goToStep } from './goToStep';
import { type Applicant, createApplication } from './loanApplication';

const messages = messagesOf('carFinance.screens.LeadGenerationScreen.dovrin.Review', {
  heading: 'Review Request',
  nextLabel: 'Confirm',
  amountLabel: 'Total loan amount',
  tenureLabel: 'Loan period',
  monthlyPaymentLabel: 'Monthly payment starting from',
  downPaymentLabel: 'Payment on approval',
  branchLabel: 'Selected branch',
  disclaimer: '* This is a tentative plan exclusive of withholding tax.',
  currency: 'PKR {value, number}',
  tenureValue: '{value, number} {value, plural, one {Year} other {Years}}',
  refused: 'The bank did not take your application. You can try again.',
  unknown: 'There was no answer, so we don’t know whether your application arrived.',
  track: 'Track Your Applications',
  askAgain: 'Your last application may have arrived. Send this one all the same?',
  yes: 'Yes',
  no: 'No',
});

const rupees = (value: number) => ({ ...messages.currency, values: { value } });

/** The application as it will be sent. */
export function ApplicationReview({
  navigation,
  route,
}: ScreenProps<{ user: Applicant; city: string; branchName: string }>) {
  const styles = useStyles();
  const { user: applicant = {}, city, branchName } = route.params ?? {};
  const { user: host, leadGenerationMethod, navigationExitType } = useInitialProps();
  const terms = useLoanTerms();
  const { journey } = terms;
  const { carId, carVariantId, imageIndex = 0, customerDeposit, monthlyInstalment, tenure = 0 } = journey;
  const plan = terms.planFor({ customerDeposit, monthlyInstalment });
  const { selectedVariant: variant } = useCarVariants({ carId, carVariantId });
  const { data: pictures } = useCarRichContent({ carId, carVariantId });

  const submission = applicationSubmit.useSubmission();
  const { submitting, success, error } = submission;
  const send = useOwnOutcome(submission, { onSuccess: () => goToStep(navigation, 'Success') });
  const isRefused = error instanceof RequestFailure && error.kind === 'refused';
  const isUnknown = Boolean(error) && !isRefused;
  const canTrack = host?.id && leadGenerationMethod !== 'EXIT';

  const askAgain = useFormattedMessage(messages.askAgain);
  const yes = useFormattedMessage(messages.yes);
  const no = useFormattedMessage(messages.no);
  const submit = () => {
    if (!plan) return;
    const color = pictures?.HEAD?.[imageIndex]?.color?.name;
    const application = createApplication({ applicant, journey, plan, variant, color, city, branch: branchName });
    if (leadGenerationMethod === 'EXIT')
      exitToHost({ type: 'LEAD_GENERATION', payload: application }, navigationExitType);
    else send(() => submission.submit(application));
  };
  const confirm = () =>
    isUnknown ? showAlert('', askAgain, [{ text: no }, { text: yes, onPress: submit }]) : submit();
  return (
    <PlanStep
      testID="applicationReview"
      navigation={navigation}
      terms={terms}
      title={messages.heading}
      isBusy={submitting || Boolean(success)}
      next={(variant || !carVariantId) && { label: messages.nextLabel, icon: 'check', onPress: confirm }}
    >
      {plan && (
        <>
          <SummaryBox
            items={[
              { label: messages.amountLabel, value: rupees(plan.loanAmountByDeposit) },
              { label: messages.tenureLabel, value: { ...messages.tenureValue, values: { value: tenure } } },
              { label: messages.monthlyPaymentLabel, value: rupees(plan.monthlyInstalment) },
              { label: messages.downPaymentLabel, value: rupees(plan.customerDeposit) },
              { label: messages.branchLabel, value: branchName ?? '' },
            ]}
            footer={messages.disclaimer}
          />
          {error && !submitting ? (
            <FormattedMessage
              {...(isRefused ? messages.refused : messages.unknown)}
              accessibilityRole="alert"
              style={styles.failure}
            />
          ) : null}
          {isUnknown && canTrack && (
            <Touchable onPress={() => goTo(navigation, 'ApplicationTracking')} style={styles.link}>
              <FormattedMessage {...messages.track} style={styles.linkText} />
            </Touchable>
          )}
        </>
      )}
    </PlanStep>
  );
}

const useStyles = themed((colors) => ({
  failure: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.errorBackground },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: Metrics.space2x },
  linkText: { fontSize: 14, textDecorationLine: 'underline', color: colors.textBlack },
}));
