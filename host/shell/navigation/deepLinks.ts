import { getLaunchUrl } from '../../../platform/links';
import { parseQuery } from '../../../platform/query';
import { Log, Warn } from '../log';
import { getInitialNotificationRoute } from '../notificationToken/push';
import { paths, type RouteName, type RouteParams } from './paths';

export type DeepLinkTarget = { routeName: RouteName; params: RouteParams };

const patterns = Object.entries(paths).map(([name, path]) => ({
  routeName: name as RouteName,
  pattern: new RegExp(`^${path.replace(/:(\w+)/g, '(?<$1>[\\w\\-~% ]+)')}$`),
}));

function decoded(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path; // a lone "%" is no encoding
  }
}

/** The form in which a route gets the texts of a link's path. */
export const cleanPath = (path: string): string => path.replace(/ /g, '-').replace(/['.+,%&()]/g, '');

const isNumeric = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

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
    const encoded = encodeURI(path);
    const route = patterns.find(({ pattern }) => pattern.test(encoded));
    const match = route?.pattern.exec(path);
    if (!route || !match) return null;

    const params: RouteParams = { ...match.groups };
    if (query) params.query = typedQuery(query);
    for (const [name, value] of Object.entries(params))
      if (/id/i.test(name) && typeof value === 'string' && isNumeric(value)) params[name] = Number.parseInt(value, 10);
    return { routeName: route.routeName, params };
  } catch (error) {
    Warn(error);
    return null;
  }
}

/** The target of the link, or of the push message, that started the app. */
export async function deepLinkingHandler(): Promise<DeepLinkTarget | null> {
  const url = (await getLaunchUrl()) || (await getInitialNotificationRoute())?.url;
  Log('Linking', url);
  const target = url ? urlExtractor(url) : null;
  if (!url || !target) return null;
  const launch = url.includes('https')
    ? { source: 'DEEP_LINK', launcher: 'DeepLink' }
    : { source: 'PUSH_NOTIFICATION', launcher: 'PushNotification' };
  return { ...target, params: { ...target.params, ...launch } };
}
