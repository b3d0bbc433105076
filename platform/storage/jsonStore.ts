import * as device from './values';

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

// Shared by all stores, since both apps write some of the same records.
const queues = new Map<string, Promise<unknown>>();

/** Runs the work on a key after everything asked for before. */
function inTurn<T>(key: string, work: () => Promise<T>): Promise<T> {
  const before = queues.get(key) ?? Promise.resolve();
  const next = before.then(work, work);
  queues.set(key, next);
  const done = () => queues.get(key) === next && queues.delete(key);
  next.then(done, done);
  return next;
}

async function read<T>(key: string): Promise<T | null> {
  const text = await device.getItem(key);
  return text === null || text === undefined ? null : parse(text);
}

function parse<T>(text: string): T {
  try {
    return JSON.parse(text) as T;
  } catch {
    return text as T;
  }
}

export type JsonStore = ReturnType<typeof createJsonStore>;

/**
 * JSON values on the device. What is done to one key happens in the order in which it was asked for. What the device
 * can't write lasts as long as the app runs, and is written once there is room again.
 */
export function createJsonStore({
  prefix = '',
  trace = () => {},
}: {
  prefix?: string;
  trace?: (step: string, key: string, value?: unknown) => void;
} = {}) {
  const store = {
    /** The value; the text itself when it is not JSON; null when there is none. */
    getItem<T = unknown>(key: string): Promise<T | null> {
      trace('Getting', key);
      return inTurn(prefix + key, () => read<T>(prefix + key));
    },
    setItem(key: string, value: unknown): Promise<void> {
      trace('Setting', key, value);
      return inTurn(prefix + key, () => device.setItem(prefix + key, JSON.stringify(value)));
    },
    removeItem(key: string): Promise<void> {
      return inTurn(prefix + key, () => device.removeItem(prefix + key));
    },
    /**
     * Names how a value that the device couldn't write is joined with what another tab writes under its key. Any other
     * gives way to the newer one.
     */
    joinNewer<T>(key: string, join: (kept: T, newer: T) => T): void {
      device.joinNewer(prefix + key, (kept, newer) => JSON.stringify(join(parse(kept), parse(newer))));
    },
    /** Reads, changes and writes a value as one step, and gives it back. */
    update<T>(key: string, change: (stored: T | null) => T): Promise<T> {
      return inTurn(prefix + key, async () => {
        const value = change(await read<T>(prefix + key));
        trace('Updating', key, value);
        await device.setItem(prefix + key, JSON.stringify(value));
        return value;
      });
    },
    /** Lays fields over the record under a key. */
    merge: <T extends object>(key: string, fields: Partial<T>): Promise<T> =>
      store.update<T>(key, (stored) => ({ ...(isRecord(stored) ? stored : {}), ...fields }) as T),
  };
  return store;
}
