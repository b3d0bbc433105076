import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { messagesOf } from '../../platform/messages';
import { GestureRoot } from '../../platform/screen/GestureRoot';
import { useOwnTitle } from '../../platform/screen/pageFocus';
import { Button } from '../kit/Button';
import type { Message } from '../kit/FormattedMessage';
import { LanguageProvider } from '../kit/language/LanguageProvider';
import { withRemoteMessages } from '../kit/language/messages';
import { Metrics } from '../kit/metrics';
import { NoNetworkThumb } from '../kit/NoNetworkThumb';
import { SplashScreen } from '../kit/SplashScreen';
import { ToastProvider, ToastTheme } from '../kit/Toast';
import { setImages, updateColors } from '../kit/theme';
import { resetConfigs } from './configs';
import { setDefaultParams } from './defaultParams';
import { type Standalone, useDynamicConfigs } from './dynamicConfigs';
import { exitToHost } from './exit';
import { Failure } from './Failure';
import {
  getType,
  type InitialProps,
  InitialPropsContext,
  type RootProps,
  setInitialProps,
  TYPE_LOCATOR,
} from './initialProps';
import { useNetworkInformation } from './network';
import { resetHeaders } from './request';
import { configureStore } from './store';

const messages = messagesOf('app.containers.SdkApp', {
  failed: 'The discounts could not be loaded.',
  locatorFailed: 'The branches could not be loaded.',
  offline: 'There is no connection to the internet.',
  back: 'Go Back',
});

const LONG_WAIT = 5000;

/** The way out of a long wait: the splash screen has none, and not every phone a back key. */
function WayBack() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLong, LONG_WAIT, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLong && (
      <View style={[styles.foot, styles.wayBack]}>
        <Button label={messages.back} onPress={() => exitToHost()} />
      </View>
    )
  );
}

type RootOptions = {
  /** The root's screens, shown once there is a configuration. */
  Navigator: ComponentType;
  /** A root that stands by itself beside the deals root has a stored configuration of its own, and can start offline with it. */
  standalone?: Standalone;
  /** A hook that begins what the root needs besides, such as a sign-in; true once the screens may show. */
  useServices?: (start: { isConnected: boolean | null; hasOwnerKey: boolean }) => boolean;
  /** Empties what an earlier start has left in the process. */
  begin?: () => void;
  /**
   * The message when no configuration could be loaded; by default it speaks of discounts, or of branches in the
   * locator.
   */
  failed?: Message;
};

/**
 * Makes a root of the SDK. Each start has a store of its own, which stops when the root closes, and keeps nothing that
 * an earlier start was given.
 */
export function createRoot({ Navigator, standalone, useServices = () => true, begin, failed }: RootOptions) {
  const screens = (
    <ToastProvider defaultTheme={ToastTheme}>
      <Navigator />
    </ToastProvider>
  );

  /** Shows the screens once there is a configuration and the services are ready; without one it says so. */
  function App() {
    const { isConnected } = useNetworkInformation();
    const { data, error, fetching, retry } = useDynamicConfigs({ isNetworkConnected: isConnected, standalone });
    const hasOwnerKey = Boolean(data.ownerKey);
    const isReady = useServices({ isConnected, hasOwnerKey });
    const texts = useMemo(() => withRemoteMessages(data.messages), [data.messages]);
    const isOffline = isConnected === false;
    const failedHere = failed ?? (getType() === TYPE_LOCATOR ? messages.locatorFailed : messages.failed);
    const isShown = hasOwnerKey && isReady;
    const isStuck = !hasOwnerKey && !fetching && Boolean(error || isOffline);
    return (
      <LanguageProvider messages={texts}>
        {() => (
          <>
            <View style={styles.app}>{isShown ? screens : <SplashScreen />}</View>
            {!isShown && !isStuck && <WayBack />}
            {/* Without a configuration there are no screens to cover, and the failure below tells of the missing
                connection. */}
            {hasOwnerKey && isConnected !== true && <NoNetworkThumb />}
            {isStuck && (
              <View style={styles.foot}>
                <Failure
                  message={isOffline ? messages.offline : failedHere}
                  onRetry={retry}
                  onBack={() => exitToHost()}
                />
              </View>
            )}
          </>
        )}
      </LanguageProvider>
    );
  }

  return function Root(props: InitialProps) {
    useOwnTitle();
    const [store] = useState(() => {
      setInitialProps(props);
      resetHeaders();
      resetConfigs();
      setDefaultParams({});
      setImages({});
      updateColors({}); // the host's colours, also for the splash screen before there is a configuration
      begin?.();
      return configureStore();
    });
    useEffect(() => store.stop, [store]);
    const [rootProps] = useState<RootProps>(() => ({
      ...props,
      id: props.brkc,
      ...(standalone === 'carFinance' && { module: standalone }),
    }));
    return (
      <GestureRoot>
        {/* The status bar shows the screen behind it: Android draws every app from edge to edge. */}
        <StatusBar animated barStyle="dark-content" />
        <InitialPropsContext value={rootProps}>
          <Provider store={store}>
            <App />
          </Provider>
        </InitialPropsContext>
      </GestureRoot>
    );
  };
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  foot: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', paddingBottom: 48 },
  wayBack: { padding: Metrics.space3x },
});
