import { deleteSecret, getSecret, setSecret } from '../../../platform/storage/secureStore';
import type { StoredCredentials } from './types';

export const CREDENTIALS = 'fingerprint-credentials';

/** `secret` is the JSON text of {password, provider}. The name is kept in lower case, as sign-in sends it. */
export async function setCredentials(userName: string, secret: string): Promise<true> {
  await setSecret(CREDENTIALS, JSON.stringify({ username: userName.trim().toLowerCase(), secret }));
  return true;
}

export async function getCredentials(): Promise<StoredCredentials | null> {
  const entry = await getSecret(CREDENTIALS);
  if (!entry) return null;
  const { username, secret } = JSON.parse(entry) as { username?: string; secret: string };
  if (!username) return null;
  const { password, provider } = JSON.parse(secret) as { password: string; provider: string };
  return { username, password, loginType: provider };
}

export const resetCredentials = () => deleteSecret(CREDENTIALS);
