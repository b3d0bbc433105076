import { useEffect } from 'react';
import { useLatest } from '../../../platform/useLatest';
import type { ScreenProps } from '../../shell/navigation/types';
import { useUserFinancialState } from '../financialState';
import { goTo } from '../goTo';
import { goToStep } from '../goToStep';
import { Steps } from '../kit/Steps';
import { createQuestions } from '../questions';
import { budgetCreditCards } from '../questions/messages';
import { BudgetCalculatorStep } from './BudgetCalculatorStep';
import { CustomerDeposit } from './CustomerDeposit';

const steps = {
  ...createQuestions({
    goOn: (navigation) => goToStep(navigation, 'CustomerDeposit'),
    giveUp: (navigation) => goTo(navigation, 'CarSearch'),
    creditCards: budgetCreditCards,
    asksBeforeRefusal: true,
  }),
  CustomerDeposit,
  Calculator: BudgetCalculatorStep,
};

/** Finds the price of a car that the customer can pay. */
export function BudgetCalculatorFlow({ navigation }: ScreenProps) {
  const { beginBudget, carPrice } = useUserFinancialState();
  const hasCar = useLatest(carPrice !== undefined);
  useEffect(() => {
    beginBudget();
    // A customer who has chosen a car since and comes back begins anew: the figures here would be those of that car.
    return navigation.addListener('focus', () => {
      if (!hasCar.current) return;
      beginBudget();
      goTo(navigation, 'BudgetCalculator', { screen: 'IncomeSelection', pop: true });
    });
  }, [beginBudget, navigation]);
  return <Steps steps={steps} />;
}
