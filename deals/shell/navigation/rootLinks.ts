import { reportFault } from '../../../platform/faults';
import { parseQuery } from '../../../platform/network/query';
import { cleanPath, matchRoute, type RouteParams } from '../../../platform/routeTable';
import type { DeepLinkTarget } from './deepLinks';
import type { RouteTable } from './tables';

/** Turns a text of a query into the value that it stands for: true, false or a number. */
function typed(text: unknown): unknown {
  if (text === 'true' || text === 'false') return text === 'true';
  return typeof text === 'string' && text.trim() && !Number.isNaN(Number(text)) ? Number(text) : text;
}

/** Turns the ids in a link's path into whole numbers. */
const withIds = (params: RouteParams): RouteParams =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => {
      const isId = /id/i.test(name) && typeof value === 'string' && !Number.isNaN(Number(value));
      return [name, isId ? Number.parseInt(value, 10) : value];
    }),
  );

/**
 * The route and parameters that a link to a standalone root names; a query goes along as one record. A link may carry
 * the web host of the partner before its path.
 */
export function readRootLink(routes: RouteTable, link: string, webHost?: string): DeepLinkTarget | undefined {
  try {
    const start = link.indexOf(':/');
    if (start < 0) return;
    const [path = '', ...rest] = link.slice(start + 2).split('?');
    const route = matchRoute(routes, cleanPath(webHost ? path.replace(`/${webHost}`, '') : path));
    if (!route?.parts) return;
    const query = Object.entries(parseQuery(rest.join('?'))).map(([name, value]) => [name, typed(value)]);
    const params = { ...route.parts, ...(query.length && { query: Object.fromEntries(query) }) };
    return { routeName: route.name, params: withIds(params) };
  } catch (error) {
    reportFault(error);
  }
}
