import { type ComponentType, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RouteParams } from '../../../platform/routeTable';
import { selectAuthenticationDomain } from '../../account/authentication';
import type { LazyScreen } from './lazyScreen';
import type { ScreenProps } from './types';

/** Those of a route's parameters that its address names. */
const namedInPath = (path: string, params: RouteParams): RouteParams =>
  Object.fromEntries(Object.entries(params).filter(([name]) => path.split('/').includes(`:${name}`)));

/** The number of the visit, and so the customer, for which a route's parameters were given. */
const givenIn = new WeakMap<RouteParams, number>();

/**
 * Keeps what a route was given to the customer it was given to. A browser's history, or a stack that outlives a
 * session, shows it to the next one as after a reload: with what stands in its address, and nothing else.
 */
export function ownScreen(page: LazyScreen<never>, path: string): ComponentType<ScreenProps> {
  const Screen = page as LazyScreen<ScreenProps>;
  return function OwnScreen({ route, ...props }: ScreenProps) {
    const { visits } = useSelector(selectAuthenticationDomain);
    const { params } = route;
    const { navigation } = props;
    const now = visits.length - 1;
    if (params && !givenIn.has(params)) givenIn.set(params, now);
    const visit = params ? (givenIn.get(params) ?? now) : now;
    const isOwn = visit === now || (visits[now] !== null && visits[visit] === visits[now]);

    // Removed from the navigator as well: it would give them back to a screen that changes one of its parameters.
    useLayoutEffect(() => {
      if (!isOwn && params) navigation.replaceParams(namedInPath(path, params));
    }, [isOwn, params, navigation]);
    return <Screen {...props} route={isOwn || !params ? route : { ...route, params: namedInPath(path, params) }} />;
  };
}
