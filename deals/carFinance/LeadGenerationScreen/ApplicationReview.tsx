/*
 * Shows the plan, loan period and branch for a last look and then sends the application. The plan
 * is calculated anew from the deposit and instalment kept in the shared journey, while applicant,
 * city and branch come with the route. Confirming builds one application object that takes one of
 * two ways: it is handed to the host on leaving, or it is submitted through useSendOnce, whose
 * onSent opens Success. After a failure the customer stays here, with the message above the
 * summary.
 */
import { messagesOf } from '../../../platform/messages';
import { useSendOnce } from '../../common/sending/useSendOnce';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { exitToHost } from '../../shell/exit';
import { useInitialProps } from '../../shell/initialProps';
import type { ScreenProps } from '../../shell/navigation/types';
import { type Applicant, createApplication } from '../applications/loanApplication';
import { useSubmit } from '../applications/submission';
import { useCarRichContent } from '../catalogue';
import { goTo } from '../goTo';
import { goToStep } from '../goToStep';
import { SummaryBox } from '../kit/SummaryBox';
import { useLoanTerms } from '../loan/useLoanTerms';
import { PlanStep } from '../PaymentPlanScreen/PlanStep';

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
  refused: 'Your application was not taken. You can try again.',
  track: 'Track Your Applications',
});

/**
 * Adds the number to a copy of the currency message, so the message itself does the formatting:
 * 1500000 reads "PKR 1,500,000" with the default text and English digit grouping.
 */
const rupees = (value: number) => ({ ...messages.currency, values: { value } });

/** The application as it will be sent. */
export function ApplicationReview({
  navigation,
  route,
}: ScreenProps<{ user: Applicant; city: string; branchName: string }>) {
  const styles = useStyles();
  // The route may carry no params at all. The empty applicant keeps the reading of contactNumber
  // below from throwing.
  const { user: applicant = {}, city, branchName } = route.params ?? {};
  const { user: host, leadGenerationMethod, navigationExitType } = useInitialProps();
  const terms = useLoanTerms();
  const { journey, selectedVariant: variant } = terms;
  const { carId, carVariantId, imageIndex = 0, customerDeposit, monthlyInstalment, tenure = 0 } = journey;
  // Gives nothing when the terms allow no plan. Then confirm returns at once, the summary is left
  // out and PlanStep shows the reason in its place.
  const plan = terms.planFor({ customerDeposit, monthlyInstalment });
  const { data: pictures } = useCarRichContent({ carId, carVariantId });

  const submit = useSubmit();
  const {
    isSending,
    isSent,
    failure,
    submit: sendOnce,
  } = useSendOnce({
    request: 'car loan',
    phone: applicant.contactNumber,
    header: messages.heading,
    refused: messages.refused,
    onRefused: terms.renew,
    onSent: () => goToStep(navigation, 'Success'),
  });
  // A refusal is a definite no, while after another failure the application may still have got
  // through, so the customer is pointed to tracking instead of only trying again. The comparison
  // is by object identity: a copy of messages.refused would count as another failure.
  const mayHaveArrived = failure && failure !== messages.refused;
  // Tracking is offered only to a customer with a host id, and not with EXIT, where the
  // application goes to the host instead of being submitted here.
  const canTrack = host?.id && leadGenerationMethod !== 'EXIT';

  const confirm = () => {
    if (!plan) return;
    // Each link of this chain may be missing, for instance while the pictures are still loading.
    // The application is then made without a colour rather than held back.
    const color = pictures?.HEAD?.[imageIndex]?.color?.name;
    const application = createApplication({ applicant, journey, plan, variant, color, city, branch: branchName });
    // With EXIT neither sendOnce nor Success comes into play, because the host receives the
    // finished application as the payload.
    if (leadGenerationMethod === 'EXIT')
      exitToHost({ type: 'LEAD_GENERATION', payload: application }, navigationExitType);
    else void sendOnce(() => submit(application));
  };
  // The step stays busy after isSent too, which covers the time between the arrival and the move
  // to Success.
  return (
    <PlanStep
      testID="applicationReview"
      navigation={navigation}
      terms={terms}
      title={messages.heading}
      isBusy={isSending || isSent}
      next={{ label: messages.nextLabel, icon: 'check', onPress: confirm }}
    >
      {plan && (
        <>
          {failure && <FormattedMessage {...failure} accessibilityRole="alert" style={styles.failure} />}
          {mayHaveArrived && canTrack && (
            <Touchable onPress={() => goTo(navigation, 'ApplicationTracking')} style={styles.link}>
              <FormattedMessage {...messages.track} style={styles.linkText} />
            </Touchable>
          )}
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
        </>
      )}
    </PlanStep>
  );
}

/**
 * The link is a single line of text, so its minimum height of 44 gives the finger enough to hit.
 */
const useStyles = themed((colors) => ({
  failure: { fontSize: textSize.body, lineHeight: 20, textAlign: 'center', color: colors.errorBackground },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: Metrics.space2x },
  linkText: { fontSize: textSize.body, textDecorationLine: 'underline', color: colors.textBlack },
}));
