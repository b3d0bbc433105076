import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { lazyScreen } from './lazyScreen';
import { paths, type RouteName } from './paths';
import type { ScreenProps } from './types';

export type RouteEntry = {
  path: string;
  screen: ComponentType<ScreenProps>;
  navigationOptions?: StackNavigationOptions;
};

const notBuilt = lazyScreen<ScreenProps>(() => import('./NotBuiltScreen'));
const noGestures = { gestureEnabled: false };

/** The screen of each route; a route that is not named here shows a plain placeholder. */
const screens: Partial<Record<RouteName, Omit<RouteEntry, 'path'>>> = {
  preference: { screen: lazyScreen(() => import('../preferences/AppPreferenceScreen')) },
  home: { screen: notBuilt, navigationOptions: noGestures },
  needAnalysis: { screen: notBuilt, navigationOptions: noGestures },
};

/** Route name to entry, in the order in which links are matched. */
export const routes = Object.fromEntries(
  Object.entries(paths).map(([name, path]) => [name, { screen: notBuilt, ...screens[name as RouteName], path }]),
) as Record<RouteName, RouteEntry>;
