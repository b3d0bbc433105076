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
  /** It leads to whatever city is chosen. */
  ofDevice: boolean;
  isSettled?: boolean;
};

export function readStartLink(initialRoute?: string): StartLink | undefined {
  const target = initialRoute && initialRoute !== '/' ? urlExtractor(initialRoute) : undefined;
  if (!target) return;
  const { city, ...params } = target.params;
  // The service tells of past redemptions only to who is in a city.
  const ofDevice = city === DEVICE || target.routeName === 'userRedemptions';
  return { ...target, params, ofDevice, city: city && !ofDevice ? String(city) : undefined };
}

/**
 * The link after its city was looked up: the server may spell the name in another way. Where there is no such city the
 * customer is asked for one, and the link leads there.
 */
export const withSettledCity = (link: StartLink, cityUrl?: string): StartLink => ({
  ...link,
  ...(link.city && { city: cityUrl, ofDevice: !cityUrl }),
  isSettled: true,
});

export type FirstRoute = { routeName: string; params?: RouteParams };

/** Where the stack begins: at the link's screen if that is of the current city, else at home, or at the choice of one. */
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

/** Where a type begins: a configuration may name a route that there isn't. */
function homeRoute(type?: string) {
  const { name, params } = getFirstRoute(type);
  const routes = getRoutes();
  return { name: [name, getConfigs('DEFAULT_INITIAL_ROUTE')].find((one = '') => one in routes) ?? 'home', params };
}

/** Begins the stack anew at the type's first route. */
export const startAtHome = (navigation: Pick<Navigation, 'reset'>, type?: string): void =>
  navigation.reset({ index: 0, routes: [homeRoute(type)] });
