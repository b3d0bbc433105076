import { createGoTo, type ParamsOfTable } from '../../platform/routeTable';
import type { carFinanceRoutes } from './routes';

type Routes = typeof carFinanceRoutes;

export const goTo = createGoTo<keyof Routes, ParamsOfTable<Routes>>();
