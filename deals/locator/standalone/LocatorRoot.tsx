import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { SplashScreen } from '../../kit/SplashScreen';
import { getConfigs } from '../../shell/configs';
import { createRoot } from '../../shell/createRoot';
import { TYPE_LOCATOR } from '../../shell/initialProps';
import { StandaloneStack } from '../../shell/navigation/StandaloneStack';
import { useFreshGeolocation } from './geolocation';
import { useChosenCity } from './location';
import { locatorScreens } from './routes';

const messages = messagesOf('locator.containers.LocatorApp', { failed: 'The locator could not be loaded.' });

/** The screens, beginning with the places of the city that was chosen last. */
function LocatorNavigator() {
  const { isRead, city } = useChosenCity();
  if (!isRead) return <SplashScreen />;
  return (
    <StandaloneStack
      type={TYPE_LOCATOR}
      routes={locatorScreens}
      first={city && 'BranchListing'}
      webHost={getConfigs<string>('locatorWebHost')}
    />
  );
}

/** The screens wait for the first word on where the device is: it decides on the order of the places. */
function useFirstPosition(): boolean {
  const { data, error } = useFreshGeolocation();
  const [isKnown, setIsKnown] = useState(false);
  if (!isKnown && (data || error)) setIsKnown(true);
  return isKnown;
}

/** Finds the nearest branch or cash machine of the bank. */
export const LocatorRoot = createRoot({
  Navigator: LocatorNavigator,
  standalone: TYPE_LOCATOR,
  useServices: useFirstPosition,
  failed: messages.failed,
});
