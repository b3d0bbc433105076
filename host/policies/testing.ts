import { startInsurer } from '../../sandbox/testing';
import { getUser, signIn } from '../account/authentication/api';
import { setAuthenticationHeader } from '../shell/request';
import { configureAppStore } from '../shell/store';

/** A customer signed in at an insurer of the test's own, and a store. */
export async function startSession(id = 'rehman@example.com') {
  const { fetch, insurer } = startInsurer();
  global.fetch = fetch as typeof global.fetch;
  const { token } = await signIn({ id, password: 'quillo123' });
  setAuthenticationHeader(String(token));
  const { response: user } = await getUser();
  return { insurer, user, store: configureAppStore() };
}

/** Waits until a value of the store is there. */
export async function until<T>(read: () => T | false | undefined | null): Promise<T> {
  for (let tries = 0; tries < 200; tries += 1) {
    const value = read();
    if (value) return value;
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  throw new Error('Waited in vain');
}
