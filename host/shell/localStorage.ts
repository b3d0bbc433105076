import * as device from '../../platform/storage';
import { config } from './config';
import { Log } from './log';

const trace = (...values: unknown[]) => {
  if (config.LOG_LOCAL_STORAGE) Log(...values);
};

/** JSON values on the device under fixed keys. */
export const LocalStorage = {
  setItem(key: string, value: unknown): Promise<void> {
    trace('LOCAL STORAGE: Setting ', key, value);
    return device.setItem(key, JSON.stringify(value));
  },
  /** The value; the text itself when it is not JSON; null when there is none. */
  async getItem<T = unknown>(key: string): Promise<T | null> {
    trace('LOCAL STORAGE: Getting ', key);
    const text = await device.getItem(key);
    if (text === null || text === undefined) return null;
    try {
      return JSON.parse(text) as T;
    } catch {
      return text as T;
    }
  },
  removeItem(key: string): void {
    device.removeItem(key).catch(() => {});
  },
  /** Overwrites in place: deleting first would lose the value when the app ends between the two steps. */
  immutableUpdate(key: string, value: unknown): Promise<void> {
    trace('LOCAL STORAGE: immutableUpdate ', key, value);
    return LocalStorage.setItem(key, value);
  },
  createInstance: () => LocalStorage,
};

/** Lays fields over the record stored under a key, writes the result and gives it back. */
export async function mergeStored<T extends object>(key: string, fields: Partial<T>): Promise<T> {
  const stored = await LocalStorage.getItem<T>(key);
  const merged = { ...(stored && typeof stored === 'object' ? stored : {}), ...fields } as T;
  LocalStorage.setItem(key, merged).catch(() => {});
  return merged;
}
