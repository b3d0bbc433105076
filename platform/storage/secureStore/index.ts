import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

// The store takes letters, digits, ".", "-" and "_" only; "_" marks the code of any other character.
const storeKey = (key: string): string => key.replace(/[^A-Za-z0-9.-]/g, (c) => `_${c.charCodeAt(0).toString(16)}_`);

// Secrets stay on this device: they neither join a backup nor move to a new phone.
const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
};

const remove = (key: string): Promise<void> => SecureStore.deleteItemAsync(storeKey(key), options);

let begun: Promise<unknown> = Promise.resolve();

/**
 * iOS keeps secrets when the app is deleted. Where it holds no ordinary value it was just installed, and these go before
 * anything is read or written. To be called as the app loads, while nothing is stored yet.
 */
export function forgetEarlierInstallation(keys: string[]): void {
  if (Platform.OS !== 'ios') return;
  const isNew = AsyncStorage.getAllKeys().then(
    (stored) => stored.length === 0,
    () => false,
  );
  begun = isNew.then((yes) => (yes ? Promise.all(keys.map(remove)) : undefined));
}

export async function getSecret(key: string): Promise<string | null> {
  await begun;
  return SecureStore.getItemAsync(storeKey(key), options);
}

export async function setSecret(key: string, value: string): Promise<void> {
  await begun;
  await SecureStore.setItemAsync(storeKey(key), value, options);
}

export async function deleteSecret(key: string): Promise<void> {
  await begun;
  await remove(key);
}
