/**
 * What the phone's version and the browser's must both offer, so that callers needn't know which
 * one they have. Every operation gives a promise, which lets a failing service reject instead of
 * throwing into the caller.
 */
export type Values = Record<string, unknown>;
type PurchaseItem = { item_id?: string; item_name?: string; item_brand?: string; item_category?: string };
type Purchase = { value: number; currency: string; items: PurchaseItem[] };

export type FirebaseAnalytics = {
  setCollectionEnabled(enabled: boolean): Promise<void>;
  setUserId(id: string): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
  logScreenView(name: string): Promise<void>;
  logEvent(name: string, params?: Values): Promise<void>;
  logPurchase(purchase: Purchase): Promise<void>;
  logBeginCheckout(purchase: Purchase): Promise<void>;
};

export type FacebookEvents = {
  /**
   * `valueToSum` comes last because it may be left out, unlike in the library's own order of
   * arguments.
   */
  logEvent(name: string, params?: Values, valueToSum?: number): Promise<void>;
  logPurchase(amount: number, currency: string, params?: Values): Promise<void>;
};

export type Crashlytics = {
  setCollectionEnabled(enabled: boolean): Promise<void>;
  log(message: string): Promise<void>;
  recordError(error: Error): Promise<void>;
  setUserId(id: string): Promise<void>;
  setAttribute(name: string, value: string): Promise<void>;
};

export type Performance = { setCollectionEnabled(enabled: boolean): Promise<void> };
