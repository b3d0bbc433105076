import type { StackNavigationProp } from '@react-navigation/stack';

export type RouteParams = Record<string, unknown>;
export type Navigation = StackNavigationProp<Record<string, RouteParams | undefined>>;

/** What every route's screen receives. Any parameter may be missing: a link may have opened the screen. */
export type ScreenProps<Params extends object = RouteParams> = {
  navigation: Navigation;
  route: { name: string; params?: Partial<Params> };
};

/** The parameters that a screen declares by its properties. */
type ParamsOf<Screen> = Screen extends (props: infer Props) => unknown
  ? Props extends { route: { params?: infer Params } }
    ? NonNullable<Params>
    : object
  : object;

/** What each route of a table may be opened with, as its screen declares it. */
export type ParamsOfTable<Table> = {
  [Name in keyof Table]: Table[Name] extends { screen: infer S } ? ParamsOf<S> : object;
};

/** Goes to a route with the parameters that its table of types names; routes without an entry take any. */
type GoTo<Name extends string, Types> = <N extends Name>(
  navigation: Pick<Navigation, 'navigate'>,
  name: N,
  params?: N extends keyof Types ? Partial<Types[N]> : object,
) => void;

/** Back to the route when it is already in the stack, with its new parameters. */
export const createGoTo =
  <Name extends string, Types>(): GoTo<Name, Types> =>
  (navigation, name, params) =>
    navigation.navigate<string>(name, params as RouteParams | undefined, { pop: true });

/** The form in which a route gets the texts of a link's path. */
export const cleanPath = (path: string): string => path.replace(/ /g, '-').replace(/['.+,%&()]/g, '');

const patterns = new Map<string, RegExp>();

/** A route's address as a pattern: ":productId" stands for one or more letters, digits and a few signs, "*" for anything. */
function patternOf(path: string): RegExp {
  const known =
    patterns.get(path) ?? new RegExp(`^${path === '*' ? '.*' : path.replace(/:(\w+)/g, '(?<$1>[\\w\\-~% ]+)')}$`);
  patterns.set(path, known);
  return known;
}

/**
 * The first route of a table whose address a clean path has, with the texts that stand for the address's parts. Letters
 * beyond the basic ones find their route, but leave no `parts`. No link leads to a route without an address.
 */
export function matchRoute<Name extends string>(table: Record<Name, { path: string }>, path: string) {
  const encoded = encodeURI(path);
  const name = (Object.keys(table) as Name[]).find(
    (one) => table[one].path && patternOf(table[one].path).test(encoded),
  );
  if (!name) return;
  const match = patternOf(table[name].path).exec(path);
  return { name, parts: match ? { ...match.groups } : undefined };
}
