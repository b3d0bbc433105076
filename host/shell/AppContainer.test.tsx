/*
 * Runs the real AppContainer with a real store against a sandbox insurer, and replaces only the
 * navigator by a mock. The tests seed the device's storage, start the app, dispatch sign-ins and
 * sign-outs, and then read the store, the mock's props or the server's requests. Storage and mocks
 * are shared within the file, so a test that changes a mock's behaviour has to put it back. Views
 * are unmounted at the end of each run, which also lets one test start the app several times.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { deleteToken } from '../../platform/messaging';
import * as device from '../../platform/storage/values';
import { startInsurer } from '../../sandbox/testing';
import { selectAuthenticationDomain, useCurrentUser } from '../account/authentication';
import { auth, setCurrentUser, signOut, UPDATE_STATUS } from '../account/authentication/domain';
import { ThemeProvider } from '../kit/theme';
import { AppContainer } from './AppContainer';
import { type AppType, preferences, useFamily } from './preferences';
import { configureAppStore } from './store';
import { userInformation } from './userInformation';

/**
 * Jest lifts the mock below above the imports and lets its factory use an outer variable only if
 * the name begins with "mock".
 */
const mockNavigator = jest.fn((_props: unknown) => null);
// The arrow looks mockNavigator up when it is drawn. Handing the function over directly would read
// it before it is set, since the factory runs during the imports.
jest.mock('./navigation/AppNavigator', () => ({ AppNavigator: (props: unknown) => mockNavigator(props) }));

async function start(stored: Record<string, unknown>, server = startInsurer()) {
  mockNavigator.mockClear();
  global.fetch = server.fetch as typeof fetch;
  // Storage is filled before the store and the view exist, because the app reads it as it starts.
  for (const [name, value] of Object.entries(stored))
    await device.setItem(`varnel/localStorage/${name}`, JSON.stringify(value));
  const store = configureAppStore();
  const view = render(
    <Provider store={store}>
      <ThemeProvider>
        <AppContainer />
      </ThemeProvider>
    </Provider>,
  );
  // The navigator is drawn only when the first route is chosen and the stored sign-in is read, so
  // its first call marks the end of the start.
  await waitFor(() => expect(mockNavigator).toHaveBeenCalled());
  return { store, view };
}

/** Signs in a customer with these counts: policies, then proposals, the conventional ones first. */
async function startAs(counts: readonly number[], appType?: AppType) {
  const server = startInsurer();
  // The order matters: [2, 0, 0, 1] means two conventional policies and one takaful proposal.
  const [conv_policy, tkf_policy, cnv_proposals, tkf_proposals] = counts;
  const response = { sub_user_id: 'x', noti_unread_count: 1, conv_policy, tkf_policy, cnv_proposals, tkf_proposals };
  await server.insurer.switch({ path: '/public/qv2/detail', mode: 'answer', answer: { status: 200, response } });
  const started = await start({ UserPreferences: appType ? { appType } : null }, server);
  const signIn = async () => {
    await act(async () => void started.store.dispatch(auth({ id: 'ayesha@example.com', password: 'quillo123' })));
    await waitFor(() => expect(started.store.getState().authentication).toMatchObject({ authenticated: true }));
    // An empty act lets the effects that follow the sign-in finish, so that a test reads the
    // family after it was derived.
    await act(async () => {});
  };
  return { ...started, signIn };
}

// Without a stored family the customer must choose one first; with one, the start goes straight to
// home.
test.each([
  ['preference', {}],
  ['home', { UserPreferences: { appType: 'islamic' } }],
])('starts on %s', async (initialRouteName, stored) => {
  const { view } = await start(stored);
  expect(mockNavigator).toHaveBeenLastCalledWith(expect.objectContaining({ initialRouteName }));
  view.unmount();
});

// The two reads from storage may end in either order, and the card must be found both ways. A
// first run keeps a sign-in on the device, and a second one starts with one of the reads delayed.
test.each([
  ['the preferences', 'UserPreferences'],
  ['the stored sign-in', 'remember-user'],
])("a member's card is known after a start that reads %s last", async (_, late) => {
  const stored = { UserPreferences: { appType: 'conventional', isVantor: false } };
  const server = startInsurer();
  const before = await start(stored, server);
  await act(
    async () => void before.store.dispatch(auth({ id: 'sana@example.com', password: 'quillo123', keepLoggedIn: true })),
  );
  // The second run depends on this record, so the first may not be unmounted before it is written.
  await waitFor(async () => expect(await device.getItem('current-user')).toContain('Sana'));
  before.view.unmount();

  const read = jest.mocked(AsyncStorage.getItem);
  const atOnce = read.getMockImplementation();
  // Only keys that contain the late name wait 100 ms; the others answer as before.
  read.mockImplementation(async (key) => {
    if (key.includes(late)) await new Promise((done) => setTimeout(done, 100));
    return atOnce?.(key) ?? null;
  });
  // This start stores isVantor as false again, so a true below can only come from the kept
  // sign-in.
  const { store, view } = await start(stored, server);
  await waitFor(() => expect(preferences.domain.select(store.getState()).data).toMatchObject({ isVantor: true }));
  view.unmount();
  read.mockImplementation(atOnce);
});

// The first three rows start from the opposite family, so the expected one must come from the
// counts. In the third, two policies outweigh a proposal of the other family; in the last, zeros
// leave the stored choice alone.
test.each([
  ['only conventional proposals', [0, 0, 1, 0], 'islamic', 'conventional'],
  ['only takaful proposals', [0, 0, 0, 1], 'conventional', 'islamic'],
  ['conventional policies and a takaful proposal', [2, 0, 0, 1], 'islamic', 'conventional'],
  ['nothing', [0, 0, 0, 0], 'islamic', 'islamic'],
] as const)('a customer with %s', async (_, counts, stored, family) => {
  const { store, view, signIn } = await startAs(counts, stored);
  await signIn();
  expect(preferences.domain.select(store.getState()).data).toMatchObject({ appType: family });
  view.unmount();
});

test('a first policy that the stored record did not know yet decides the family', async () => {
  const { store, view, signIn } = await startAs([0, 0, 0, 1], 'islamic');
  await signIn();
  const { currentUser } = selectAuthenticationDomain(store.getState());
  if (!currentUser) throw new Error('Nobody is signed in.');
  // The takaful proposal alone gave islamic. Raising this count from 0 to 1 changes the counts
  // that Boot compares, so it derives the family again for the same customer.
  const status = { ...currentUser.status, conventionalCount: 1 };
  await act(async () => void store.dispatch(setCurrentUser({ ...currentUser, status })));
  expect(preferences.domain.select(store.getState()).data).toMatchObject({ appType: 'conventional' });
  view.unmount();
});

test.each(['conventional', undefined] as const)(
  'a family chosen by hand stays until the next sign-in, after %s',
  async (before) => {
    let choose = () => {};
    // The hooks need a component below the providers, and the mocked navigator is one. Each
    // drawing renews choose, so it works with the current user.
    mockNavigator.mockImplementation(() => {
      const { setAppType } = useFamily();
      const user = useCurrentUser();
      choose = () => setAppType('islamic', user);
      return null;
    });
    const { store, view, signIn } = await startAs([2, 0, 0, 1], before);
    const appType = () => preferences.domain.select(store.getState()).data?.appType;
    await signIn();
    await act(async () => choose());
    await act(async () => choose());
    // This changes the user's record but not the counts, so Boot runs its effect again without
    // treating it as a new start.
    await act(async () => void store.dispatch({ type: UPDATE_STATUS, payload: { notId: '1' } }));
    expect(appType()).toBe('islamic');
    await act(async () => void store.dispatch(signOut({ id: 'ayesha@example.com' })));
    await waitFor(() => expect(store.getState().authentication).toMatchObject({ signedOut: true }));
    await signIn();
    expect(appType()).toBe('conventional');
    // The mockClear in start forgets calls but keeps an implementation, so it is reset here for
    // the tests that follow.
    mockNavigator.mockImplementation(() => null);
    view.unmount();
  },
);

test("details that one customer entered are forgotten when another signs in, and not at their owner's", async () => {
  const details = { userId: 'Ayesha@example.com', city: 'Lahore' };
  const { store, view } = await start({ UserPreferences: { appType: 'conventional' }, UserInformation: details });
  const signIn = (id: string) => act(async () => void store.dispatch(auth({ id, password: 'quillo123' })));
  const remembered = () => userInformation.domain.select(store.getState()).data;
  // The state is compared in lower case, and the id's closing quote is left out, so "ayesha"
  // matches the whole address.
  const signedIn = (id: string) =>
    waitFor(() => expect(JSON.stringify(store.getState().authentication).toLowerCase()).toContain(`"userid":"${id}`));

  await signIn('Ayesha@example.com');
  await signedIn('ayesha');
  expect(remembered()).toEqual(details);
  // Nobody signs out in between, so the details must go because their owner's id differs.
  await signIn('sana@example.com');
  await signedIn('sana');
  await waitFor(() => expect(remembered()).toBeNull());
  view.unmount();
});

test.each([
  ['is on its way', () => new Promise(() => {})],
  ['has failed', () => Promise.reject(new TypeError('Network request failed'))],
])('who signs out gets no messages here, also when the registration of the device %s', async (_, registration) => {
  const { store, view } = await start({ UserPreferences: { appType: 'conventional' } });
  // Only the registration is caught; other requests still reach the sandbox server.
  const send = global.fetch;
  const register = jest.fn(registration);
  global.fetch = ((url: string, init) =>
    url.includes('/notification/token') ? register() : send(url, init)) as typeof fetch;
  await act(async () => void store.dispatch(auth({ id: 'ayesha@example.com', password: 'quillo123' })));
  await waitFor(() => expect(register).toHaveBeenCalled());
  // Earlier deletions are forgotten here, so the one awaited below belongs to the sign-out.
  jest.mocked(deleteToken).mockClear();
  await act(async () => void store.dispatch(signOut({ id: 'ayesha@example.com' })));
  await waitFor(() => expect(deleteToken).toHaveBeenCalled());
  view.unmount();
});

test("the device's token is given up before another customer is registered with it", async () => {
  const deletion = jest.mocked(deleteToken).mockClear();
  // One server serves all the runs, so its registrations add up across them.
  const server = startInsurer();
  const registrations = () => server.insurer.requests('/public/notification/token').length;
  const signInAs = async (id: string, outcome: object) => {
    const { store, view } = await start({ UserPreferences: { appType: 'conventional' } }, server);
    await act(async () => void store.dispatch(auth({ id, password: 'quillo123' })));
    await waitFor(() => expect(store.getState().notificationToken).toMatchObject({ submitting: false, ...outcome }));
    view.unmount(); // as when the app ends without a sign-out
  };
  const submitted = { submitted: expect.any(String) };
  await signInAs('ayesha@example.com', submitted);
  await signInAs('ayesha@example.com', submitted);
  // The same customer registers twice, and the token is kept.
  expect([deletion.mock.calls.length, registrations()]).toEqual([0, 2]);
  deletion.mockRejectedValueOnce('offline');
  await signInAs('sana@example.com', { error: 'offline' });
  // The deletion was tried and failed, so Sana isn't registered: still 2.
  expect([deletion.mock.calls.length, registrations()]).toEqual([1, 2]);
  await signInAs('sana@example.com', submitted);
  // The next start tries the deletion again, and only then comes the third registration.
  expect([deletion.mock.calls.length, registrations()]).toEqual([2, 3]);
});
