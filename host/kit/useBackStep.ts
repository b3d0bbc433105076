import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { config } from '../shell/config';
import { Warn } from '../shell/log';
import { goTo, type Navigation } from '../shell/navigation/types';

export const useRouteName = (): string | undefined => useContext(NavigationRouteContext)?.name;

/** The way back from a screen: its own one, else the stack's, else home. From home there is none. */
export function useBackStep(navigation?: Navigation, onBackPress?: () => void): () => void {
  const routeName = useRouteName();
  return () => {
    try {
      if (onBackPress) onBackPress();
      else if (navigation?.canGoBack()) navigation.goBack();
      else if (navigation && routeName !== config.initialRouteName)
        goTo(navigation, config.initialRouteName, config.initialRouteParams);
    } catch (error) {
      Warn(error);
    }
  };
}
