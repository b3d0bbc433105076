import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { deleteToken } from '../../platform/messaging';
import * as device from '../../platform/storage/values';
import { startInsurer } from '../../sandbox/testing';
import { auth, signOut } from '../account/authentication/domain';
import { ThemeProvider } from '../kit/theme';
import { AppContainer } from './AppContainer';
import { preferences } from './preferences';
import { configureAppStore } from './store';
import { userInformation } from './userInformation';

const mockNavigator = jest.fn((_props: unknown) => null);
jest.mock('./navigation/AppNavigator', () => ({ AppNavigator: (props: unknown) => mockNavigator(props) }));

async function start(stored: Record<string, unknown>, server = startInsurer()) {
  mockNavigator.mockClear();
  global.fetch = server.fetch as typeof fetch;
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
  await waitFor(() => expect(mockNavigator).toHaveBeenCalled());
  return { store, view };
}

test.each([
  ['preference', {}],
  ['home', { UserPreferences: { appType: 'islamic' } }],
])('starts on %s', async (initialRouteName, stored) => {
  const { view } = await start(stored);
  expect(mockNavigator).toHaveBeenLastCalledWith(expect.objectContaining({ initialRouteName }));
  view.unmount();
});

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
  await waitFor(async () => expect(await device.getItem('current-user')).toContain('Sana'));
  before.view.unmount();

  const read = jest.mocked(AsyncStorage.getItem);
  const atOnce = read.getMockImplementation();
  read.mockImplementation(async (key) => {
    if (key.includes(late)) await new Promise((done) => setTimeout(done, 100));
    return atOnce?.(key) ?? null;
  });
  const { store, view } = await start(stored, server);
  await waitFor(() => expect(preferences.domain.select(store.getState()).data).toMatchObject({ isVantor: true }));
  view.unmount();
  read.mockImplementation(atOnce);
});

test("details that one customer entered are forgotten when another signs in, and not at their owner's", async () => {
  const details = { userId: 'Ayesha@example.com', city: 'Lahore' };
  const { store, view } = await start({ UserPreferences: { appType: 'conventional' }, UserInformation: details });
  const signIn = (id: string) => act(async () => void store.dispatch(auth({ id, password: 'quillo123' })));
  const remembered = () => userInformation.domain.select(store.getState()).data;
  const signedIn = (id: string) =>
    waitFor(() => expect(JSON.stringify(store.getState().authentication).toLowerCase()).toContain(`"userid":"${id}`));

  await signIn('Ayesha@example.com');
  await signedIn('ayesha');
  expect(remembered()).toEqual(details);
  await signIn('sana@example.com');
  await signedIn('sana');
  await waitFor(() => expect(remembered()).toBeNull());
  view.unmount();
});

test('who signs out while the device is being registered for messages gets none here', async () => {
  const { store, view } = await start({ UserPreferences: { appType: 'conventional' } });
  const send = global.fetch;
  global.fetch = ((url: string, init) =>
    url.includes('/notification/token') ? new Promise(() => {}) : send(url, init)) as typeof fetch;
  await act(async () => void store.dispatch(auth({ id: 'ayesha@example.com', password: 'quillo123' })));
  await waitFor(() => expect(store.getState().notificationToken).toMatchObject({ submitting: true }));
  jest.mocked(deleteToken).mockClear();
  await act(async () => void store.dispatch(signOut({ id: 'ayesha@example.com' })));
  await waitFor(() => expect(deleteToken).toHaveBeenCalled());
  view.unmount();
});
