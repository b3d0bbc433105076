import { createGoTo } from '../../platform/routeTable';
import type { Applicant } from './applications/loanApplication';

/** The steps of all ways with what each is opened with. What the customer has answered is in the journey. */
type Steps = Record<
  | 'CarTypeSelection'
  | 'InsuranceSelection'
  | 'IncomeSelection'
  | 'ExistingAutoLoan'
  | 'ExistingLoans'
  | 'CreditCards'
  | 'CalculatorInputs'
  | 'CustomerDeposit'
  | 'Calculator'
  | 'LoanPeriod'
  | 'LoanFinancial'
  | 'ReviewPlan'
  | 'Success',
  object
> & {
  EligibilityTerms: { type: 'salaried' | 'business' };
  BranchSelection: { user: Applicant };
  Review: { user: Applicant; city: string; branchName: string };
};

export const goToStep = createGoTo<keyof Steps, Steps>();
