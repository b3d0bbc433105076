/*
 * Translates between links and routes in both directions. urlExtractor cuts a link into path and
 * query, matches the path against the route table and turns texts into typed values; pathOf builds
 * the path of a shown route. deepLinkingHandler applies the first to whatever started the app and
 * adds where it came from.
 */
import { reportFault } from '../../../platform/faults';
import { getLaunchUrl } from '../../../platform/links';
import { parseQuery } from '../../../platform/network/query';
import { cleanPath, matchRoute, type RouteParams } from '../../../platform/routeTable';
import { Log } from '../log';
import { getInitialNotificationRoute } from '../notificationToken/push';
import { type RouteName, routes } from './routes';

export type DeepLinkTarget = { routeName: RouteName; params: RouteParams };

function decoded(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path; // a lone "%" is no encoding
  }
}

/**
 * Number('') is 0, so blank text has to be ruled out separately.
 */
const isNumeric = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

/**
 * "7" becomes 7 and "true" becomes true; null, a name without a value, stays null.
 */
function typed(text: string | null): unknown {
  if (text === 'true' || text === 'false') return text === 'true';
  return text !== null && isNumeric(text) ? Number(text) : text;
}

const typedQuery = (query: string): RouteParams =>
  Object.fromEntries(
    Object.entries(parseQuery(query)).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.map(typed) : typed(value),
    ]),
  );

/** The route and parameters that a link names, or null. */
export function urlExtractor(url: string): DeepLinkTarget | null {
  try {
    const [address = '', query] = `${url.split(':/')[1]}`.split('?');
    const path = cleanPath(decoded(address.replace('/varnellife', '')));
    const route = matchRoute(routes, path);
    if (!route?.parts) return null;

    const params: RouteParams = route.parts;
    // Query values get a field of their own, so they cannot replace a part of the path that has
    // the same name.
    if (query) params.query = typedQuery(query);
    // Screens get numeric ids as numbers: notificationId "15" becomes 15, while a city stays text.
    // The type check skips the query object.
    for (const [name, value] of Object.entries(params))
      if (/id/i.test(name) && typeof value === 'string' && isNumeric(value)) params[name] = Number.parseInt(value, 10);
    return { routeName: route.name, params };
  } catch (error) {
    reportFault(error);
    return null;
  }
}

/** The address of a shown route. Only what the path names is in it: other parameters may be personal. */
export function pathOf({ name, params }: { name: string; params?: object }): string {
  const { path } = Object.hasOwn(routes, name) ? routes[name as RouteName] : routes.home;
  // A missing part becomes "-", which keeps its segment of the path filled.
  return path.replace(/:(\w+)/g, (_, part) => encodeURIComponent(String((params as RouteParams)?.[part] ?? '-')));
}

/** The target of the link, or of the push message, that started the app. */
export async function deepLinkingHandler(): Promise<DeepLinkTarget | null> {
  // The push message is consulted only when no link started the app.
  const url = (await getLaunchUrl()) || (await getInitialNotificationRoute())?.url;
  Log('Linking', url);
  const target = url ? urlExtractor(url) : null;
  if (!url || !target) return null;
  const launch = url.includes('https')
    ? { source: 'DEEP_LINK', launcher: 'DeepLink' }
    : { source: 'PUSH_NOTIFICATION', launcher: 'PushNotification' };
  // The launch fields come last and so win over parameters of the same name.
  return { ...target, params: { ...target.params, ...launch } };
}
