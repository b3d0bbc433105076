import { createGoTo } from '../../../platform/routeTable';

type Question = 'IncomeSelection' | 'ExistingAutoLoan' | 'ExistingLoans' | 'CreditCards' | 'CalculatorInputs';

/** Both ways to a loan ask these questions. */
export const goToQuestion = createGoTo<Question, object>();
