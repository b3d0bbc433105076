import type { StackNavigationProp } from '@react-navigation/stack';
import type { RouteName, RouteParams } from './paths';

export type Navigation = StackNavigationProp<Record<string, RouteParams | undefined>>;

/** What every route's screen receives. */
export type ScreenProps<Params extends object = RouteParams> = {
  navigation: Navigation;
  route: { name: string; params?: Partial<Params> };
};

/** Goes to a route: back to it when it is already in the stack, with its new parameters. */
export function goTo(navigation: Pick<Navigation, 'navigate'>, name: RouteName, params?: object) {
  navigation.navigate<string>(name, params as RouteParams | undefined, { pop: true });
}
