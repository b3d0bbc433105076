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
  [1, { url: '/public/qv2/detail' }],
  [1, { url: '/public/qv2/login', method: 'POST' }],
  [1, { url: '/public/client/store/payonline/payment', method: 'POST' }],
  [3, { url: '/public/client/response/payonline/payment', method: 'POST' }], // it may have arrived
  [7, { url: '/public/client/claim/1/nph_code/2/upload-documents', method: 'POST', timeoutMs: 7 * 60_000 }],
])('a server that never answers is given up after %i min: %j', async (minutes, options) => {
  jest.useFakeTimers();
  global.fetch = (_, init) =>
    new Promise((_resolve, fail) => {
      init?.signal?.addEventListener('abort', () => fail(new Error('aborted')));
    });
  const ended = jest.fn();
  void request(options).catch(ended);
  await jest.advanceTimersByTimeAsync(minutes * 60_000 - 1);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test.each([
  [{ a: 0, b: 1, c: [{ a: 2 }] }, { a: 'x', c: 'c' }, false, false, { x: '0', b: 1, c: [{ x: 2 }] }],
  [{ p: { n: 'A' } }, { 'p.n': 'who.name', q: 'r' }, true, false, { who: { name: 'A' }, r: undefined }],
  [{ a: 1, b: 2 }, { a: 'x' }, false, true, { x: 1 }],
])('renames %j', (record, map, walkMap, mappedOnly, result) => {
  expect(transformResponse(record, map as unknown as Record<string, string>, walkMap, mappedOnly)).toEqual(result);
});
