import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { onUrl } from '../../../platform/links';
import { record, text } from '../../../platform/read';
import { getInitialRoute } from '../configs';
import type { Standalone } from '../dynamicConfigs';
import { cardOptions } from './cardOptions';
import { RouteStack } from './RouteStack';
import { readRootLink } from './rootLinks';
import type { RouteTable } from './tables';

type Props = {
  type: Standalone;
  routes: RouteTable;
  /** Where the stack begins, whatever the configuration names. */
  first?: string;
  /** The partner's web host, which a link may carry before its path. */
  webHost?: string;
};

/** The screens of a root that stands by itself. They follow the links that reach the running app. */
export function StandaloneStack({ type, routes, first, webHost }: Props) {
  const stack = useRef<NavigationContainerRef<ParamListBase>>(null);
  useEffect(
    () =>
      onUrl((url) => {
        const target = readRootLink(routes, url, webHost);
        if (target && stack.current?.isReady()) stack.current.navigate(target.routeName, target.params);
      }),
    [routes, webHost],
  );
  const { name, params } = record(getInitialRoute<unknown>(type));
  const initialParams = record(params);
  return (
    <RouteStack
      ref={stack}
      routes={routes}
      first={{ routeName: first ?? text(name) ?? '', params: initialParams }}
      initialParams={initialParams}
      options={{ ...cardOptions, gestureEnabled: false }}
    />
  );
}
