import { createGoTo } from '../../../platform/routeTable';
import type { RouteName } from './paths';
import type { RouteParamTypes } from './routeParams';

export type { Navigation, ScreenProps } from '../../../platform/routeTable';
export const goTo = createGoTo<RouteName, RouteParamTypes>();
