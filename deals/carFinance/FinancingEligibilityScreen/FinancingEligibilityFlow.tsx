/*
 * Joins the steps for loan type and insurance with the shared questions in one map for Steps.
 * InsuranceSelection goes on to IncomeSelection, which isn't listed by name and so has to come
 * from `createQuestions`.
 */
import { exitToHost } from '../../shell/exit';
import { goTo } from '../goTo';
import { Steps } from '../kit/Steps';
import { createQuestions } from '../questions';
import { creditCards, loans } from '../questions/messages';
import { InsuranceSelection } from './InsuranceSelection';
import { LoanTypeSelection } from './LoanTypeSelection';

const steps = {
  LoanTypeSelection,
  InsuranceSelection,
  ...createQuestions({
    goOn: (navigation) => goTo(navigation, 'PaymentPlan'),
    giveUp: () => exitToHost(),
    creditCards,
    loansDescription: loans.heading,
  }),
};

/** Finds out whether the customer can get a loan for the chosen car. */
export const FinancingEligibilityFlow = () => <Steps steps={steps} />;
