import type { Navigation, RouteParams } from '../../../platform/routeTable';
import { getConfigs, getFirstRoute, getTransactionInitialRoute } from '../configs';
import { enableTransaction } from '../initialProps';
import type { CurrentLocation } from '../location';
import { type DeepLinkTarget, urlExtractor } from './deepLinks';
import { getRoutes } from './tables';

/** Stands in a link for the city chosen on the device. */
const DEVICE = 'device';

/** The link that the SDK was started with. */
export type StartLink = DeepLinkTarget & {
  /** The city it names, once settled in the form of the current city's `cityUrl`. */
  city?: string;
  /** The link opens in the city chosen on the device; without one the customer is asked for a city first. */
  ofDevice: boolean;
  isSettled?: boolean;
};

export function readStartLink(initialRoute?: string): StartLink | undefined {
  const target = initialRoute && initialRoute !== '/' ? urlExtractor(initialRoute) : undefined;
  if (!target) return;
  const { city, ...params } = target.params;
  // The service lists past redemptions only when the request names a city.
  const ofDevice = city === DEVICE || target.routeName === 'userRedemptions';
  return { ...target, params, ofDevice, city: city && !ofDevice ? String(city) : undefined };
}

/**
 * The link after its city was looked up: the server may spell the name in another way. If there is no such city, the
 * customer chooses one and the link opens there.
 */
export const withSettledCity = (link: StartLink, cityUrl?: string): StartLink => ({
  ...link,
  ...(link.city && { city: cityUrl, ofDevice: !cityUrl }),
  isSettled: true,
});

export type FirstRoute = { routeName: string; params?: RouteParams };

/**
 * Where the stack begins: at the link's screen, or at home without a link. If that needs a city that isn't chosen yet,
 * the stack begins at the city selection.
 */
export function chooseFirstRoute(current: CurrentLocation, link?: StartLink): FirstRoute {
  const choice = { routeName: getConfigs('LOCATION_ROUTE') };
  if (link) {
    const isElsewhere = link.ofDevice
      ? !current.cityUrl
      : link.city && current.cityUrl && link.city !== current.cityUrl;
    return isElsewhere ? choice : { routeName: link.routeName, params: link.params };
  }
  if (!current.city) return choice;
  if (enableTransaction()) return { routeName: getTransactionInitialRoute() };
  const { name, params } = homeRoute();
  return { routeName: name, ...(params && { params }) };
}

/** The first route of a type. If the configuration names a route that doesn't exist, the default one is taken. */
function homeRoute(type?: string) {
  const { name, params } = getFirstRoute(type);
  const routes = getRoutes();
  return { name: [name, getConfigs('DEFAULT_INITIAL_ROUTE')].find((one = '') => one in routes) ?? 'home', params };
}

/** Begins the stack anew at the type's first route. */
export const startAtHome = (navigation: Pick<Navigation, 'reset'>, type?: string): void =>
  navigation.reset({ index: 0, routes: [homeRoute(type)] });
