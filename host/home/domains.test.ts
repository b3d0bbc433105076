import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import type { RegisteredStore } from '../../platform/store';
import { startInsurer } from '../../sandbox/testing';
import { auth, authentication, countUnread, signOut } from '../account/authentication/domain';
import { configureAppStore } from '../shell/store';
import { branches, LOCAL_STORAGE_KEY } from './branches';
import { fetch, notifications, updateStatus } from './notifications';

let server: ReturnType<typeof startInsurer>;
let store: RegisteredStore;
const inbox = () => notifications.select(store.getState());
const user = () => authentication.select(store.getState()).currentUser;

beforeEach(async () => {
  server = startInsurer();
  global.fetch = server.fetch as typeof globalThis.fetch;
  await AsyncStorage.clear();
  store = configureAppStore() as unknown as RegisteredStore;
  for (const domain of [authentication, notifications, branches.domain]) domain.register(store);
});

test('the inbox belongs to the customer who is signed in', async () => {
  store.dispatch(auth({ id: 'ayesha@example.com', password: 'quillo123' }));
  await waitFor(() => expect(user()?.notificationsCount).toBe(3));
  store.dispatch(fetch());
  await waitFor(() => expect(inbox().data).toHaveLength(10));
  expect(inbox().data[0]).toMatchObject({ id: '9001', title: 'Your premium is due soon', readStatus: 0 });

  store.dispatch(countUnread(0)); // as if the notifications had come since the sign-in
  store.dispatch(fetch());
  await waitFor(() => expect(user()?.notificationsCount).toBe(3));

  store.dispatch(updateStatus({ notId: '9001&x=1' }));
  expect(user()?.notificationsCount).toBe(2);
  await waitFor(() => expect(server.insurer.requests('/public/notification/update')).toHaveLength(1));
  expect(server.insurer.requests('/public/notification/update')[0]?.query).toEqual({ notId: '9001&x=1' });

  await server.insurer.switch({ path: '/public/notification', mode: 'slow', ms: 50 });
  store.dispatch(fetch());
  store.dispatch(signOut({ id: 'ayesha@example.com' }));
  await server.insurer.settled();
  expect(inbox()).toEqual(notifications.initialState);
});

test('a message opened while the inbox is read anew stays read', async () => {
  store.dispatch(auth({ id: 'ayesha@example.com', password: 'quillo123' }));
  await waitFor(() => expect(user()).toBeTruthy());
  store.dispatch(fetch());
  await waitFor(() => expect(inbox().data).toHaveLength(10));
  const notification = [
    { not_id: '9001', readStatus: 0 },
    { not_id: '9002', readStatus: 0 },
  ];
  await server.insurer.switch({ path: '/public/notification$', mode: 'answer', answer: { notification } });
  store.dispatch(fetch());
  store.dispatch(updateStatus({ notId: '9001' }));
  await waitFor(() => expect(inbox().data).toHaveLength(2));
  expect(inbox().data.map(({ readStatus }) => readStatus)).toEqual([1, 0]);
  await waitFor(() => expect(user()?.notificationsCount).toBe(1));
});

test('of two readings of the inbox the later one counts', async () => {
  store.dispatch(auth({ id: 'ayesha@example.com', password: 'quillo123' }));
  await waitFor(() => expect(user()).toBeTruthy());
  await server.insurer.switch({ path: '/public/notification', mode: 'slow', ms: 60, times: 1 });
  await server.insurer.switch({ path: '/public/notification', mode: 'answer', answer: { notification: [] }, times: 1 });
  store.dispatch(fetch());
  await waitFor(() => expect(server.insurer.requests('/public/notification')).toHaveLength(1));
  store.dispatch(fetch());
  await server.insurer.settled();
  expect(inbox().data).toHaveLength(10);
});

test('an answer without a list ends the loading and keeps what was shown', async () => {
  await server.insurer.switch({ path: '/public/notification', mode: 'answer', answer: { status: 'Y' } });
  store.dispatch(fetch());
  await waitFor(() =>
    expect(inbox()).toEqual({ fetching: false, data: [], error: { error: 'No Notification found' } }),
  );

  const shown = () => branches.domain.select(store.getState());
  store.dispatch(branches.fetch({}));
  await waitFor(() => expect(shown().data).toHaveLength(12));
  await waitFor(async () => expect(await AsyncStorage.getItem(LOCAL_STORAGE_KEY)).toContain('Mirpur Khas'));
  await server.insurer.switch({ path: '/public/branches', mode: 'answer', answer: { status: 'Y' } });
  store.dispatch(branches.fetch({}));
  await waitFor(() => expect(shown()).toMatchObject({ fetching: false, data: { length: 12 } }));
  await AsyncStorage.clear();
  store.dispatch(branches.fetch({}));
  await waitFor(() => expect(shown()).toMatchObject({ fetching: false, data: [] }));
});
