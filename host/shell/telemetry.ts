import { crashlytics, facebookEvents, firebaseAnalytics, performance } from '../../platform/telemetry';
import { config } from './config';
import { Log, Warn } from './log';

type Params = Record<string, unknown>;
export type Purchase = { title: string; type: string; id: number | string; price: number; brand: string };

let allowed = false;

type User = { id?: number | string } & Params;
/** Remembered until telemetry is allowed: a restored sign-in is known earlier. */
let user: User | undefined;

/** Nothing is sent until this was called with true, and then only who the user is of all that was before. */
export const setIsAllowed = (isAllowed: boolean) => {
  allowed = isAllowed;
  if (allowed && user) void setUser(user);
};

/** Sends without letting the caller wait, and without failing when the service does. */
const quietly =
  <A extends unknown[]>(send: (...args: A) => Promise<void>) =>
  (...args: A): Promise<void> =>
    send(...args).catch(Warn);

const trace = (message: string, ...values: unknown[]) => {
  if (config.LOG_ANALYTICS) Log(`ANALYTICS: ${message}`, ...values);
};

export const initAnalytics = quietly(async () => {
  trace('INITIALIZING');
  if (allowed) await firebaseAnalytics.setCollectionEnabled(true);
});

export const setUser = quietly(async (next: User) => {
  user = next;
  const { id, ...properties } = next;
  trace('SETTING USER:', id);
  if (!allowed || !id) return;
  await firebaseAnalytics.setUserId(String(id));
  for (const [name, value] of Object.entries(properties)) await firebaseAnalytics.setUserProperty(name, String(value));
});

/** @public */
export const setUserId = quietly(async (id?: number | string) => {
  trace('SETTING USER ID:', id);
  if (allowed && id) await firebaseAnalytics.setUserId(String(id));
});

export const logScreen = quietly(async (route: { name: string; params?: Params }, extra: Params = {}) => {
  const params = { ...route.params, ...extra };
  trace('LOGGING SCREEN:', route.name, params);
  if (!allowed) return;
  await firebaseAnalytics.logScreenView(route.name);
  await firebaseAnalytics.logEvent(route.name, params);
  await facebookEvents.logEvent(route.name, params);
});

export const logEvent = quietly(async (name: string, params?: Params) => {
  trace('LOGGING EVENT:', name, params);
  if (!allowed) return;
  await firebaseAnalytics.logEvent(name, params);
  await facebookEvents.logEvent(name, params ?? {});
});

const item = ({ brand, id, title, type }: Purchase) => ({
  item_brand: brand,
  item_id: String(id),
  item_name: title,
  item_category: type,
});

/** @public */
export const logPurchase = quietly(async (purchase: Purchase) => {
  trace('LOGGING PURCHASE:', purchase);
  if (!allowed) return;
  const { title, type, id, price } = purchase;
  await facebookEvents.logPurchase(price, 'PKR', { title, type, id, price });
  await firebaseAnalytics.logPurchase({ value: price, currency: 'PKR', items: [item(purchase)] });
});

/** @public */
export const logInitiateCheckout = quietly(async (purchase: Purchase) => {
  trace('LOGGING INITIATE CHECKOUT:', purchase);
  if (!allowed) return;
  const { title, type, id, price } = purchase;
  await facebookEvents.logEvent(
    'fb_mobile_initiated_checkout',
    { content: title, contentId: id, contentType: type, currency: 'PKR', numItems: 1 },
    price,
  );
  await firebaseAnalytics.logBeginCheckout({ value: price, currency: 'pkr', items: [item(purchase)] });
});

// --- Crash reports and performance, which wait for no permission -----------------------------------------------------

export const initCrashlytics = quietly(() => crashlytics.setCollectionEnabled(true));
export const initPerformance = quietly(() => performance.setCollectionEnabled(true));
/** @public */
export const log = quietly(crashlytics.log);
export const recordError = quietly(crashlytics.recordError);

export const setProps = quietly(async (props: Params) => {
  for (const [name, value] of Object.entries(props)) {
    if (name === 'uid') await crashlytics.setUserId(String(value));
    else await crashlytics.setAttribute(name, String(value));
  }
});

export const setUserProperties = quietly(
  async ({ id, email = '', name = '' }: { id?: string; email?: string; name?: string }) => {
    if (id) await setProps({ uid: id, id, name, email });
  },
);
