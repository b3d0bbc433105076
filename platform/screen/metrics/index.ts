/*
 * Joins the window's size, read anew on each call, with the insets stored last.
 */
import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

type Insets = { top: number; bottom: number };

/**
 * Until `setInsets` runs, the library's initial insets stand in, or zeros without them.
 */
let insets: Insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };

export const setInsets = (measured: Insets): void => {
  insets = measured;
};

/** The window as it stands now; right once `WhenMeasured` draws. */
export function getScreenMetrics() {
  const { width, height } = Dimensions.get('window');
  return { windowWidth: width, windowHeight: height, statusBarHeight: insets.top, bottomInset: insets.bottom };
}
