import type { StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { RouteParams } from './deepLinks';

export type Navigation = StackNavigationProp<Record<string, RouteParams | undefined>>;

/** What every route's screen receives. The current city comes from `useLocation`. */
export type ScreenProps<Params extends object = RouteParams> = {
  navigation: Navigation;
  route: { name: string; params?: Partial<Params> };
};

export type Screen = ComponentType<ScreenProps>;
export type RouteTable = Record<string, { path: string; screen: Screen }>;

/** Goes to a route: back to it when it is already in the stack, with its new parameters. */
export function goTo(navigation: Pick<Navigation, 'navigate'>, name: string, params?: object): void {
  navigation.navigate<string>(name, params as RouteParams | undefined, { pop: true });
}
