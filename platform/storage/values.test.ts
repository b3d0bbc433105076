import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { getItem, removeItem, setItem } from './values';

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
  await AsyncStorage.setItem('choice', 'from another tab');
  expect(await getItem('choice')).toBe('from another tab');
});

test('a browser that refuses to read holds nothing; a phone says that it failed', async () => {
  device.getItem.mockImplementation(full);
  await expect(getItem('unread')).rejects.toThrow('full');
  Platform.OS = 'web';
  expect(await getItem('unread')).toBeNull();
  await setItem('unread', 'written');
});
