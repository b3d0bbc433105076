import { parseQuery } from '../../../platform/query';
import { Warn } from '../log';
import { getPaths } from './paths';

export type RouteParams = Record<string, unknown>;
export type DeepLinkTarget = { routeName: string; params: RouteParams };

const patternOf = (path: string) => new RegExp(`^${path.replace(/:(\w+)/g, '(?<$1>[A-Za-z0-9\\-_~ %]+)')}$`);

/** Texts that read as a number become the whole number they begin with. */
function typed(value: unknown): unknown {
  const text = String(value ?? '');
  return Number.isNaN(Number(text)) ? value : Number.parseInt(text, 10);
}

/** The route and parameters that a link names; nothing when it leads nowhere in the running start. */
export function urlExtractor(link: string): DeepLinkTarget | undefined {
  try {
    const [address = '', query] = link.split(':/')[1]?.split('?') ?? [];
    const path = address.replace(/ /g, '-').replace(/['.+,%&()]/g, '');
    const encoded = encodeURI(path);
    const route = Object.entries(getPaths()).find(([, pattern]) => address && patternOf(pattern).test(encoded));
    if (!route) return;
    const [routeName, pattern] = route;
    const named = patternOf(pattern).exec(path)?.groups;
    // Letters beyond the basic ones find their route, but can't be read as parameters.
    if (!named && pattern.includes(':') && !query) return;
    const params = { ...named, ...parseQuery(query ?? '') };
    return {
      routeName,
      params: Object.fromEntries(Object.entries(params).map(([name, value]) => [name, typed(value)])),
    };
  } catch (error) {
    Warn(error);
  }
}
