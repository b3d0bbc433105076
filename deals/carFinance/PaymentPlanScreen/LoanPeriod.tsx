/*
 * Lets the customer choose for how many years the loan runs, within the periods that the terms
 * allow. The choice stays in this step until the customer goes on; then it is stored in the
 * journey as the tenure and LoanFinancial opens.
 */
import { useState } from 'react';
import { clamp } from '../../../platform/clamp';
import { messagesOf } from '../../../platform/messages';
import type { ScreenProps } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import { SliderInput, useAfterTyping } from '../inputs/SliderInput';
import { useLoanTerms } from '../loan/useLoanTerms';
import { PlanStep } from './PlanStep';

const messages = messagesOf('carFinance.screens.PaymentPlanScreen.LoanPeriod', {
  loanPeriodTitle: 'Loan period',
  loanPeriodHeading: 'Prepare Payment Plan',
  loanPeriodUnit: 'Year(s)',
  nextLabel: 'Next',
});

/** How many years the loan runs. */
export function LoanPeriod({ navigation }: ScreenProps) {
  const terms = useLoanTerms();
  const { journey, eligibility } = terms;
  const [chosen, setChosen] = useState<number>();
  const periods = terms.findPeriods();
  // The slider's latest value comes first, then the tenure of an earlier visit, then the least
  // tenure of the eligibility, and 2 when none of these is known.
  const wanted = chosen ?? journey.tenure ?? eligibility?.minTenure ?? 2;
  // A remembered tenure may lie outside the present periods: with 1 to 5 years allowed, a stored 7
  // becomes 5. Without periods this is undefined and no slider is drawn.
  const years = periods && clamp(wanted, periods.least, periods.most);
  const goOn = useAfterTyping(() => {
    // The clamped value is stored, not the wanted one, so the journey gets the years that the
    // slider shows.
    journey.setState({ tenure: years });
    goToStep(navigation, 'LoanFinancial');
  });
  return (
    <PlanStep
      testID="loanPeriod"
      navigation={navigation}
      terms={terms}
      title={messages.loanPeriodTitle}
      heading={messages.loanPeriodHeading}
      next={{ label: messages.nextLabel, onPress: goOn }}
    >
      {periods && (
        <SliderInput
          heading={messages.loanPeriodTitle}
          unit={messages.loanPeriodUnit}
          value={years}
          min={periods.least}
          max={periods.most}
          showInput
          showExtremes
          inputStyle={{ width: 50 }}
          onValuesChange={([value]) => setChosen(value)}
        />
      )}
    </PlanStep>
  );
}
