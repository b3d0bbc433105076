/*
 * Runs whole starts of the mounted root and checks what goes over the network and what stays on
 * the device. A stub in place of `fetch` logs requests in `sent` and answers them from `answers`
 * by path; both are renewed before each test, when AsyncStorage is also cleared and given a
 * location. Several tests unmount one start and begin another in the same process, so state held
 * in modules has to be kept or dropped correctly between customers.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getSecret } from '../../platform/storage/secureStore';
import { STORAGE_NAME } from './dynamicConfigs';
import { type InitialProps, setInitialProps } from './initialProps';
import { deviceRequest, getDetailedInfo } from './notificationAuth';
import { request } from './request';
import { SdkRoot } from './SdkRoot';
import { getJourney, setVisitedEntity } from './visits';

jest.mock('../../platform/network/state', () => ({ useNetworkState: () => ({ isConnected: true, type: 'wifi' }) }));
jest.mock('./navigation/routes', () => {});
jest.mock('./navigation/tables', () => {
  // Jest lifts this mock above the imports, so the factory has to fetch `Text` itself.
  const { Text } = jest.requireActual('react-native');
  const getRoutes = () => ({ home: { path: '/:city', screen: () => <Text>the home</Text> } });
  return { getRoutes };
});

type Sent = { path: string; token?: string; body: Record<string, unknown> };
const CONFIGURATION = '/ohmhs0d1yfpqs66lgjqqyztexpl';
const SIGN_IN = '/auth-api/v1/connect/signin';
/**
 * `sdkLevel` is text here, while the sign-in body is expected to hold the number 6.
 */
const configuration: Record<string, unknown> = { ownerKey: 'owner', sdkLevel: '6', messages: '{"en":{}}' };

/**
 * The answers are functions called at the time of the request, so a test can replace one between
 * two steps.
 */
let answers: Record<string, () => unknown>;
let sent: Sent[];
const sentTo = (path: string) => sent.filter((one) => one.path === path);

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React reports changes from outside the tests' `act`
  sent = [];
  answers = {
    [CONFIGURATION]: () => configuration,
    // The request is logged before its answer is made, so the last entry is this sign-in itself.
    // The `[1]` differs on purpose from the cards sent: if it were stored in place of "1,2", the
    // next start would see new cards and not use its stored token.
    [SIGN_IN]: () => ({ data: { token: `token of ${sent.at(-1)?.body.userId}`, associations: [1] } }),
  };
  // A path with no answer, or one whose answer is undefined, gets status 500; tests make a service
  // fail that way.
  global.fetch = jest.fn(async (url, { headers, body }) => {
    const { pathname: path } = new URL(url);
    sent.push({ path, token: headers.Authorization, body: JSON.parse(body) });
    const answer = answers[path]?.();
    return new Response(JSON.stringify(answer ?? {}), { status: answer ? 200 : 500 });
  }) as never;
  await AsyncStorage.clear();
  await AsyncStorage.setItem('brk/deals/location', JSON.stringify({ city: 'Lahore', country: 'Pakistan' }));
});

/**
 * The given props come last and win, so a test can even start as another client.
 */
const start = (props: InitialProps) =>
  render(<SdkRoot type="deals" brkc="client" environment="production" enableRedemption {...props} />);
const home = () => screen.findByText('the home');

// The first customer takes over the guest's id. The second customer and the guest after them get
// new ones, which makes three different ids out of five calls.
test('a member keeps what they began as a guest; everybody else has a device of their own', async () => {
  const idOf = async (userId?: string) => {
    setInitialProps({ userId });
    return (await getDetailedInfo()).uuid;
  };
  const guest = await idOf();
  expect(await idOf('ayesha')).toBe(guest);
  const others = [await idOf('bilal'), await idOf()];
  expect(await idOf('ayesha')).toBe(guest);
  expect(new Set([guest, ...others]).size).toBe(3);
});

test('a customer is signed in once a start, and known at once the next time', async () => {
  const first = start({ userId: 'ayesha', associations: '1,2' });
  await home();
  // The body uses the names from `BodyKeyMap`: `n4ja3s` is the country, taken from the location
  // stored before the test.
  expect(sentTo(CONFIGURATION)).toEqual([
    { path: CONFIGURATION, token: undefined, body: { nkasdkh: 'client', n4ja3s: 'Pakistan' } },
  ]);
  const told = {
    userId: 'ayesha',
    userIdentifier: 'ayesha',
    overwrite: true,
    associations: '1,2',
    memberships: [{ cardId: '1' }, { cardId: '2' }],
  };
  expect(sentTo(SIGN_IN).map(({ body }) => body)).toEqual([{ language: 'en', sdkLevel: 6, ...told }]);
  // The saga announces the success before it writes the record, so the home can appear before the
  // token is stored.
  await waitFor(async () => expect(await getSecret('brkc_user')).toContain('token of ayesha'));
  expect(JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()))).not.toContain('token of');
  first.unmount();

  sent = [];
  // With the sign-in failing, a token on the next request can only be the stored one.
  answers[SIGN_IN] = () => undefined;
  start({ userId: 'ayesha', associations: '1,2' });
  await home();
  // Nothing answers this path, so the request fails; only the header it was sent with matters.
  await request({ url: 'later', method: 'POST' }).catch(() => {});
  expect(sentTo('/later')[0]?.token).toBe('Bearer token of ayesha');
  await waitFor(() => expect(sentTo(SIGN_IN)).toEqual([expect.objectContaining({ token: undefined })]));
  // `overwrite` is still there although the cards are unchanged, because the stored record carries
  // it over.
  expect(sentTo(SIGN_IN)[0]?.body).toMatchObject(told);
  expect(sentTo(CONFIGURATION)).toEqual([expect.objectContaining({ token: undefined })]);
});

test('nothing of one customer reaches the next', async () => {
  const first = start({ userId: 'ayesha', associations: '1' });
  await home();
  setVisitedEntity(5);
  first.unmount();

  sent = [];
  // The second customer gets no token of their own, so any token seen in this start would be the
  // first one's.
  answers[SIGN_IN] = () => undefined;
  const second = start({ userId: 'bilal' });
  await home();
  expect(getJourney()).toEqual([]);
  await request({ url: 'later', method: 'POST' }).catch(() => {});
  expect(sentTo('/later')).toHaveLength(1);
  expect(sentTo(CONFIGURATION)).toHaveLength(1);
  expect(sent.filter(({ token }) => token)).toEqual([]);
  // Splitting an empty text gives one empty piece, hence one membership with an empty id. No cards
  // before and none now means nothing to overwrite, so `associations` is left out.
  expect(sentTo(SIGN_IN)[0]?.body).toMatchObject({ userId: 'bilal', memberships: [{ cardId: '' }] });
  expect(sentTo(SIGN_IN)[0]?.body).not.toHaveProperty('associations');
  second.unmount();

  start({});
  await home();
  // `sent` was not emptied, so the one sign-in is still that of the second customer: a guest adds
  // none.
  expect(sentTo(SIGN_IN)).toHaveLength(1);
});

test('a customer whose sign-in failed is signed in by the first request that is turned away', async () => {
  answers[SIGN_IN] = () => undefined;
  start({ userId: 'ayesha' });
  await home();
  answers[SIGN_IN] = () => ({ data: { token: 'late' } });
  const fetch = global.fetch;
  // A request without a token is turned away here and never reaches the log, so the first entry
  // for the path is the repeated one. The two sign-ins are the failed one at the start and the
  // renewal.
  global.fetch = jest.fn((url, init) =>
    String(url).endsWith('later') && !init?.headers?.['Authorization' as never]
      ? Promise.resolve(new Response('{}', { status: 401 }))
      : fetch(url, init),
  );
  await request({ url: 'later', method: 'POST' }).catch(() => {});
  expect(sentTo('/later')[0]?.token).toBe('Bearer late');
  expect(sentTo(SIGN_IN)).toHaveLength(2);
});

test('a device registers once, and keeps its token where nobody reads it', async () => {
  const REGISTER = '/api/v1/device/register';
  answers[CONFIGURATION] = () => ({ ...configuration, notificationDomain_v2: 'https://notifications.example' });
  answers[REGISTER] = () => ({ data: { token: 'token of the device' } });
  const ask = async () => {
    await deviceRequest({ url: '/cards', method: 'POST', body: { anything: 1 } }).catch(() => {});
    return sentTo('/cards').at(-1);
  };
  const first = start({});
  // Registration runs beside the start, so the request is repeated until it carries the token.
  await waitFor(async () => expect((await ask())?.token).toBe('Bearer token of the device'));
  expect(sentTo(REGISTER).map(({ body }) => Object.keys(body).sort())).toEqual([
    ['platform', 'platformVersion', 'timeZone', 'uuid'],
  ]);
  await waitFor(async () => expect(await AsyncStorage.getItem('notification_auth')).toBe('{}'));
  first.unmount();

  // An earlier version kept the token in this record, for all to read.
  await AsyncStorage.setItem('notification_auth', '{"token":"an older token"}');
  start({});
  // The token in the plain record wins over the one from the first start. It is then taken out of
  // that record, and the device does not register again.
  await waitFor(async () => expect((await ask())?.token).toBe('Bearer an older token'));
  expect(await AsyncStorage.getItem('notification_auth')).toBe('{}');
  expect(sentTo(REGISTER)).toHaveLength(1);
});

test('cards and wishes kept on a device belong to one of its customers', async () => {
  const REGISTER = '/api/v1/device/register';
  answers[CONFIGURATION] = () => ({ ...configuration, notificationDomain_v2: 'https://notifications.example' });
  // Putting the id into the token shows which device a later request speaks for.
  answers[REGISTER] = () => ({ data: { token: `token of ${sentTo(REGISTER).at(-1)?.body.uuid}` } });
  const tokens: unknown[] = [];
  const noMember = { user: { id: 'sana' } };
  // Six starts by four parties: two members, a user given without a `userId`, and a guest. The
  // last two starts repeat the first two, so they must bring back the same ids, though each start
  // registers again.
  for (const customer of [{ userId: 'ayesha' }, noMember, { userId: 'bilal' }, {}, { userId: 'ayesha' }, noMember]) {
    const before = sentTo(REGISTER).length;
    const { unmount } = start(customer);
    await home();
    await waitFor(() => expect(sentTo(REGISTER)).toHaveLength(before + 1));
    const uuid = sentTo(REGISTER).at(-1)?.body.uuid;
    await waitFor(async () => {
      await deviceRequest({ url: '/cards', method: 'POST' }).catch(() => {});
      expect(sentTo('/cards').at(-1)?.token).toBe(`Bearer token of ${uuid}`);
    });
    // The next start must find the finished record, so the write is awaited before unmounting.
    await waitFor(async () => expect(await getSecret('notification_auth')).toContain(String(uuid)));
    tokens.push(uuid);
    unmount();
  }
  expect(new Set(tokens).size).toBe(4);
  expect(tokens.slice(4)).toEqual(tokens.slice(0, 2));
});

test('what one customer has asked of the notification service is not repeated for the next', async () => {
  answers[CONFIGURATION] = () => ({ ...configuration, notificationDomain_v2: 'https://notifications.example' });
  answers['/api/v1/device/register'] = () => ({ data: { token: 'token of a device' } });
  const { fetch } = global;
  let refuse: (() => void) | undefined;
  global.fetch = jest.fn((url, options) => {
    // The first request for cards is held open, unlogged, and sets `refuse`. Later ones pass to
    // the logging stub, so an empty log at the end proves that the refused request was not
    // repeated under the second customer.
    if (refuse || !String(url).endsWith('/cards')) return fetch(url, options);
    return new Promise((resolve) => {
      refuse = () => resolve(new Response('{}', { status: 401 }));
    });
  });
  const first = start({ userId: 'ayesha' });
  await home();
  const added = deviceRequest({ url: '/cards', method: 'POST' });
  await waitFor(() => expect(refuse).toBeTruthy());
  first.unmount();
  start({ userId: 'bilal' });
  await home();
  refuse?.();
  await expect(added).rejects.toMatchObject({ status: 401 });
  expect(sentTo('/cards')).toEqual([]);
});

test('a first start without its configuration says so and can be tried again', async () => {
  answers[CONFIGURATION] = () => undefined;
  // Valid JSON that is no configuration must count as nothing stored.
  await AsyncStorage.setItem(STORAGE_NAME, '"spoilt"');
  start({});
  const retry = await screen.findByText('Try again');
  answers[CONFIGURATION] = () => configuration;
  screen.getByText('Go Back');
  fireEvent.press(retry);
  await home();
});

test('a stored configuration begins the next start of its client, whatever id the server gave it', async () => {
  answers[CONFIGURATION] = () => ({ ...configuration, id: 'record 7' });
  const first = start({});
  await home();
  await waitFor(async () => expect(await AsyncStorage.getItem(STORAGE_NAME)).toContain('record 7'));
  first.unmount();

  // With the server failing, the second start can only live on the stored configuration. The third
  // uses the server's id as its client name and must not be given that configuration.
  answers[CONFIGURATION] = () => undefined;
  const second = start({});
  await home();
  second.unmount();
  start({ brkc: 'record 7' });
  await screen.findByText('Try again');
});

test('a device that can’t read its storage is no reason to wait for ever', async () => {
  // Reads reject throughout this start, yet the home appears and the sign-in is sent.
  const reading = jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('The disk is full'));
  start({ userId: 'ayesha' });
  await home();
  expect(sentTo(SIGN_IN)).toHaveLength(1);
  reading.mockRestore();
});
