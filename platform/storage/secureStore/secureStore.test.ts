/*
 * Checks which secrets outlive forgetEarlierInstallation on iOS, with a Map as the secure store.
 * Only an empty list of ordinary keys may clear them; a failed listing must leave them alone.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';

const mockKept = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKept.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockKept.set(key, value),
  deleteItemAsync: async (key: string) => void mockKept.delete(key),
}));
const store = jest.requireActual<typeof import('.')>('.');

test.each([
  ['a new installation', async () => [], null],
  ['an update', async () => ['preferences'], 'old'],
  ['an unreadable store', () => Promise.reject(new Error('Locked')), 'old'],
] as const)('on iOS %s finds only its own secrets', async (_, keys, left) => {
  Platform.OS = 'ios';
  jest.mocked(AsyncStorage.getAllKeys).mockImplementationOnce(keys as () => Promise<string[]>);
  mockKept.set('token', 'old');
  store.forgetEarlierInstallation(['token']);
  // Neither call is awaited before the next: both have to wait for the clearing, or the read would
  // find "old" and the deletion could take "new" with it.
  const first = store.getSecret('token');
  const written = store.setSecret('token', 'new');
  expect(await first).toBe(left);
  await written;
  expect(await store.getSecret('token')).toBe('new');
});
