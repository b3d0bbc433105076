import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { onUrl } from '../../platform/links';
import { record, text } from '../../platform/read';
import { getInitialRoute } from '../shell/configs';
import { TYPE_CAR_FINANCE } from '../shell/initialProps';
import { RouteStack } from '../shell/navigation/RouteStack';
import { cardOptions } from './cardOptions';
import { urlExtractor } from './deepLinks';
import { carFinanceRoutes } from './routes';

/** The screens of car finance, beginning with the one that the configuration names. */
export function CarFinanceNavigator() {
  const stack = useRef<NavigationContainerRef<ParamListBase>>(null);
  useEffect(
    () =>
      onUrl((url) => {
        const target = urlExtractor(carFinanceRoutes, url);
        if (target && stack.current?.isReady()) stack.current.navigate(target.routeName, target.params);
      }),
    [],
  );
  const { name, params } = record(getInitialRoute<unknown>(TYPE_CAR_FINANCE));
  const initialParams = record(params);
  return (
    <RouteStack
      ref={stack}
      routes={carFinanceRoutes}
      first={{ routeName: text(name) ?? '', params: initialParams }}
      initialParams={initialParams}
      options={{ ...cardOptions, gestureEnabled: false }}
    />
  );
}
