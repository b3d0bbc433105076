import type { ComponentType } from 'react';
import type { RouteParams } from '../../../platform/routeTable';
import type { ScreenProps } from '../../shell/navigation/types';
import { LocatorRootHomeScreen } from './LocatorRootHomeScreen/LocatorRootHomeScreen';
import { type LocatorCity, useChosenCity } from './location';

/** A screen about the chosen city. As long as none is chosen, such as after a link, the customer is asked for one. */
export function withCity<Params extends object = RouteParams>(
  Screen: ComponentType<ScreenProps<Params> & { city: LocatorCity }>,
) {
  return function ScreenOfCity(props: ScreenProps<Params>) {
    const { city } = useChosenCity();
    return city ? <Screen {...props} city={city} /> : <LocatorRootHomeScreen navigation={props.navigation} />;
  };
}
