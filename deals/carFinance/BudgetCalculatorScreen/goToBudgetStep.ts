import { createGoTo } from '../../../platform/routeTable';

export const goToBudgetStep = createGoTo<'IncomeSelection' | 'CustomerDeposit' | 'Calculator', object>();
