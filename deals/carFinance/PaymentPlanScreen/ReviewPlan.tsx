import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { goTo } from '../goTo';
import { goToStep } from '../goToStep';
import { SummaryBox } from '../kit/SummaryBox';
import { roundUp, toTwoDecimals } from '../loan/calculations';
import { useLoanTerms } from '../loan/useLoanTerms';
import { PlanStep } from './PlanStep';

const messages = messagesOf('carFinance.screens.PaymentPlanScreen.ReviewPlan', {
  reviewPlanTitle: 'Review Plan',
  loanAmount: 'Total loan amount',
  tenure: 'Loan period',
  payment: 'Payment on approval',
  customerDeposit: 'Customer Initial Deposit',
  insurance: 'First year insurance',
  documentationCharges: 'Documentation charges',
  bankCharges: 'Processing Fees',
  monthlyPaymentFirstYear: 'Monthly installment for year 1',
  value: 'PKR {value, number}',
  valueWithPercent: 'PKR {value, number} ({percentage, number}%)',
  tenureValue: '{value, number} Year(s)',
  footer: '*This is a tentative plan. This is exclusive of withholding tax.',
  preparePlan: 'Prepare another plan',
  nextLabel: 'This looks good',
});

const rupees = (value = 0) => ({ ...messages.value, values: { value } });

/** The whole plan at a glance. */
export function ReviewPlan({ navigation }: ScreenProps) {
  const styles = useStyles();
  const terms = useLoanTerms();
  const { tenure = 0, customerDeposit, monthlyInstalment } = terms.journey;
  const plan = terms.planFor({ customerDeposit, monthlyInstalment });
  const { carPrice = 0, loanAmountByDeposit = 0, insuranceRate = 0 } = plan ?? {};
  const deposit = carPrice - loanAmountByDeposit;
  const percentage = toTwoDecimals((100 * deposit) / (carPrice || 1));
  return (
    <PlanStep
      testID="reviewPlan"
      navigation={navigation}
      terms={terms}
      title={messages.reviewPlanTitle}
      next={{ label: messages.nextLabel, onPress: () => goTo(navigation, 'LeadGeneration') }}
    >
      {plan && (
        <>
          <SummaryBox
            items={[
              { label: messages.loanAmount, value: rupees(loanAmountByDeposit) },
              { label: messages.tenure, value: { ...messages.tenureValue, values: { value: tenure } } },
              {
                label: messages.payment,
                value: rupees(plan.customerDeposit),
                subValues: [
                  {
                    label: messages.customerDeposit,
                    value: { ...messages.valueWithPercent, values: { value: deposit, percentage } },
                  },
                  { label: messages.insurance, value: rupees(roundUp(carPrice * insuranceRate * 0.01)) },
                  { label: messages.documentationCharges, value: rupees(plan.documentCharges) },
                  { label: messages.bankCharges, value: rupees(plan.bankCharges) },
                ],
              },
              { label: messages.monthlyPaymentFirstYear, value: rupees(plan.monthlyInstalment) },
            ]}
            footer={messages.footer}
          />
          <Touchable onPress={() => goToStep(navigation, 'LoanPeriod')} style={styles.link}>
            <FormattedMessage {...messages.preparePlan} style={styles.linkText} />
          </Touchable>
        </>
      )}
    </PlanStep>
  );
}

const useStyles = themed((colors) => ({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: Metrics.space2x },
  linkText: { fontSize: textSize.body, textDecorationLine: 'underline', color: colors.textBlack },
}));
