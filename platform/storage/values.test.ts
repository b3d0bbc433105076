/*
 * Checks that a value the device refuses is held in memory, read from there and written later, and
 * how it fares against another tab or a failed read. The AsyncStorage mock plays the refusing
 * device. What is held lives in the module and outlasts a test, so each test uses keys of its own.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { onAnyStoredElsewhere } from './storedElsewhere';
import { getItem, joinNewer, removeItem, setItem } from './values';

jest.mock('./storedElsewhere', () => ({ onAnyStoredElsewhere: jest.fn() }));
/**
 * Loading `values` registers its listener, so the mock's first call holds it; calling it plays
 * another tab.
 */
const hear = jest.mocked(onAnyStoredElsewhere).mock.calls[0]?.[0];

const full = () => Promise.reject(new Error('full'));
const device = jest.mocked(AsyncStorage);
const system = Platform.OS;
afterEach(() => {
  Platform.OS = system;
});

test('what the device refuses to write or remove holds until it takes it', async () => {
  await setItem('choice', 'old');
  device.setItem.mockImplementationOnce(full);
  await setItem('choice', 'new');
  expect(await getItem('choice')).toBe('new');

  device.removeItem.mockImplementationOnce(full);
  await removeItem('choice');
  expect(await getItem('choice')).toBeNull();
  expect(await AsyncStorage.getItem('choice')).toBe('old');

  await setItem('choice', 'newest');
  // Written past `setItem`: it can only be read back if the successful write before it has dropped
  // the removal held for the key.
  await AsyncStorage.setItem('choice', 'from another tab');
  expect(await getItem('choice')).toBe('from another tab');
});

test('what the device refused is written once it takes something again, in its newest form', async () => {
  device.setItem.mockImplementationOnce(full);
  await setItem('doubt', 'old');
  device.setItem.mockImplementationOnce(full);
  await setItem('doubt', 'new');
  expect(await AsyncStorage.getItem('doubt')).toBeNull();
  await setItem('other', 'one');
  // `setItem` doesn't wait for the retries it starts, so they get their turn here.
  await new Promise((done) => setTimeout(done));
  expect(await AsyncStorage.getItem('doubt')).toBe('new');
});

test('what the device refused gives way to what another tab writes, or is joined with it', async () => {
  joinNewer('joined', (kept, newer) => `${kept} and ${newer}`);
  const writeElsewhere = async (key: string) => {
    await AsyncStorage.setItem(key, 'theirs');
    hear?.(key, 'theirs');
    return getItem(key);
  };
  for (const key of ['plain', 'joined']) {
    device.setItem.mockImplementationOnce(full);
    await setItem(key, 'ours');
  }
  expect(await writeElsewhere('plain')).toBe('theirs');
  expect(await writeElsewhere('joined')).toBe('ours and theirs');

  // A refused removal is held as null, which is not joined: the other tab's text stands alone.
  device.removeItem.mockImplementationOnce(full);
  await removeItem('joined');
  expect(await writeElsewhere('joined')).toBe('theirs');
});

test('a browser that refuses to read holds nothing; a phone says that it failed', async () => {
  device.getItem.mockImplementation(full);
  await expect(getItem('unread')).rejects.toThrow('full');
  Platform.OS = 'web';
  expect(await getItem('unread')).toBeNull();
  await setItem('unread', 'written');
});
