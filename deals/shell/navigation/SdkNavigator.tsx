import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { PressGuard, type PressGuardHandle } from '../../../platform/PressGuard';
import type { RouteParams } from '../../../platform/routeTable';
import { ScreenBoundary } from '../../../platform/ScreenBoundary';
import { SplashScreen } from '../../kit/SplashScreen';
import { getColor } from '../../kit/theme';
import { getConfigs } from '../configs';
import { getParentType, getType, isLocationBased, TYPE_INSTALMENT, TYPE_REWARDS } from '../initialProps';
import { useStartingLocation } from '../location';
import { pendingChoice } from '../location/pendingChoice';
import { Warn } from '../log';
import { FailedScreen } from './FailedScreen';
import { chooseFirstRoute, type FirstRoute, readStartLink, withSettledCity } from './firstRoute';
import { getRoutes, Overlays } from './routes';

const Stack = createStackNavigator<Record<string, RouteParams | undefined>>();

/** The screens of the running start, beginning with the given one; an unknown one gives the table's first. */
function Screens({ first }: { first?: FirstRoute }) {
  const routes = Object.entries(getRoutes());
  const [initialState] = useState(() => {
    if (first?.routeName !== getConfigs('LOCATION_ROUTE')) pendingChoice.end();
    const isKnown = routes.some(([name]) => name === first?.routeName);
    return first && isKnown ? { routes: [{ name: first.routeName, params: first.params }] } : undefined;
  });
  const guard = useRef<PressGuardHandle>(null);
  const inView = useRef<string>(undefined);
  const follow = (state?: NavigationState) => {
    const key = state?.routes[state.index]?.key;
    if (key === inView.current) return;
    inView.current = key;
    guard.current?.hold();
  };
  return (
    <PressGuard ref={guard}>
      <NavigationContainer initialState={initialState} onStateChange={follow} documentTitle={{ enabled: false }}>
        <Stack.Navigator
          // In a browser a card grows with its content, and the whole page would scroll, header and all.
          screenOptions={{ headerShown: false, cardStyle: { flex: 1, backgroundColor: getColor('screenBackground') } }}
          screenLayout={({ children, route }) => (
            <ScreenBoundary
              subject={route.params}
              onError={Warn}
              fallback={(retry) => <FailedScreen onRetry={retry} />}
            >
              {children}
            </ScreenBoundary>
          )}
        >
          {routes.map(([name, { screen }]) => (
            <Stack.Screen key={name} name={name} component={screen as never} />
          ))}
        </Stack.Navigator>
        <Overlays />
      </NavigationContainer>
    </PressGuard>
  );
}

/** Waits for the city. Every other one begins a stack of its own: no screen outlives the city it was opened in. */
function ScreensOfCity({ initialRoute }: { initialRoute?: string }) {
  const [link, setLink] = useState(() => readStartLink(initialRoute));
  const { loading, data } = useStartingLocation(getType() ?? '', link?.city);
  if (loading) return <SplashScreen />;
  if (link && !link.isSettled) setLink(withSettledCity(link, data.cityUrl));
  return <Screens key={`${data.cityUrl}|${data.country}`} first={chooseFirstRoute(data, link)} />;
}

export function SdkNavigator({ initialRoute }: { initialRoute?: string }) {
  const parentType = getParentType();
  if (parentType === TYPE_REWARDS || parentType === TYPE_INSTALMENT) return <Screens />;
  const hasScreens = isLocationBased(parentType) && Object.keys(getRoutes()).length > 0;
  return hasScreens ? <ScreensOfCity initialRoute={initialRoute} /> : <SplashScreen />;
}
