/*
 * Passes the app's telemetry to Firebase and Facebook behind four objects whose types the
 * browser's version shares. Firebase's service is looked up inside each call and not when the
 * module loads, so a missing setup shows as that call's rejection. Facebook's library may be null,
 * and then its events resolve without doing anything. Callers therefore need no checks of their
 * own, but have to handle a rejected promise.
 */
import * as analytics from '@react-native-firebase/analytics';
import * as crashes from '@react-native-firebase/crashlytics';
import { getPerformance } from '@react-native-firebase/perf';
import { facebook } from './facebook';
import type { Crashlytics, FacebookEvents, FirebaseAnalytics, Performance, Values } from './types';

// Every operation is async, so that a build without the services' keys gets a rejection and never a throw.

export const firebaseAnalytics: FirebaseAnalytics = {
  setCollectionEnabled: async (enabled) => analytics.setAnalyticsCollectionEnabled(analytics.getAnalytics(), enabled),
  setUserId: async (id) => analytics.setUserId(analytics.getAnalytics(), id),
  setUserProperty: async (name, value) => analytics.setUserProperty(analytics.getAnalytics(), name, value),
  // The name serves as the screen's class too.
  logScreenView: async (name) =>
    analytics.logScreenView(analytics.getAnalytics(), { screen_name: name, screen_class: name }),
  // The cast only satisfies the library's types, which list known event names one by one. The name
  // is sent as it was given.
  logEvent: async (name, params) => analytics.logEvent(analytics.getAnalytics(), name as 'custom', params),
  logPurchase: async (purchase) => analytics.logPurchase(analytics.getAnalytics(), purchase),
  logBeginCheckout: async (purchase) => analytics.logBeginCheckout(analytics.getAnalytics(), purchase),
};

/** The logger takes texts and numbers only. */
const plain = (params: Values = {}): Record<string, string | number> =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [
        name,
        typeof value === 'number' ? value : typeof value === 'object' ? JSON.stringify(value) : String(value),
      ]),
  );

/**
 * Parameters go through `plain`, which leaves out what is empty and turns the rest into text: `{
 * a: null, b: true, c: [1], d: 2 }` becomes `{ b: 'true', c: '[1]', d: 2 }`.
 */
export const facebookEvents: FacebookEvents = {
  logEvent: async (name, params, valueToSum) => {
    // The library takes the sum as its second argument, before the parameters, so the two forms
    // need separate calls. The test is for undefined, so a sum of 0 is still sent.
    if (valueToSum === undefined) facebook?.AppEventsLogger.logEvent(name, plain(params));
    else facebook?.AppEventsLogger.logEvent(name, valueToSum, plain(params));
  },
  logPurchase: async (amount, currency, params) => {
    facebook?.AppEventsLogger.logPurchase(amount, currency, plain(params));
  },
};

export const crashlytics: Crashlytics = {
  // Awaited in a block and not returned, so that the promise carries no value, as `Crashlytics`
  // declares.
  setCollectionEnabled: async (enabled) => {
    await crashes.setCrashlyticsCollectionEnabled(crashes.getCrashlytics(), enabled);
  },
  log: async (message) => crashes.log(crashes.getCrashlytics(), message),
  recordError: async (error) => crashes.recordError(crashes.getCrashlytics(), error),
  setUserId: async (id) => {
    await crashes.setUserId(crashes.getCrashlytics(), id);
  },
  setAttribute: async (name, value) => {
    await crashes.setAttribute(crashes.getCrashlytics(), name, value);
  },
};

export const performance: Performance = {
  setCollectionEnabled: async (enabled) => {
    // Not setPerformanceCollectionEnabled, which on iOS also records the addresses of all requests.
    getPerformance().dataCollectionEnabled = enabled;
  },
};
