import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { setInsets } from '../metrics';
import type { WhenMeasuredProps } from './types';

/**
 * Calls its child once the system bars are known. Android tells them only of a window on the screen, and the app's code
 * may run before there is one, even long before: a push message starts it in the background.
 */
export const WhenMeasured = ({ children }: WhenMeasuredProps) => (
  <SafeAreaProvider>
    <Measured>{children}</Measured>
  </SafeAreaProvider>
);

function Measured({ children }: WhenMeasuredProps) {
  setInsets(useSafeAreaInsets());
  return children();
}
