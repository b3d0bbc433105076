import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useContext, useEffect, useState } from 'react';
import { getTrackingStatus, requestTracking } from '../../../platform/device/tracking';
import { addressBar } from '../../../platform/history/addressBar';
import { coveredStack } from '../../../platform/history/overPage';
import { CoveredContext } from '../../../platform/history/useBackKey';
import { onUrl } from '../../../platform/links';
import { uncoverHost } from '../../../platform/roots';
import type { RouteParams } from '../../../platform/routeTable';
import { ScreenBoundary } from '../../../platform/ScreenBoundary';
import { focusHeading } from '../../../platform/screen/pageFocus';
import { isMotionReduced } from '../../../platform/screen/reducedMotion';
import { hideSplash } from '../../../platform/splash';
import { colors } from '../../kit/colors';
import { Log } from '../log';
import { logScreen, setIsAllowed } from '../telemetry';
import { pathOf, urlExtractor } from './deepLinks';
import { UnlessEnded } from './endedPages';
import { LoadFailed } from './LoadFailed';
import { ownScreen } from './ownScreen';
import { type RouteName, type RouteTable, routes } from './routes';
import { type Navigation, openOver, startFrom } from './types';

const Stack = createStackNavigator<Record<string, RouteParams | undefined>>();
const navigator = createNavigationContainerRef<Record<string, RouteParams | undefined>>();

coveredStack.follow(navigator);

onUrl(async (url) => {
  if (!url || !navigator.isReady()) return;
  Log('Linking', url);
  const target = urlExtractor(url);
  if (!target) return;
  await uncoverHost();
  const { routeName: name, params } = target;
  // The pages that led to a confirmation have done their work. A link from there to one of them opens it anew.
  if (navigator.getCurrentRoute()?.name === 'confirmation' && name !== 'home')
    startFrom(navigator, { name: 'home' }, { name, params });
  else openOver(navigator as unknown as Navigation, name, params);
});

const linking = addressBar({
  toPath: pathOf,
  fromPath(path) {
    const target = urlExtractor(`varnellife:/${path}`);
    return target && { name: target.routeName, params: target.params };
  },
});

// Parameters may hold passwords, identity numbers and functions: analytics gets these alone.
const loggedParams = ['productId', 'notificationId', 'claimId', 'docId', 'groupIndex', 'index', 'source', 'launcher'];

const pages = Object.entries<RouteTable[string]>(routes).map(([name, { path, screen, ...rest }]) => ({
  ...rest,
  name,
  screen: ownScreen(screen, path),
}));

type AnyState = NavigationState | PartialState<NavigationState>;
const focused = (state: AnyState) => state.routes[state.index ?? state.routes.length - 1];

/** The shown route, or the one shown by a navigator inside it, as analytics may know it. */
function screenView(state: AnyState) {
  const last = state.routes.at(-1);
  const route = last?.state?.routes.length ? focused(last.state) : last;
  if (!route) return null;
  const params = Object.entries(route.params ?? {}).filter(
    ([name, value]) => loggedParams.includes(name) && ['string', 'number'].includes(typeof value),
  );
  return { name: route.name, params: Object.fromEntries(params) };
}

let settling: ReturnType<typeof setTimeout> | undefined;
let lastRoutes: unknown;
function logSettledScreen(state?: NavigationState) {
  if (state?.routes === lastRoutes) return; // only a dialog came or went
  lastRoutes = state?.routes;
  clearTimeout(settling);
  settling = setTimeout(() => {
    const view = state && screenView(state);
    if (view) logScreen(view);
  }, 200);
}

let inView: string | undefined;
function follow(state?: NavigationState) {
  logSettledScreen(state);
  const key = state && focused(state)?.key;
  if (inView && key !== inView) focusHeading(); // a browser tells of the first page by itself
  inView = key;
}

async function allowAnalytics() {
  if ((await getTrackingStatus()) === 'not-determined') await requestTracking();
  setIsAllowed(true);
}

type Props = { initialRouteName: RouteName; initialRouteParams: RouteParams };

export function AppNavigator({ initialRouteName, initialRouteParams }: Props) {
  useEffect(() => {
    allowAnalytics().catch(() => {});
    hideSplash();
  }, []);
  // The navigator writes its title each time it is drawn, also beneath the deals area.
  const isCovered = useContext(CoveredContext);
  const [initialState] = useState(() => ({ routes: [{ name: initialRouteName, params: initialRouteParams }] }));

  return (
    <NavigationContainer
      ref={navigator}
      linking={linking}
      initialState={initialState}
      onReady={() => {
        inView = navigator.getCurrentRoute()?.key;
      }}
      onStateChange={follow}
      // Titles never name what a page is about, such as a policy: the browser's history keeps them.
      documentTitle={{
        enabled: !isCovered,
        formatter: (options) => [options?.title, 'Varnel Life'].filter(Boolean).join(' - '),
      }}
    >
      <Stack.Navigator
        initialRouteName={initialRouteName}
        UNSTABLE_router={coveredStack.router}
        // In a browser a card grows with its content, and the whole page would scroll, header and all.
        screenLayout={({ children, navigation, route }) => (
          <ScreenBoundary
            subject={route.params}
            fallback={(retry) => <LoadFailed onRetry={retry} navigation={navigation as unknown as Navigation} />}
          >
            <UnlessEnded navigation={navigation as unknown as Navigation} route={route}>
              {children}
            </UnlessEnded>
          </ScreenBoundary>
        )}
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          animation: isMotionReduced() ? 'none' : undefined,
          cardStyle: { flex: 1, backgroundColor: colors.white },
        }}
      >
        {pages.map(({ name, title, screen, navigationOptions }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screen as never}
            options={{ title, ...navigationOptions }}
            initialParams={initialRouteParams}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
