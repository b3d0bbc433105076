import {
  findFocusedRoute,
  NavigationContainer,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { type ReactNode, type Ref, useRef, useState } from 'react';
import type { RouteParams } from '../../../platform/routeTable';
import { ScreenBoundary } from '../../../platform/ScreenBoundary';
import { PressGuard, type PressGuardHandle } from '../../../platform/screen/PressGuard';
import { focusHeading } from '../../../platform/screen/pageFocus';
import { isMotionReduced } from '../../../platform/screen/reducedMotion';
import { getColor } from '../../kit/theme';
import { FailedScreen } from './FailedScreen';
import type { FirstRoute } from './firstRoute';
import { PageTitle } from './pageTitle';
import type { RouteTable } from './tables';

const Stack = createStackNavigator<Record<string, RouteParams | undefined>>();

type Props = {
  routes: RouteTable;
  /** Where the stack begins; an unknown route gives the table's first. */
  first?: FirstRoute;
  /** What every screen has unless its opener says otherwise. */
  initialParams?: RouteParams;
  options?: StackNavigationOptions;
  /** What may come up over any screen. */
  children?: ReactNode;
  ref?: Ref<NavigationContainerRef<ParamListBase>>;
};

/** The screens of a running root. */
export function RouteStack({ routes, first, initialParams, options, children, ref }: Props) {
  const [initialState] = useState(() =>
    first && first.routeName in routes ? { routes: [{ name: first.routeName, params: first.params }] } : undefined,
  );
  const guard = useRef<PressGuardHandle>(null);
  const inView = useRef<string>(undefined);
  const follow = (state?: NavigationState) => {
    const key = state && findFocusedRoute(state)?.key; // the innermost route: a screen may hold steps of its own
    if (key === inView.current) return;
    inView.current = key;
    guard.current?.hold();
    focusHeading();
  };
  return (
    <PressGuard ref={guard}>
      <NavigationContainer
        ref={ref}
        initialState={initialState}
        onReady={focusHeading}
        onStateChange={follow}
        documentTitle={{ formatter: (options) => options?.title ?? '' }}
      >
        <Stack.Navigator
          // Without `flex` a card grows with its content in a browser, and the whole page scrolls, header and all.
          screenOptions={{
            headerShown: false,
            animation: isMotionReduced() ? 'none' : undefined,
            cardStyle: { flex: 1, backgroundColor: getColor('screenBackground') },
            ...options,
          }}
          screenLayout={({ children, route, options }) => (
            <ScreenBoundary subject={route.params} fallback={(retry) => <FailedScreen onRetry={retry} />}>
              <PageTitle value={options.title}>{children}</PageTitle>
            </ScreenBoundary>
          )}
        >
          {Object.entries(routes).map(([name, { title, screen }]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={screen as never}
              options={{ title }}
              initialParams={initialParams}
            />
          ))}
        </Stack.Navigator>
        {children}
      </NavigationContainer>
    </PressGuard>
  );
}
