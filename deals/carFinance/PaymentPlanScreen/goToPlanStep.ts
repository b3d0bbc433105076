import { createGoTo } from '../../../platform/routeTable';

export const goToPlanStep = createGoTo<'LoanPeriod' | 'LoanFinancial' | 'ReviewPlan', object>();
