import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { config } from '../shell/config';
import { Warn } from '../shell/log';
import { type Navigation, startFrom } from '../shell/navigation/types';

export const useRouteName = (): string | undefined => useContext(NavigationRouteContext)?.name;

/**
 * The way back from a screen: its own one, else the stack's, else home, which takes the screen's place. From home there is
 * none.
 */
export function useBackStep(navigation?: Navigation, onBackPress?: () => void): () => void {
  const routeName = useRouteName();
  return () => {
    try {
      if (onBackPress) onBackPress();
      else if (navigation?.canGoBack()) navigation.goBack();
      else if (navigation && routeName !== config.initialRouteName)
        startFrom(navigation, { name: config.initialRouteName, params: config.initialRouteParams });
    } catch (error) {
      Warn(error);
    }
  };
}
