/*
 * Decides what a start shows. Rewards and instalment starts get their screens at once;
 * location-based ones that have routes first wait for the city, which together with the start link
 * picks the first route; the rest stay on the splash screen.
 */
import { useState } from 'react';
import { SplashScreen } from '../../kit/SplashScreen';
import { getConfigs } from '../configs';
import {
  getParentType,
  getType,
  isLocationBased,
  TYPE_INSTALMENT,
  TYPE_REWARDS,
  useInitialProps,
} from '../initialProps';
import { useStartingLocation } from '../location';
import { pendingChoice } from '../location/pendingChoice';
import { DealsOverlay } from './dealsRoutes';
import { chooseFirstRoute, type FirstRoute, readStartLink, withSettledCity } from './firstRoute';
import { RouteStack } from './RouteStack';
import './routes';
import { getRoutes } from './tables';

/** The screens of the running start, beginning with the given one. */
function Screens({ first }: { first?: FirstRoute }) {
  // Runs once per mount and before the screens below render, so the city selection already finds
  // the flag settled.
  useState(() => {
    if (first?.routeName !== getConfigs('LOCATION_ROUTE')) pendingChoice.end();
  });
  const routes = getRoutes();
  return (
    <RouteStack routes={routes} first={first}>
      {'userRedemptions' in routes && <DealsOverlay />}
    </RouteStack>
  );
}

/**
 * Shows the screens once the city is known. Another city begins a new stack: no screen outlives the city it was opened
 * in.
 */
function ScreensOfCity({ initialRoute }: { initialRoute?: string }) {
  const [link, setLink] = useState(() => readStartLink(initialRoute));
  const { loading, data } = useStartingLocation(getType() ?? '', link?.city);
  if (loading) return <SplashScreen />;
  // Setting state while rendering makes React render again at once; `isSettled` keeps it from
  // repeating.
  if (link && !link.isSettled) setLink(withSettledCity(link, data.cityUrl));
  // The country is part of the key because cities in two countries can share a name. `RouteStack`
  // reads `first` only on mounting, so a new key is what makes it count.
  return <Screens key={`${data.cityUrl}|${data.country}`} first={chooseFirstRoute(data, link)} />;
}

export function SdkNavigator() {
  const { initialRoute } = useInitialProps();
  const parentType = getParentType();
  if (parentType === TYPE_REWARDS || parentType === TYPE_INSTALMENT) return <Screens />;
  const hasScreens = isLocationBased(parentType) && Object.keys(getRoutes()).length > 0;
  return hasScreens ? <ScreensOfCity initialRoute={initialRoute} /> : <SplashScreen />;
}
