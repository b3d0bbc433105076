/*
 * Decides which of three things the user sees: the splash screen, the deals screens or a failure
 * panel on top. The network state feeds both the configuration and the sign-in, and the sign-in
 * can't begin until the configuration has brought an owner key. The navigator is mounted once that
 * key is there and `checked` is true, and it receives the route the host asked for.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { LanguageProvider } from '../kit/language/LanguageProvider';
import { withRemoteMessages } from '../kit/language/messages';
import { NoNetworkThumb } from '../kit/NoNetworkThumb';
import { SplashScreen } from '../kit/SplashScreen';
import { ToastProvider, ToastTheme } from '../kit/Toast';
import { useAuthentication } from './authentication';
import { useDynamicConfigs } from './dynamicConfigs';
import { exitToHost } from './exit';
import { Failure } from './Failure';
import { enableAuthentication, forceAuthentication, useInitialProps } from './initialProps';
import { SdkNavigator } from './navigation/SdkNavigator';
import { useNetworkInformation } from './network';
import { useIsAuthenticated } from './notificationAuth';

const messages = messagesOf('app.containers.SdkApp', { failed: 'The discounts could not be loaded.' });

/** Ids that the host joins with commas. */
const cardsOf = (text?: string): number[] | undefined =>
  text ? text.split(',').map((id) => Number.parseInt(id, 10)) : undefined;

/** Configures the SDK, signs its customer in, and shows the screens once both are settled. */
export function SdkApp() {
  const { isConnected } = useNetworkInformation();
  const { associations, initialRoute } = useInitialProps();
  const { data, error, fetching, retry } = useDynamicConfigs({ isNetworkConnected: isConnected });
  const hasOwnerKey = Boolean(data.ownerKey);
  // Unless sign-in is both enabled and forced, `checked` is true from the first render, and the
  // screens then wait for the owner key alone.
  const { checked } = useAuthentication({
    isNetworkConnected: isConnected,
    hasOwnerKey,
    enabled: enableAuthentication(),
    forced: forceAuthentication(),
    associations: cardsOf(associations),
  });
  useIsAuthenticated();
  const texts = useMemo(() => withRemoteMessages(data.messages), [data.messages]);

  // Changes of network or sign-in state render this component again; keeping the same element
  // spares the navigator those renders.
  const screens = useMemo(
    () => (
      <ToastProvider defaultTheme={ToastTheme}>
        <SdkNavigator initialRoute={initialRoute} />
      </ToastProvider>
    ),
    [initialRoute],
  );
  // An owner key outweighs an error, so a failed refresh leaves the screens in place. The panel is
  // away while a fetch runs, and also while `isConnected` is null or false.
  const hasFailed = Boolean(error && !hasOwnerKey && !fetching && isConnected);
  return (
    <LanguageProvider messages={texts}>
      {() => (
        <>
          <View style={styles.app}>{hasOwnerKey && checked ? screens : <SplashScreen />}</View>
          {/* Before the first configuration there is nothing to come back to: the splash screen says enough. */}
          {hasOwnerKey && isConnected !== true && <NoNetworkThumb />}
          {hasFailed && (
            <View style={styles.failure}>
              <Failure message={messages.failed} onRetry={retry} onBack={() => exitToHost()} />
            </View>
          )}
        </>
      )}
    </LanguageProvider>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', paddingBottom: 48 },
});
