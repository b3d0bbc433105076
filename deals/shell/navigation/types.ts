import type { ComponentType } from 'react';
import { createGoTo, type ScreenProps } from '../../../platform/routeTable';
import type { RouteName } from './paths';
import type { RouteParamTypes } from './routeParams';

export type { Navigation, ScreenProps } from '../../../platform/routeTable';
export type Screen = ComponentType<ScreenProps>;
export type RouteTable = Record<string, { path: string; screen: Screen }>;

export const goTo = createGoTo<RouteName, RouteParamTypes>();
