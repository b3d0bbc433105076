import { useEffect } from 'react';
import { AppState, I18nManager, StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { holdSplash } from '../../platform/splash';
import { colors, ThemeProvider } from '../kit/theme';
import { AppContainer } from './AppContainer';
import { getFCMToken, initNotifications } from './notificationToken/push';
import { configureAppStore } from './store';
import { initAnalytics, initCrashlytics, initPerformance } from './telemetry';

const START_SERVICES_AFTER = 2000;
const quietly = (work: Promise<unknown>) => void work.catch(() => {});

holdSplash();
setTimeout(() => {
  quietly(initAnalytics());
  quietly(initCrashlytics());
  quietly(initPerformance());
  quietly(initNotifications().then(getFCMToken));
}, START_SERVICES_AFTER);

const store = configureAppStore();

function applyStatusBar() {
  StatusBar.setBackgroundColor?.(colors.statusBar);
  StatusBar.setBarStyle('light-content');
  StatusBar.setTranslucent?.(true);
}

export function App() {
  useEffect(() => {
    I18nManager.allowRTL(false);
    applyStatusBar();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') applyStatusBar();
    });
    return () => subscription.remove();
  }, []);
  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider>
        <StatusBar animated backgroundColor={colors.statusBar} barStyle="light-content" translucent />
        <Provider store={store}>
          <ThemeProvider>
            <AppContainer />
          </ThemeProvider>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
