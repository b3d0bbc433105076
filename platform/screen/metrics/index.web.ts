import { Dimensions, type ScaledSize } from 'react-native';

/** On a wide window the app stands as a column of this width (see public/index.html). */
const COLUMN_WIDTH = 480;

// React Native Web hands this very record to every reader and listener, and the first listener runs first. So the
// column's width is also what `useWindowDimensions` gives, in the app and in its libraries.
const narrow = (window: ScaledSize): ScaledSize =>
  Object.assign(window, { width: Math.min(window.width, COLUMN_WIDTH) });
Dimensions.addEventListener('change', ({ window }) => narrow(window));
narrow(Dimensions.get('window'));

export function getScreenMetrics() {
  const { width, height } = Dimensions.get('window');
  return { windowWidth: width, windowHeight: height, statusBarHeight: 0, bottomInset: 0 };
}
