import type { StackNavigationOptions } from '@react-navigation/stack';

/** Screens of the standalone roots fade into one another. */
export const cardOptions: StackNavigationOptions = {
  headerShown: false,
  presentation: 'card',
  cardOverlayEnabled: false,
  cardStyleInterpolator: ({ current: { progress } }) => ({
    cardStyle: { opacity: progress.interpolate({ inputRange: [0, 0.5, 0.9, 1], outputRange: [0, 0.25, 0.7, 1] }) },
  }),
};
