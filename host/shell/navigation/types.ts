import { CommonActions, StackActions } from '@react-navigation/native';
import { createGoTo, type Navigation, type ParamsOfTable } from '../../../platform/routeTable';
import type { RouteName, routes } from './routes';

export type { Navigation, ScreenProps } from '../../../platform/routeTable';

type Params = ParamsOfTable<typeof routes>;
export const goTo = createGoTo<RouteName, Params>();

/**
 * Puts these screens in place of all. The stack stays the same one, with the home as it was: a browser then goes back in
 * its history, where it would otherwise keep the screens that are gone.
 */
export function startFrom(
  navigation: Pick<Navigation, 'dispatch'>,
  ...screens: { name: RouteName; params?: object }[]
) {
  navigation.dispatch((state) => {
    const home = state.routes.find((route) => route.name === 'home');
    const routes = screens.map((screen) => (screen.name === 'home' && home) || screen) as typeof state.routes;
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/** Leaves a flow whose work is done. Where it leads may not be open yet: then none of the flow's pages stays beneath it. */
export function leaveTo(navigation: Navigation, name: RouteName) {
  if (navigation.getState().routes.some((route) => route.name === name)) goTo(navigation, name);
  else startFrom(navigation, { name: 'home' }, ...(name === 'home' ? [] : [{ name }]));
}

/** Pages that only show something. Others begin a flow, which must not be open twice. */
const views: RouteName[] = [
  ...(['userPolicies', 'policyDetail', 'userProposals', 'shipmentTracker', 'userClaims', 'vantorCard'] as const),
  ...(['contactUs', 'locate', 'locatorListing', 'products', 'productDetail', 'about'] as const),
  ...(['notifications', 'notificationDetail'] as const),
];

/** For a link, the bell or a notification: what is open above the page, such as a half-written form, stays beneath it. */
export function openOver(
  navigation: Pick<Navigation, 'navigate' | 'dispatch' | 'getState'>,
  name: RouteName,
  params?: object,
) {
  const beneath = navigation.getState().routes.map((route) => route.name);
  const top = beneath.pop();
  // From a notification the bell leads back to the list that it was opened from.
  const isStepBack = name === 'notifications' && top === 'notificationDetail' && beneath.at(-1) === name;
  if (views.includes(name) && beneath.includes(name) && !isStepBack)
    navigation.dispatch(StackActions.push(name, params));
  else goTo(navigation, name, params as never);
}

/** Gives a page further down what has changed since: the browser's Back leads there without asking the one in front. */
export function handBack<N extends RouteName>(
  navigation: Pick<Navigation, 'dispatch' | 'getState'>,
  name: N,
  params: Partial<Params[N]>,
) {
  const page = navigation.getState().routes.findLast((route) => route.name === name);
  if (page) navigation.dispatch({ ...CommonActions.setParams(params), source: page.key });
}
