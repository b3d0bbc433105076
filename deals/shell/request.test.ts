import { setConfigs } from './configs';
import {
  createServiceRequest,
  request,
  resetHeaders,
  setAuthenticationHeader,
  setDomain,
  setOwnerKey,
  setTokenRenewal,
  TIMEOUT_MS,
} from './request';

type Sent = { url: string; method?: string; headers: Record<string, string>; body: unknown };
const sent: Sent[] = [];

beforeEach(() => {
  sent.length = 0;
  global.fetch = jest.fn(async (url, { method, headers, body }) => {
    sent.push({ url, method, headers, body: typeof body === 'string' ? JSON.parse(body) : body });
    return new Response('{}');
  }) as never;
  setDomain('https://main.example/');
});

const bodyOf = async (options: object) => {
  await request({ url: 'x', method: 'POST', ...options });
  return sent.at(-1)?.body;
};

test('bodies and parameters go out under the services’ names, numbers as text', async () => {
  expect(await bodyOf({ body: { entityId: 12, offset: 0, openNow: true, ids: [1, 2], query: null } })).toEqual({
    kisu87: '12',
    opmsta: '0',
    ju8an3g: true,
    oskeq: [1, 2],
    lkasx7: null,
  });
  expect(await bodyOf({ body: { id: 1, identifier: 2, moduleAmenityIds: [3] } })).toEqual({ nkasdkh: '2' });
  expect(await bodyOf({ body: { entityId: 12 }, shouldTransformBody: false })).toEqual({ entityId: 12 });
  await request({ url: 'x', params: { ids: [1, 2], city: 'Lahore' } });
  expect(sent.at(-1)?.url).toBe('https://main.example/x?fksyd=Lahore&oskeq[]=1&oskeq[]=2');
});

test.each<object>([{ colour: 'red' }, { colour: undefined }, { constructor: 1 }])(
  'nothing is sent with the unknown key of %j',
  async (body) => {
    await expect(bodyOf({ body })).rejects.toThrow(
      /^UNKNOWN KEY, Please define body mapping for (colour|constructor)$/,
    );
    expect(sent).toEqual([]);
  },
);

test('headers tell who asks, unless the request or the start says otherwise', async () => {
  setOwnerKey('owner');
  setAuthenticationHeader('t1');
  const headersOf = async (options: object = {}) => {
    await request({ url: 'x', method: 'POST', ...options });
    return sent.at(-1)?.headers ?? {};
  };
  const known = { medium: 'SDK', ownerKey: 'owner', 'owner-key': 'owner', 'Content-Type': 'application/json' };
  expect(await headersOf()).toMatchObject({ ...known, Authorization: 'Bearer t1' });
  expect(await headersOf({ headers: { Authorization: 'Bearer device' } })).toMatchObject({
    Authorization: 'Bearer device',
  });
  expect(await headersOf({ noAuth: true, headers: { authorization: 'x' } })).not.toHaveProperty('Authorization');
  expect(Object.keys(await headersOf({ bodyParsing: 'form', body: new FormData() }))).not.toContain('Content-Type');
  resetHeaders();
  expect(Object.keys(await headersOf()).sort()).toEqual(['Content-Type', 'medium', 'version']);
});

test('a service is asked at its own address or not at all', async () => {
  const ask = createServiceRequest('rewardsDomain', { beta: '', stage: '', production: '' });
  await expect(ask({ url: 'gifts' })).rejects.toThrow();
  expect(sent).toEqual([]);
  setConfigs({ rewardsDomain: 'https://rewards.example/' });
  await ask({ url: 'gifts' });
  expect(sent.at(-1)?.url).toBe('https://rewards.example/gifts');
});

test('what was turned away for an expired token is sent once more with a new one, but never for the next customer', async () => {
  const tokens: string[] = [];
  const renew = jest.fn(async () => setAuthenticationHeader('new'));
  global.fetch = jest.fn(async (_url, { headers }) => {
    tokens.push(headers.Authorization);
    return new Response('{}', { status: headers.Authorization === 'Bearer new' ? 200 : 401 });
  }) as never;
  setTokenRenewal(renew);
  setAuthenticationHeader('old');
  await Promise.all([request({ url: 'x' }), request({ url: 'y' })]);
  expect(tokens).toEqual(['Bearer old', 'Bearer old', 'Bearer new', 'Bearer new']);
  expect(renew).toHaveBeenCalledTimes(1);

  setAuthenticationHeader('old');
  setTokenRenewal(async () => {
    resetHeaders();
    setAuthenticationHeader('of the next customer');
  });
  await expect(request({ url: 'x' })).rejects.toMatchObject({ status: 401 });
  await expect(request({ url: 'x', noAuth: true })).rejects.toMatchObject({ status: 401 });
  expect(tokens.slice(4)).toEqual(['Bearer old', undefined]);
});

test('an expired token is renewed although that of the customer before still is', async () => {
  global.fetch = jest.fn(
    async (_url, { headers }) => new Response('{}', { status: headers.Authorization === 'Bearer new' ? 200 : 401 }),
  ) as never;
  const renew = jest.fn(() => new Promise<void>(() => {}));
  setTokenRenewal(renew);
  setAuthenticationHeader('of one customer');
  void request({ url: 'x' });
  await new Promise(setImmediate);
  expect(renew).toHaveBeenCalledTimes(1);

  resetHeaders();
  setAuthenticationHeader('of the next');
  setTokenRenewal(async () => setAuthenticationHeader('new'));
  expect(await request({ url: 'x' })).toEqual({});
});

test('an error answer is a failure that knows its status', async () => {
  global.fetch = jest.fn(async () => new Response('{"reason":"gone"}', { status: 404 })) as never;
  await expect(request({ url: 'x' })).rejects.toMatchObject({ status: 404 });
  await expect(request({ url: 'x', parseError: true })).rejects.toMatchObject({ body: { reason: 'gone' } });
});

test('an answer that never comes is given up', async () => {
  jest.useFakeTimers();
  global.fetch = jest.fn(
    (_url, { signal }) => new Promise((_, reject) => signal.addEventListener('abort', () => reject(signal.reason))),
  ) as never;
  const failed = expect(request({ url: 'x' })).rejects.toMatchObject({ kind: 'offline' });
  await jest.advanceTimersByTimeAsync(TIMEOUT_MS);
  await failed;
  jest.useRealTimers();
});
