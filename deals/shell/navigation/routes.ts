import { dealsRoutes } from './dealsRoutes';
import { instalmentRoutes } from './instalmentRoutes';
import { locatorRoutes } from './locatorRoutes';
import { rewardsRoutes } from './rewardsRoutes';
import { setRouteTables } from './tables';

setRouteTables({
  deals: dealsRoutes,
  stores: dealsRoutes,
  locator: locatorRoutes,
  rewards: rewardsRoutes,
  instalment: instalmentRoutes,
});
