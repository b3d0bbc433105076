/*
 * Prepares the app as soon as this module is loaded, then exports the tree of providers around
 * AppContainer. Faults are connected to recordError before anything else runs here. The store is
 * made once, outside the component, so drawing App again keeps the state.
 */
import { useEffect } from 'react';
import { I18nManager, StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { clearFiles } from '../../platform/device/pickedFiles';
import { hearFaults } from '../../platform/faults';
import { RootOverlay } from '../../platform/roots';
import { GestureRoot } from '../../platform/screen/GestureRoot';
import { ThemeProvider } from '../kit/theme';
import { AppContainer } from './AppContainer';
import { getFCMToken, initNotifications } from './notificationToken/push';
import { configureAppStore } from './store';
import { initAnalytics, initCrashlytics, initPerformance, recordError } from './telemetry';

hearFaults(recordError);
clearFiles(); // before the app is drawn, since its pages may use new ones

const START_SERVICES_AFTER = 2000;

// Nothing waits for these services. The token is asked for only once initNotifications has
// resolved, and a failure of either ends in the empty catch, not as an unhandled rejection.
setTimeout(() => {
  initAnalytics();
  initCrashlytics();
  initPerformance();
  initNotifications()
    .then(getFCMToken)
    .catch(() => {});
}, START_SERVICES_AFTER);

const store = configureAppStore();

export function App() {
  useEffect(() => I18nManager.allowRTL(false), []);
  return (
    <GestureRoot>
      {/* The bars are always transparent: Android draws every app from edge to edge. */}
      <StatusBar animated barStyle="light-content" />
      <RootOverlay>
        <Provider store={store}>
          <ThemeProvider>
            <AppContainer />
          </ThemeProvider>
        </Provider>
      </RootOverlay>
    </GestureRoot>
  );
}
