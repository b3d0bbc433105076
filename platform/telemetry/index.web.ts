/*
 * The browser's version of the telemetry: it has the same four objects, but each operation adds a
 * note of its call to a list in memory. The list hangs on `window`, where a developer or a test
 * can read it. Oldest entries go first once it is full.
 */
import type { Crashlytics, FacebookEvents, FirebaseAnalytics, Performance } from './types';

/**
 * `args` holds the arguments as they were passed, uncopied: an object changed after the call shows
 * its later state here.
 */
type Entry = { service: string; name: string; args: unknown[] };
declare global {
  interface Window {
    __telemetry?: Entry[];
  }
}

// The browser sends nothing. What a phone would send can be read from the page.
const entries: Entry[] = [];
// The same array, not a copy. Empty it in place, for an array newly set on `window` would get no
// entries.
window.__telemetry = entries;
const MOST_ENTRIES = 1000;

/**
 * Makes the operation for one service and name. As it takes any arguments, it fits every method of
 * the types below.
 */
const recorder =
  (service: string, name: string) =>
  async (...args: unknown[]): Promise<void> => {
    entries.push({ service, name, args });
    // One call adds one entry, so removing one is enough: the 1001st pushes out the first.
    if (entries.length > MOST_ENTRIES) entries.shift();
  };

export const firebaseAnalytics: FirebaseAnalytics = {
  setCollectionEnabled: recorder('firebaseAnalytics', 'setCollectionEnabled'),
  setUserId: recorder('firebaseAnalytics', 'setUserId'),
  setUserProperty: recorder('firebaseAnalytics', 'setUserProperty'),
  logScreenView: recorder('firebaseAnalytics', 'logScreenView'),
  logEvent: recorder('firebaseAnalytics', 'logEvent'),
  logPurchase: recorder('firebaseAnalytics', 'logPurchase'),
  logBeginCheckout: recorder('firebaseAnalytics', 'logBeginCheckout'),
};

export const facebookEvents: FacebookEvents = {
  logEvent: recorder('facebookEvents', 'logEvent'),
  logPurchase: recorder('facebookEvents', 'logPurchase'),
};

export const crashlytics: Crashlytics = {
  setCollectionEnabled: recorder('crashlytics', 'setCollectionEnabled'),
  log: recorder('crashlytics', 'log'),
  recordError: recorder('crashlytics', 'recordError'),
  setUserId: recorder('crashlytics', 'setUserId'),
  setAttribute: recorder('crashlytics', 'setAttribute'),
};

export const performance: Performance = {
  setCollectionEnabled: recorder('performance', 'setCollectionEnabled'),
};
