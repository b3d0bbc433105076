import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { clearFiles } from '../../../platform/device/pickedFiles';
import { deleteSecret, getSecret, setSecret } from '../../../platform/storage/secureStore';
import type { RegisteredStore } from '../../../platform/store';
import { startInsurer } from '../../../sandbox/testing';
import { hearRefusedToken, removeAuthenticationHeader, request } from '../../shell/request';
import { configureAppStore } from '../../shell/store';
import { setFingerPrint } from '../fingerPrint/actions';
import { fingerPrint } from '../fingerPrint/domain';
import { AUTH_TOKEN, CURRENT_USER } from './api';
import { getCredentials } from './credentials';
import { auth, authentication, expire, fetchLocal, hold, signOut } from './domain';
import type { SignInCredentials } from './types';

let server: ReturnType<typeof startInsurer>;
let store: RegisteredStore;

/** The app as after a start: what the device holds stays, the rest is new. */
function start() {
  removeAuthenticationHeader();
  store = configureAppStore() as unknown as RegisteredStore;
  fingerPrint.register(store);
  authentication.register(store);
}
const state = () => authentication.select(store.getState());

async function signIn(credentials: SignInCredentials) {
  store.dispatch(auth({ password: 'quillo123', ...credentials }));
  await waitFor(() => expect(state().submitting).toBe(false));
}
async function restore() {
  start();
  store.dispatch(fetchLocal());
  await waitFor(() => expect(state()).toMatchObject({ localChecked: true, userChecked: true }));
}

beforeEach(async () => {
  server = startInsurer();
  global.fetch = server.fetch as typeof fetch;
  await AsyncStorage.clear();
  await deleteSecret(AUTH_TOKEN);
  start();
});

test.each([
  ['a wrong password', { id: 'ayesha@example.com', password: 'x' }, 'P'],
  ['an unknown id', { id: 'nobody@example.com' }, 'U'],
  ['an unverified account', { id: 'hina@example.com' }, 'S'],
  ['an id of another provider', { userId: 'fb-1001', provider: 'google', password: '' }, 'U'],
])('%s is refused with its code', async (_, credentials, error) => {
  await signIn(credentials);
  expect(state()).toMatchObject({ error, authenticated: false, currentUser: null });
});

test('a failed request and a customer record that fails to load leave nobody signed in', async () => {
  await server.insurer.switch({ path: '/public/qv2/login', mode: 'fail', times: 1 });
  await signIn({ id: 'ayesha@example.com' });
  expect(state().error).toMatchObject({ kind: 'offline' });
  await server.insurer.switch({ path: '/public/qv2/detail', mode: 'answer', answer: { status: '200' }, times: 1 });
  await signIn({ id: 'ayesha@example.com' });
  expect(state()).toMatchObject({
    error: 'Something went wrong on fetching user detail',
    authenticated: false,
  });
});

test('only a kept sign-in leaves something on the device and is restored', async () => {
  await signIn({ id: ' ayesha@example.com ' });
  expect(state()).toMatchObject({ authenticated: true, currentUser: { name: 'Ayesha Siddiqui', loginType: 'D ' } });
  expect(state().currentUser?.status).toMatchObject({ conventionalCount: 2, islamicCount: 0 });
  expect([await getSecret(AUTH_TOKEN), await AsyncStorage.getItem(CURRENT_USER)]).toEqual([null, null]);
  await restore();
  expect(state()).toMatchObject({ authenticated: false, resetTheme: true });

  await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
  await restore();
  expect(state()).toMatchObject({ authenticated: true, currentUser: { name: 'Ayesha Siddiqui' } });
});

test.each([
  ['breaks off', { mode: 'fail' }, true],
  ['fails', { mode: 'http500' }, true],
  ['is refused', { mode: 'http400' }, false],
  ['brings no customer', { mode: 'answer', answer: { status: 'N' } }, false],
] as const)('a kept sign-in whose request for the details %s', async (_, fault, isSignedIn) => {
  await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
  await waitFor(async () => expect(await AsyncStorage.getItem(CURRENT_USER)).toContain('Ayesha'));
  await server.insurer.switch({ path: '/public/qv2/detail', ...fault, times: 1 });
  await restore();
  await waitFor(() => expect(server.insurer.requests('/public/qv2/detail')).toHaveLength(2));
  await server.insurer.settled();
  await waitFor(() => expect(state().authenticated).toBe(isSignedIn));
});

test('a kept sign-in whose details the server failed to give asks again when the customer returns', async () => {
  await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
  await waitFor(async () => expect(await AsyncStorage.getItem(CURRENT_USER)).toContain('Ayesha'));
  await server.insurer.switch({ path: '/public/qv2/detail', mode: 'http500', times: 1 });
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  await restore();
  await waitFor(() => expect(listen).toHaveBeenCalled());
  listen.mock.calls[0]?.[1]('active');
  await waitFor(() => expect(server.insurer.requests('/public/qv2/detail')).toHaveLength(3));
});

test.each(['{"userId":"ayesha@example.com"}', '{"userId":', 'null'])(
  'a kept sign-in outlives the stored customer %s',
  async (stored) => {
    await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
    await waitFor(async () => expect(await AsyncStorage.getItem(CURRENT_USER)).toContain('Ayesha'));
    await AsyncStorage.setItem(CURRENT_USER, stored);
    await restore();
    expect(state()).toMatchObject({ authenticated: true, currentUser: { name: 'Ayesha Siddiqui' } });
    await waitFor(async () => expect(await AsyncStorage.getItem(CURRENT_USER)).toContain('Ayesha Siddiqui'));
  },
);

test('a token that an older version left in the clear is moved and still signs in', async () => {
  await signIn({ id: 'ayesha@example.com' });
  const token = [...server.insurer.world.sessions.keys()][0] as string;
  await AsyncStorage.multiSet([
    [AUTH_TOKEN, JSON.stringify(token)],
    ['remember-user', 'true'],
  ]);
  await restore();
  await waitFor(() => expect(state().authenticated).toBe(true));
  expect([await AsyncStorage.getItem(AUTH_TOKEN), await getSecret(AUTH_TOKEN)]).toEqual([null, token]);
});

test('signing out while the customer record is on its way brings nobody back', async () => {
  await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
  await server.insurer.switch({ path: '/public/qv2/detail', mode: 'slow', ms: 60 });
  const answer = { status: 200, response: { sub_user_id: 'ayesha@example.com' } }; // given before the session ended
  await server.insurer.switch({ path: '/public/qv2/detail', mode: 'answer', answer });
  store.dispatch(auth({ id: 'ayesha@example.com', password: 'quillo123', keepLoggedIn: true }));
  await waitFor(() => expect(server.insurer.requests('/public/qv2/detail')).toHaveLength(2));
  store.dispatch(signOut({ id: 'ayesha@example.com' }));
  await waitFor(() => expect(state().signedOut).toBe(true));
  await server.insurer.settled();
  expect(state()).toMatchObject({ authenticated: false, currentUser: null });
  expect([await getSecret(AUTH_TOKEN), await AsyncStorage.getItem(CURRENT_USER)]).toEqual([null, null]);
});

test("a customer's late record doesn't pass for that of the one who is signing in", async () => {
  await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
  await waitFor(async () => expect(await AsyncStorage.getItem(CURRENT_USER)).toContain('Ayesha'));
  await AsyncStorage.removeItem(CURRENT_USER);
  start();
  await server.insurer.switch({ path: '/public/qv2/detail', mode: 'slow', ms: 200 });
  await server.insurer.switch({ path: '/public/qv2/login', mode: 'slow', ms: 400 });
  store.dispatch(fetchLocal());
  await waitFor(() => expect(server.insurer.requests('/public/qv2/detail')).toHaveLength(2));
  const seen = new Set<string | undefined>();
  store.subscribe(() => seen.add(state().currentUser?.name));
  await signIn({ id: 'sana@example.com' });
  expect([...seen].filter(Boolean)).toEqual(['Sana Malik']);
});

test.each([{ mode: 'fail' }, { mode: 'answer', answer: { status: 'N' } }] as const)(
  'a sign-in whose request for the details meets %j lets nobody in at the next start',
  async (fault) => {
    const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));
    jest.mocked(setSecret).mockImplementationOnce((...entry) => wait(100).then(() => setSecret(...entry)));
    await server.insurer.switch({ path: '/public/qv2/detail', ...fault, times: 1 });
    await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
    await wait(150); // the device was slower than the server
    await restore();
    expect(state()).toMatchObject({ authenticated: false, currentUser: null });
  },
);

test('what the device keeps of one customer is not shown to the next', async () => {
  await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
  await waitFor(async () => expect(await AsyncStorage.getItem(CURRENT_USER)).toContain('Ayesha'));
  await server.insurer.switch({ path: '/public/qv2/detail', mode: 'fail', times: 1 });
  await signIn({ id: 'sana@example.com', keepLoggedIn: true });
  expect(await AsyncStorage.getItem(CURRENT_USER)).toBeNull();
});

test('a device that refuses the new token keeps neither the last one nor the customer', async () => {
  await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
  jest.mocked(setSecret).mockRejectedValueOnce(new Error('full'));
  await signIn({ id: 'sana@example.com', keepLoggedIn: true });
  await waitFor(async () => expect(await AsyncStorage.getItem(CURRENT_USER)).toContain('Sana'));
  await restore();
  expect(state()).toMatchObject({ authenticated: false, currentUser: null });
  await waitFor(async () => expect(await AsyncStorage.getItem(CURRENT_USER)).toBeNull());
});

describe('a Token that the server refuses', () => {
  const refused = () => request({ url: '/public/client/T/proposals' }).catch(() => {});
  beforeEach(async () => {
    hearRefusedToken(() => store.dispatch(expire()));
    await signIn({ id: 'ayesha@example.com', keepLoggedIn: true });
  });

  test('ends the session in memory, once nothing holds it', async () => {
    await server.insurer.expire();
    store.dispatch(hold(true));
    await refused();
    expect(state()).toMatchObject({ authenticated: true, expired: false });
    store.dispatch(hold(false));
    expect(state()).toMatchObject({ authenticated: false, expired: true, currentUser: null });
    expect(await getSecret(AUTH_TOKEN)).toBeTruthy();
    await signIn({ id: 'ayesha@example.com' });
    expect(state()).toMatchObject({ authenticated: true, expired: false });
  });

  test('ends nothing once the customer who held the session has signed in anew', async () => {
    await server.insurer.expire();
    store.dispatch(hold(true));
    await refused();
    await signIn({ id: 'ayesha@example.com' });
    store.dispatch(hold(false));
    expect(state()).toMatchObject({ authenticated: true, expired: false });
  });

  test('takes the stored customer along, unless they have signed in anew in another tab', async () => {
    const isStored = async () => (await AsyncStorage.getItem(CURRENT_USER)) !== null;
    await waitFor(async () => expect(await isStored()).toBe(true));
    const token = await getSecret(AUTH_TOKEN);
    await setSecret(AUTH_TOKEN, 'a newer one');
    store.dispatch(expire());
    await new Promise((done) => setTimeout(done, 50));
    expect(await isStored()).toBe(true);

    await setSecret(AUTH_TOKEN, String(token));
    await restore();
    await server.insurer.expire();
    await refused();
    await waitFor(async () => expect(await isStored()).toBe(false));
    expect(await getSecret(AUTH_TOKEN)).toBe(token);
  });

  test('leaves what was picked for its customer, until another one comes or the customer signs out', async () => {
    const clearings = jest.mocked(clearFiles).mockClear().mock.calls;
    for (const [id, cleared] of [['ayesha@example.com', 0] as const, ['sana@example.com', 1] as const]) {
      await server.insurer.expire();
      await refused();
      expect(state().expired).toBe(true);
      await signIn({ id });
      expect(clearings).toHaveLength(cleared);
    }
    store.dispatch(signOut({ id: 'sana@example.com' }));
    await waitFor(() => expect(clearings).toHaveLength(2));
  });

  test('ends nothing when a newer one is in use, or when the request failed for another reason', async () => {
    await server.insurer.switch({ path: '/proposals', mode: 'slow', ms: 50 });
    await server.insurer.expire();
    const late = refused();
    await signIn({ id: 'ayesha@example.com' });
    await late;
    await server.insurer.switch({ path: '/proposals', mode: 'http500', times: 1 });
    await refused();
    await server.insurer.switch({ path: '/proposals', mode: 'fail', times: 1 });
    await refused();
    expect(state()).toMatchObject({ authenticated: true, expired: false });
  });

  test('is signed out; a sign-out that failed leaves the customer signed in', async () => {
    await server.insurer.switch({ path: '/public/qv2/logout', mode: 'no', times: 1 });
    store.dispatch(signOut({ id: 'ayesha@example.com' }));
    await waitFor(() => expect(state()).toMatchObject({ signOutFailed: true, authenticated: true }));
    expect(await getSecret(AUTH_TOKEN)).toBeTruthy();
    await server.insurer.expire();
    store.dispatch(signOut({ id: 'ayesha@example.com' }));
    await waitFor(() => expect(state()).toMatchObject({ signedOut: true, expired: false, signOutFailed: false }));
    expect([await getSecret(AUTH_TOKEN), await AsyncStorage.getItem(CURRENT_USER)]).toEqual([null, null]);
  });
});

test("the fingerprint's stored sign-in outlives its owner's sign-ins, and ends with another's", async () => {
  store.dispatch(setFingerPrint({ id: 'Ayesha@Example.com', password: 'quillo123', provider: 'D' }));
  await waitFor(() => expect(fingerPrint.select(store.getState()).fingerPrintEnabled).toBe(true));
  await signIn({ id: 'ayesha@example.com' });
  expect(await getCredentials()).toEqual({ username: 'ayesha@example.com', password: 'quillo123', loginType: 'D' });

  const bilal = { userId: 'fb-1001', provider: 'facebook', password: undefined };
  const isEnabled = () => fingerPrint.select(store.getState()).fingerPrintEnabled;
  await signIn(bilal);
  expect(state().currentUser?.name).toBe('Bilal Ahmed');
  await waitFor(async () => expect(await getCredentials()).toBeNull());
  expect(isEnabled()).toBe(false);

  store.dispatch(setFingerPrint({ id: 'FB-1001', password: '', provider: 'F' }));
  await waitFor(() => expect(isEnabled()).toBe(true));
  await signIn(bilal);
  expect(isEnabled()).toBe(true);
});

test('a refused fingerprint sign-in turns itself off', async () => {
  store.dispatch(setFingerPrint({ id: 'ayesha@example.com', password: 'old', provider: 'D' }));
  await signIn({ id: 'ayesha@example.com', password: 'old', isFingerPrintLogin: true });
  expect(state().error).toBe('F');
  await waitFor(async () => expect(await getCredentials()).toBeNull());
});
