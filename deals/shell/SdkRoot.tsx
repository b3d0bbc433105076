import { useAuthentication } from './authentication';
import { createRoot } from './createRoot';
import { enableAuthentication, forceAuthentication, useInitialProps } from './initialProps';
import { SdkNavigator } from './navigation/SdkNavigator';
import { forgetDevice, useIsAuthenticated } from './notificationAuth';
import { beginJourney } from './visits';

/** Ids that the host joins with commas. */
const cardsOf = (text?: string): number[] | undefined =>
  text ? text.split(',').map((id) => Number.parseInt(id, 10)) : undefined;

/** Signs the customer in, and registers the device with the notification service. */
function useDealsServices({ isConnected, hasOwnerKey }: { isConnected: boolean | null; hasOwnerKey: boolean }) {
  const { associations } = useInitialProps();
  const { checked } = useAuthentication({
    isNetworkConnected: isConnected,
    hasOwnerKey,
    enabled: enableAuthentication(),
    forced: forceAuthentication(),
    associations: cardsOf(associations),
  });
  useIsAuthenticated();
  return checked;
}

function begin() {
  beginJourney();
  forgetDevice();
}

/** The deals area, the stores, the locator inside the SDK and both catalogues. */
export const SdkRoot = createRoot({ Navigator: SdkNavigator, useServices: useDealsServices, begin });
