import { record } from '../../platform/read';
import { getSecret, setSecret } from '../../platform/storage/secureStore';
import { LocalStorage } from './localStorage';

export type TokenRecord = { token?: string; userId?: string } & Record<string, unknown>;

/**
 * A record on the device whose token lies in the secure store. The customer's id is kept with the token, so that it
 * never counts for another customer's record.
 */
export function createTokenStore(key: string) {
  async function write({ token, ...rest }: TokenRecord): Promise<void> {
    // Where there is no secure store the token is not kept at all: the next start asks for a new one.
    await setSecret(key, JSON.stringify({ token, userId: rest.userId })).catch(() => {});
    await LocalStorage.setItem(key, rest);
  }

  async function readToken(userId?: string): Promise<string | undefined> {
    try {
      const secret = record(JSON.parse((await getSecret(key)) ?? 'null')) as TokenRecord;
      return secret.userId === userId ? secret.token : undefined;
    } catch {
      return undefined;
    }
  }

  return {
    write,
    async read(): Promise<TokenRecord> {
      const stored = record(await LocalStorage.getItem(key).catch(() => null)) as TokenRecord;
      if (!stored.token) return { ...stored, token: await readToken(stored.userId) };
      // Earlier versions kept the token beside the rest, for all to read.
      await write(stored);
      return stored;
    },
  };
}
