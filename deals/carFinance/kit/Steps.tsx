import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, useContext } from 'react';
import type { RouteParams } from '../../../platform/routeTable';
import { isMotionReduced } from '../../../platform/screen/reducedMotion';
import { usePalette } from '../../kit/theme';
import { cardOptions } from '../../shell/navigation/cardOptions';
import { PageTitle } from '../../shell/navigation/pageTitle';
import type { ScreenProps } from '../../shell/navigation/types';

const Stack = createStackNavigator<Record<string, RouteParams | undefined>>();

type Props = {
  steps: Record<string, ComponentType<ScreenProps<never>>>;
  /** The step to begin with; by default the first. */
  first?: string;
};

/** The steps of one way, a stack of their own. */
export function Steps({ steps, first }: Props) {
  const title = useContext(PageTitle);
  const { screenBackground } = usePalette();
  const animation = isMotionReduced() ? 'none' : undefined;
  const cardStyle = { flex: 1, backgroundColor: screenBackground }; // in a browser a card would grow with its content
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ ...cardOptions, title, gestureEnabled: false, animation, cardStyle }}
    >
      {Object.entries(steps).map(([name, step]) => (
        <Stack.Screen key={name} name={name} component={step as ComponentType<object>} />
      ))}
    </Stack.Navigator>
  );
}
