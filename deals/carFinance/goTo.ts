import { createGoTo, type Navigation, type ParamsOfTable } from '../../platform/routeTable';
import type { carFinanceRoutes } from './routes';

type Routes = typeof carFinanceRoutes;

export const goTo = createGoTo<keyof Routes, ParamsOfTable<Routes>>();

/** Begins the questions anew, also where those about another car still lie below. */
export const startFinancing = (navigation: Navigation): void =>
  goTo(navigation, 'FinancingEligibility', { screen: 'LoanTypeSelection', pop: true });
