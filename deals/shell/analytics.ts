import { getConfigs } from './configs';
import { Log } from './log';

type Params = Record<string, unknown>;

// Both are read once, when the code loads: no configuration switches events on in the middle of a start.
const isLogged = getConfigs('LOG_ANALYTICS');
const prefix = getConfigs('ANALYTICS_PREFIX');

/** The SDK calls no analytics service. What happens in it goes to its log, when that is switched on. */
const trace = (...values: unknown[]): void => {
  if (isLogged) Log('ANALYTICS: ', ...values);
};

/** @public */
export const initAnalytics = (): void => trace('INITIALIZING');
/** @public */
export const setUserId = (id?: string): void => trace('SETTING USER ID:', id);
export const logEvent = async (name: string, data?: Params): Promise<void> =>
  trace('LOGGING EVENT:', prefix + name, data);
/** @public */
export const logScreen = async (route: { routeName: string; params?: Params }, params: Params = {}): Promise<void> =>
  trace('LOGGING SCREEN:', prefix + route.routeName, { ...route.params, ...params });
