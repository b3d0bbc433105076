import { useEffect } from 'react';
import { goTo } from '../goTo';
import { useUserFinancialState } from '../journey';
import { createQuestions } from '../questions';
import { budgetCreditCards } from '../questions/messages';
import { Steps } from '../Steps';
import { BudgetCalculatorStep } from './BudgetCalculatorStep';
import { CustomerDeposit } from './CustomerDeposit';
import { goToBudgetStep } from './goToBudgetStep';

const steps = {
  ...createQuestions({
    goOn: (navigation) => goToBudgetStep(navigation, 'CustomerDeposit'),
    giveUp: (navigation) => goTo(navigation, 'CarSearch'),
    creditCards: budgetCreditCards,
    asksBeforeRefusal: true,
  }),
  CustomerDeposit,
  Calculator: BudgetCalculatorStep,
};

/** Finds the price of a car that the customer can pay. */
export function BudgetCalculatorFlow() {
  const { beginBudget } = useUserFinancialState();
  useEffect(() => {
    beginBudget();
  }, [beginBudget]);
  return <Steps steps={steps} />;
}
