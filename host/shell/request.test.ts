import { removeAuthenticationHeader, request, setAuthenticationHeader } from './request';
import { transformResponse } from './transformResponse';

const sent = jest.fn();
function answer(status: number, body: unknown) {
  global.fetch = (async (url: string, init: RequestInit) => {
    sent(url, init);
    return new Response(JSON.stringify(body), { status });
  }) as typeof fetch;
}
const last = () => sent.mock.lastCall as [string, RequestInit & { headers: Record<string, string> }];

test('sends JSON, strictly encoded parameters and the token while there is one', async () => {
  answer(200, { status: 'N' });
  await expect(request({ url: '/a', method: 'POST', baseDomain: 'x:' })).resolves.toEqual({ status: 'N' });
  expect(last()[0]).toBe('x:/a');
  expect(last()[1]).toMatchObject({ body: '{}', headers: { 'Content-Type': 'application/json' } });

  setAuthenticationHeader('t1');
  await request({ url: '/a', baseDomain: '', params: { b: "it's (1)", a: [2, 3], c: null, d: undefined } });
  expect(last()[0]).toBe('/a?a[]=2&a[]=3&b=it%27s%20%281%29&c');
  expect(last()[1].headers.Token).toBe('t1');
  expect(last()[1]).not.toHaveProperty('body');

  removeAuthenticationHeader();
  await request({ url: '/a' });
  expect(last()[1].headers).not.toHaveProperty('Token');
});

test('an error status is thrown with its number, and with the words of the server where asked', async () => {
  answer(404, { message: 'gone' });
  await expect(request({ url: '/a' })).rejects.toMatchObject({ status: 404 });
  await expect(request({ url: '/a', parseError: true })).rejects.toMatchObject({
    status: 404,
    body: { message: 'gone' },
  });
});

test.each([
  ['/public/qv2/detail', 'GET', true],
  ['/public/qv2/login', 'POST', true],
  ['/public/taxcalculator/nonsalaried', 'POST', true],
  ['/public/client/claim/policy/1/save', 'POST', false], // it may have arrived
])('a server that never answers ends %s (%s) after a minute: %s', async (url, method, isEnded) => {
  jest.useFakeTimers();
  global.fetch = (_, init) =>
    new Promise((_resolve, fail) => {
      init?.signal?.addEventListener('abort', () => fail(new Error('aborted')));
    });
  const ended = jest.fn();
  void request({ url, method }).catch(ended);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ended).toHaveBeenCalledTimes(isEnded ? 1 : 0);
  jest.useRealTimers();
});

test.each([
  [{ a: 0, b: 1, c: [{ a: 2 }] }, { a: 'x', c: 'c' }, false, false, { x: '0', b: 1, c: [{ x: 2 }] }],
  [{ p: { n: 'A' } }, { 'p.n': 'who.name', q: 'r' }, true, false, { who: { name: 'A' }, r: undefined }],
  [{ a: 1, b: 2 }, { a: 'x' }, false, true, { x: 1 }],
])('renames %j', (record, map, walkMap, mappedOnly, result) => {
  expect(transformResponse(record, map as unknown as Record<string, string>, walkMap, mappedOnly)).toEqual(result);
});
