import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState, Platform } from 'react-native';
import { onAnyStoredElsewhere } from './storedElsewhere';

/** What the device has refused to write so far; null where it refused to remove something. */
const unwritten = new Map<string, string | null>();

type Join = (kept: string, newer: string) => string;
const joins = new Map<string, Join>();

/** What the device refused to write gives way to what another tab writes. Under this key the two are joined instead. */
export const joinNewer = (key: string, join: Join): void => void joins.set(key, join);

// Registered as the app loads, so that it runs before the listeners that read the value then.
onAnyStoredElsewhere((key, newer) => {
  const kept = unwritten.get(key);
  const join = joins.get(key);
  if (kept && newer && join) unwritten.set(key, join(kept, newer));
  else unwritten.delete(key);
});

export async function getItem(key: string): Promise<string | null> {
  const kept = unwritten.get(key);
  if (kept !== undefined) return kept;
  try {
    return await AsyncStorage.getItem(key);
  } catch (error) {
    // A browser that blocks cookies holds nothing. A phone does, and it must not be written over.
    if (Platform.OS === 'web') return null;
    throw error;
  }
}

const write = (key: string, value: string | null): Promise<void> =>
  value === null ? AsyncStorage.removeItem(key) : AsyncStorage.setItem(key, value);

const forget = (key: string, value: string | null) => void (unwritten.get(key) === value && unwritten.delete(key));

/** Once the device takes something again, there may be room for what it has refused before. */
function writeRest(): void {
  for (const [key, value] of unwritten)
    write(key, value).then(
      () => forget(key, value),
      () => {},
    );
}

// The system may end an app that is left.
AppState.addEventListener('change', writeRest);

async function keep(key: string, value: string | null): Promise<void> {
  // From now on another try is one with the newest value.
  if (unwritten.has(key)) unwritten.set(key, value);
  try {
    await write(key, value);
  } catch {
    unwritten.set(key, value);
    return;
  }
  forget(key, value);
  writeRest();
}

export const setItem = (key: string, value: string): Promise<void> => keep(key, value);
export const removeItem = (key: string): Promise<void> => keep(key, null);
