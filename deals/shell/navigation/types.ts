import { createGoTo, type ParamsOfTable } from '../../../platform/routeTable';
import type { dealsRoutes } from './dealsRoutes';
import type { instalmentRoutes } from './instalmentRoutes';
import type { locatorRoutes } from './locatorRoutes';
import type { rewardsRoutes } from './rewardsRoutes';

export type { Navigation, ScreenProps } from '../../../platform/routeTable';

type Way<Table> = ReturnType<typeof createGoTo<keyof Table & string, ParamsOfTable<Table>>>;
const go = createGoTo<string, object>();

export type DealsRouteName = keyof typeof dealsRoutes;

// One function for each table of routes, so that a route of another table, or a parameter that its screen doesn't take,
// doesn't compile.
export const goTo = go as Way<typeof dealsRoutes>;
export const goToInLocator = go as Way<typeof locatorRoutes>;
export const goToInRewards = go as Way<typeof rewardsRoutes>;
export const goToInInstalments = go as Way<typeof instalmentRoutes>;
