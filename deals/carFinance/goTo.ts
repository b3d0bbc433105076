import { CommonActions } from '@react-navigation/native';
import { createGoTo, type Navigation, type ParamsOfTable } from '../../platform/routeTable';
import type { carFinanceRoutes } from './routes';

type Routes = typeof carFinanceRoutes;

export const goTo = createGoTo<keyof Routes, ParamsOfTable<Routes>>();

const aboutOneCar: string[] = ['FinancingEligibility', 'PaymentPlan', 'LeadGeneration'] satisfies (keyof Routes)[];

/**
 * Begins the questions about the car in front. Screens with questions about another car may lie below: they are closed,
 * and the car's page stays.
 */
export function startFinancing(navigation: Navigation): void {
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !aboutOneCar.includes(name));
    return CommonActions.reset({
      ...state,
      routes: [...routes, { name: 'FinancingEligibility' }],
      index: routes.length,
    });
  });
}
