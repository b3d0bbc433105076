import { useEffect } from 'react';
import { AppState, I18nManager, StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { GestureRoot } from '../../platform/GestureRoot';
import { RootOverlay } from '../../platform/roots';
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
    <GestureRoot>
      <SafeAreaProvider>
        <StatusBar animated backgroundColor={colors.statusBar} barStyle="light-content" translucent />
        <RootOverlay>
          <Provider store={store}>
            <ThemeProvider>
              <AppContainer />
            </ThemeProvider>
          </Provider>
        </RootOverlay>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
