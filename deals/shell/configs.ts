import { list, record, text } from '../../platform/read';
import type { RouteParams } from '../../platform/routeTable';
import { getType, TYPE_CAR_FINANCE, TYPE_TRANSACTIONS } from './initialProps';
import { mergeDeepArray } from './utils';

/** A tab of the branch locators. */
export type LocatorAmenityConfig = {
  /** The amenity that the tab's places have. */
  id: number;
  /** Amenities offered as filters under the tab. */
  filters?: number[];
  showTiming?: boolean;
  configsTitle?: string;
  /** Address of the picture that marks the tab's places on the map. */
  mapMarker?: string;
};

export const LOCATOR_AMENITIES = 'locatorAmenities_v2';
export const NOTIFICATION_DOMAIN = 'notificationDomain_v2';

const defaults = {
  LIMIT: 10,
  REWARDS_PRODUCT_LIMIT: 12,
  DEFAULT_INITIAL_ROUTE: 'home',
  INITIAL_ROUTE: { [TYPE_CAR_FINANCE]: {} } as Record<string, unknown>,
  LOCATION_ROUTE: 'locations',
  LOG_ANALYTICS: false,
  LOG_LOCAL_STORAGE: false,
  ANALYTICS_PREFIX: 'brk_',
  SEARCH_LIMIT: 5,
  SOURCE: 'SDK',
  VERSION: '2.3.94',
  /** Milliseconds that a position may take. */
  LOCATION_TIMEOUT: 30_000,
  uberClientId: process.env.EXPO_PUBLIC_UBER_CLIENT_ID ?? '',
  uberServerToken: process.env.EXPO_PUBLIC_UBER_SERVER_TOKEN ?? '',
  utmTags: { utm_source: 'brisko', utm_medium: 'sdk' } as Record<string, string>,
  disabledFeatures: [] as unknown[],
  googlePlacesApiKey: process.env.EXPO_PUBLIC_GOOGLE_PLACES_KEY ?? '',
  animations: {} as Record<string, unknown>,
  [LOCATOR_AMENITIES]: [
    { id: 98, filters: [42, 41, 15, 8, 39], showTiming: true },
    { id: 39, filters: [111], showTiming: false },
  ] as LocatorAmenityConfig[],
  locatorDefaultActiveAmenityId: 98,
  DEFAULT_COUNTRY: 'Pakistan',
  BRANCH_AMENITY_ID: 98,
  locatorBranchesLimit: 200,
  templates: { discountValue: 'squared', productCard: 'halfWidth' } as Record<string, string>,
  themeConfigs: {} as Record<string, unknown>,
  shortcutLinks: ['openNow', 'brandOffers', 'maxDiscount', 'nearBy'],
  popularCitiesLimit: 8,
  defaultDealRedemptionType: 'code',
  /** How many years old a used car may be. */
  USED_CAR_YEAR_LIMIT: 5,
  USED_CAR_COST_MIN: 100_000,
  USED_CAR_COST_MAX: 500_000_000,
  CAR_FINANCE_MAX_INCOME: 99_999_999,
  CAR_FINANCE_MAX_DEPOSIT: 99_999_999,
  CAR_FINANCE_MIN_SALARIED_INCOME: 35_000,
  CAR_FINANCE_MIN_SELF_EMPLOYED_INCOME: 50_000,
  ASSOCIATION_AMENITIES_BLACKLIST: ['filters', 'Source URL'],
};

/** Keys without a built-in value that the SDK's own shell reads; features name the types of theirs as they read them. */
type RemoteKeys = {
  ownerKey?: string;
  domain?: string;
  environment?: string;
  language?: string;
  country?: string;
  sdkLevel?: string | number;
  transactionConfigs?: Record<string, { amenityIds?: number[] } | undefined>;
  /** Texts by locale and message id. */
  messages?: Record<string, Record<string, string>>;
  theme?: Record<string, string>;
  /** Addresses of pictures by title. */
  images?: Record<string, string>;
  [NOTIFICATION_DOMAIN]?: string;
  referralPlatformPrefix?: string;
  analyticsDomain?: string;
  rewardsDomain?: string;
  redemptionPromoDomain?: string;
  carFinanceDomain?: string;
  MERROW_DOMAIN?: string;
  downloadUrl?: string;
  iTunesLink?: string;
  playStoreLink?: string;
};

/** What a server sends: any of the settings, and keys of its own. */
export type Configuration = Partial<typeof defaults> & RemoteKeys & { [key: string]: unknown };

type Known = typeof defaults & RemoteKeys;

// The settings in force, shared by all roots of the process.
let configs: Known & Configuration = defaults;

/** The value under a key, or at a path such as "transactionConfigs.foodOrdering.amenityIds", as it stands right now. */
export function getConfigs<K extends keyof Known>(path: K): Known[K];
export function getConfigs<K extends keyof Known>(path: K, fallback: NonNullable<Known[K]>): NonNullable<Known[K]>;
export function getConfigs<T = unknown>(path: string): T | undefined;
export function getConfigs<T>(path: string, fallback: T): T;
export function getConfigs(path: string, fallback?: unknown): unknown {
  const steps = path.match(/[^.[\]]+/g) ?? [];
  const value = steps.reduce<unknown>((found, step) => (found as Record<string, unknown> | null)?.[step], configs);
  return value === undefined ? fallback : value;
}

export const getConfigsByKeys = (keys: string[] = []): Record<string, unknown> =>
  Object.fromEntries(keys.map((key) => [key, configs[key]]));

/** The variant that a family of screens or widgets is shown in. */
export const getTemplate = (family: string): string | undefined => configs.templates?.[family];
export const getThemeConfigs = <T = unknown>(name: string) => configs.themeConfigs?.[name] as T | undefined;
export const isDisabledFeature = (id: unknown): boolean =>
  Array.isArray(configs.disabledFeatures) && configs.disabledFeatures.includes(id);

/** A type's first route as it is configured: a name, or a record of name and parameters. */
export const getInitialRoute = <T = string>(type: string | undefined = getType()): T =>
  (configs.INITIAL_ROUTE?.[type || getType() || ''] || configs.DEFAULT_INITIAL_ROUTE) as T;
/** A type's first route with its parameters: a configuration gives either the route's name alone or both. */
export function getFirstRoute(type?: string): { name?: string; params?: RouteParams } {
  const route = getInitialRoute<string | { name?: string; params?: RouteParams }>(type);
  return typeof route === 'string' ? { name: route } : { name: text(route.name), params: record(route.params) };
}
export const getTransactionInitialRoute = (): string =>
  getType() === TYPE_TRANSACTIONS ? configs.DEFAULT_INITIAL_ROUTE : 'transactionListing';

/** A locator tab as the server sent it. A null in it removes a built-in value, such as the tab's filters. */
const readAmenity = (value: unknown) =>
  typeof value === 'object' && value !== null ? (value as LocatorAmenityConfig) : undefined;

/** The settings as they would be with a configuration applied: whole values replace one another, key by key. */
function mergeConfigs(configuration: Configuration): Known & Configuration {
  const amenities = list(configuration[LOCATOR_AMENITIES], readAmenity);
  return {
    ...configs,
    ...configuration,
    [LOCATOR_AMENITIES]: mergeDeepArray(configs[LOCATOR_AMENITIES], amenities, 'id'),
  } as Known & Configuration;
}

/** Forgets every configuration: each start begins from the built-in values. */
export function resetConfigs(): void {
  configs = defaults;
}

export function setConfigs(configuration: Configuration): void {
  configs = mergeConfigs(configuration);
}
