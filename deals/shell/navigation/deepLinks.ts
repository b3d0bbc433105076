import { reportFault } from '../../../platform/faults';
import { parseQuery } from '../../../platform/network/query';
import { cleanPath, matchRoute, type RouteParams } from '../../../platform/routeTable';
import { getRoutes } from './tables';

export type DeepLinkTarget = { routeName: string; params: RouteParams };

/** Texts that read as a number become the whole number they begin with. */
function typed(value: unknown): unknown {
  const text = String(value ?? '');
  return Number.isNaN(Number(text)) ? value : Number.parseInt(text, 10);
}

const findRoute = (path: string) => matchRoute(getRoutes(), path);

/** The route and parameters that a link names; nothing when it leads nowhere in the running start. */
export function urlExtractor(link: string): DeepLinkTarget | undefined {
  try {
    const [address = '', query] = link.split(':/')[1]?.split('?') ?? [];
    const route = address ? findRoute(cleanPath(address)) : undefined;
    if (!route || (!route.parts && !query)) return;
    const params = { ...route.parts, ...parseQuery(query ?? '') };
    return {
      routeName: route.name,
      params: Object.fromEntries(Object.entries(params).map(([name, value]) => [name, typed(value)])),
    };
  } catch (error) {
    reportFault(error);
  }
}
