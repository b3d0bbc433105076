/*
 * Lets the customer set either the deposit or the monthly instalment, which are two views of the
 * same choice. Only the deposit is held as state; the plan is calculated from it on each render,
 * and both sliders show that plan. A moved instalment is turned back into a deposit first. The
 * journey learns of the result when the customer goes on, before ReviewPlan opens.
 */
import { useState } from 'react';
import { clamp } from '../../../platform/clamp';
import { messagesOf } from '../../../platform/messages';
import type { ScreenProps } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import { SliderInput, useAfterTyping } from '../inputs/SliderInput';
import { roundUp, toTwoDecimals } from '../loan/calculations';
import { useLoanTerms } from '../loan/useLoanTerms';
import { PlanStep } from './PlanStep';

const messages = messagesOf('carFinance.screens.PaymentPlanScreen.LoanFinancial', {
  loanPeriodHeading: 'Loan Terms',
  customerDepositHeading: 'Customer Deposit -\u2060\u00a0{percent, number}%',
  customerDepositUnit: 'PKR',
  customerDepositNote:
    'This amount will need to be paid up-front once your loan is approved. You can input the amount or select the down payment percentage that you want to pay.',
  customerDepositExtremes: '{value, number} %',
  monthlyInstalmentHeading: 'Monthly Installment',
  monthlyInstalmentUnit: 'PKR',
  nextLabel: 'Review',
});

/**
 * The ends of the deposit slider are labelled in percent, although its values are amounts.
 */
const percent = (value: number) => ({ ...messages.customerDepositExtremes, values: { value } });

/** How much is paid at once and how much a month; each follows the other. */
export function LoanFinancial({ navigation }: ScreenProps) {
  const terms = useLoanTerms();
  const { journey } = terms;
  // The plan follows from the deposit, which is the least possible until one is chosen. Whoever changes the instalment
  // chooses the deposit that leads to it.
  const [chosen, setChosen] = useState<number>();
  // The call without arguments serves only to find the least deposit. It stays undefined while
  // there is no plan, and so does the deposit.
  const customerDeposit = chosen ?? terms.planFor()?.minimumCustomerDeposit;
  // Calculated again with the deposit in use, so that the instalment and the limits of both
  // sliders belong to it.
  const plan = terms.planFor({ customerDeposit });
  // Both amounts are stored together, since ApplicationReview later reads the pair from the
  // journey to calculate the plan again.
  const goOn = useAfterTyping(() => {
    journey.setState({ customerDeposit, monthlyInstalment: plan?.monthlyInstalment });
    goToStep(navigation, 'ReviewPlan');
  });
  // The percentage in the deposit heading is the part of the price that isn't lent: a price of
  // 2,000,000 and a loan of 1,500,000 give 25. It follows from the plan, so it moves with either
  // slider.
  return (
    <PlanStep
      testID="loanFinancial"
      navigation={navigation}
      terms={terms}
      title={messages.loanPeriodHeading}
      keyboardInset={380}
      next={{ label: messages.nextLabel, onPress: goOn }}
    >
      {plan && (
        <>
          <SliderInput
            heading={{
              ...messages.customerDepositHeading,
              values: {
                percent: toTwoDecimals(
                  (((plan.carPrice ?? 0) - plan.loanAmountByDeposit) / (plan.carPrice ?? 1)) * 100,
                ),
              },
            }}
            unit={messages.customerDepositUnit}
            prefixUnit
            value={plan.customerDeposit}
            min={plan.minimumCustomerDeposit}
            max={plan.maximumCustomerDeposit}
            showInput
            showExtremes
            renderMin={percent(plan.minimumDownPaymentPercentage)}
            renderMax={percent(plan.maximumDownPaymentPercentage)}
            note={messages.customerDepositNote}
            onValuesChange={([value]) => setChosen(value)}
          />
          <SliderInput
            heading={messages.monthlyInstalmentHeading}
            unit={messages.monthlyInstalmentUnit}
            prefixUnit
            value={plan.monthlyInstalment}
            min={plan.minimumMonthlyInstalment}
            max={plan.maximumMonthlyInstalment}
            showInput
            showExtremes
            onValuesChange={([monthlyInstalment = 0]) => {
              // The reverse calculation: which deposit leads to the wanted instalment. The slider
              // then shows the instalment of the resulting plan, which may differ a little from
              // the one picked because the deposit is rounded.
              const wanted = roundUp(plan.getCustomerDeposit({ monthlyInstalment }));
              // Clamped after rounding, as rounding up can step over the greatest deposit. With
              // limits of 300,000 and 900,000, a result of 900,400 becomes 900,000.
              setChosen(clamp(wanted, plan.minimumCustomerDeposit, plan.maximumCustomerDeposit));
            }}
          />
        </>
      )}
    </PlanStep>
  );
}
