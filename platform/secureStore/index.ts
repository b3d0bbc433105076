import * as SecureStore from 'expo-secure-store';

// The store takes letters, digits, ".", "-" and "_" only; "_" marks the code of any other character.
const storeKey = (key: string): string => key.replace(/[^A-Za-z0-9.-]/g, (c) => `_${c.charCodeAt(0).toString(16)}_`);

// Secrets stay on this device: they neither join a backup nor move to a new phone.
const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
};

export const getSecret = (key: string): Promise<string | null> => SecureStore.getItemAsync(storeKey(key), options);
export const setSecret = (key: string, value: string): Promise<void> =>
  SecureStore.setItemAsync(storeKey(key), value, options);
export const deleteSecret = (key: string): Promise<void> => SecureStore.deleteItemAsync(storeKey(key), options);
