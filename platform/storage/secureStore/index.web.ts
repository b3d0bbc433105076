// Values lie encrypted in localStorage. Their key lies in IndexedDB and can't be read out, only used by this origin.

const PREFIX = 'secret/';
const memory = new Map<string, string>();

const settled = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function openKey(): Promise<CryptoKey | null> {
  if (!globalThis.crypto?.subtle) return null; // plain http
  try {
    const opening = indexedDB.open('secure-store', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
    const database = await settled(opening);
    const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    // Looking and writing in one transaction: two tabs opened together end with the same key.
    const keys = database.transaction('keys', 'readwrite').objectStore('keys');
    const stored: CryptoKey | undefined = await settled(keys.get('main'));
    if (!stored) await settled(keys.put(fresh, 'main'));
    database.close();
    return stored ?? fresh;
  } catch {
    return null; // no database in some private windows: secrets last as long as the page
  }
}

let opened: Promise<CryptoKey | null> | undefined;
const getKey = () => {
  opened ??= openKey();
  return opened;
};

const toText = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (c) => c.charCodeAt(0));
// The name is sealed in with the value, so that values can't be swapped between names.
const seal = (iv: Uint8Array<ArrayBuffer>, name: string) => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(name),
});

/** A browser clears everything of a site at once. */
export const forgetEarlierInstallation = (_: string[]): void => {};

export async function getSecret(key: string): Promise<string | null> {
  const cryptoKey = await getKey();
  if (!cryptoKey) return memory.get(key) ?? null;
  const [iv, data] = localStorage.getItem(PREFIX + key)?.split('.') ?? [];
  if (!iv || !data) return null;
  try {
    return new TextDecoder().decode(await crypto.subtle.decrypt(seal(toBytes(iv), key), cryptoKey, toBytes(data)));
  } catch {
    return null; // the key is gone: the browser cleared its database alone
  }
}

export async function setSecret(key: string, value: string): Promise<void> {
  const cryptoKey = await getKey();
  if (!cryptoKey) {
    memory.set(key, value);
    return;
  }
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt(seal(iv, key), cryptoKey, new TextEncoder().encode(value));
  localStorage.setItem(PREFIX + key, `${toText(iv)}.${toText(new Uint8Array(data))}`);
}

export async function deleteSecret(key: string): Promise<void> {
  memory.delete(key);
  localStorage.removeItem(PREFIX + key);
}
