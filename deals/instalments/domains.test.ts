/*
 * Runs the instalment hooks against a test server whose answers can be made to fail or to come
 * late. Each test starts with startDetail, changes how a path answers where it needs to, and then
 * checks both what the hook returns and which requests were sent.
 */
import { act, waitFor } from '@testing-library/react-native';
import { useInstalmentProduct } from '../common/products/instalmentProduct';
import { startDetail } from '../shell/testing';
import { useProductPlans } from './productPlans';
import { useInstalmentSearch } from './productSearch';
import { useInstalmentProducts } from './products';
import { instalmentQuery } from './products/query';

const offsets = (bodies: { body: unknown }[]) => bodies.map(({ body }) => (body as { offset: number }).offset);

test('25 products come in three pages; one that failed waits for "Try Again"', async () => {
  const { use, requests, switch: turn } = await startDetail();
  // Just the first request fails, so the retry below can succeed.
  await turn({ path: 'instalments/products', mode: 'http500', times: 1 });
  const { result } = use(useInstalmentProducts, instalmentQuery('_all', {}));
  await waitFor(() => expect(result.current.error).toBeTruthy());
  act(() => result.current.fetchMore());
  act(() => result.current.retry());
  // The 25 products arrive as 10, 10 and 5. Each round waits for its count before it asks for
  // more, and the last round asks although nothing is left.
  for (const count of [10, 20, 25]) {
    await waitFor(() => expect(result.current.data).toHaveLength(count));
    act(() => result.current.fetchMore());
  }
  // The first 0 is the failed request and the second the retry: the fetchMore between them sent
  // nothing. Nor did the one after the 25th product, or a fourth offset would follow 20.
  expect(offsets(requests('instalments/products'))).toEqual([0, 0, 10, 20]);
});

test('two products load side by side, and one that failed is asked for when it is opened again', async () => {
  const { use, requests, switch: turn } = await startDetail();
  await turn({ path: 'instalments/product$', mode: 'fail', times: 1 });
  const first = use(useInstalmentProduct, 8001 as never);
  const second = use(useInstalmentProduct, 8002 as never);
  await waitFor(() => expect(first.result.current.error).toBeTruthy());
  await waitFor(() => expect(second.result.current.data?.name).toBe('Kelvi Polar 340 Fridge'));
  const again = use(useInstalmentProduct, 8001 as never);
  await waitFor(() => expect(again.result.current.data?.name).toBe('Indigo Works Mira 5'));
  // One failed request for 8001, one for 8002, and a second one for 8001 when it is opened again.
  expect(requests('instalments/product').filter(({ name }) => name === 'instalments/product')).toHaveLength(3);
});

test('plans that came with the product are not asked for', async () => {
  const { use, requests } = await startDetail();
  // An empty list still counts as plans that came along, so this hook sends nothing. The one
  // request counted below belongs to product 8001.
  const { result } = use(useProductPlans, { id: 8003, productCards: [] });
  expect(result.current).toMatchObject({ data: [], fetching: false });
  const { result: asked } = use(useProductPlans, { id: 8001 });
  await waitFor(() => expect(asked.current.data.map(({ cardId }) => cardId)).toEqual([5, -1]));
  expect(requests('instalments/plans')).toHaveLength(1);
});

test('a search waits for a pause in the typing, and an older answer doesn’t take a newer one’s place', async () => {
  const { use, requests, switch: turn } = await startDetail();
  // The listed functions stay real, so that work queued through them goes on while the test moves
  // the clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await turn({ path: 'instalments/search', mode: 'slow', ms: 5000, times: 1 });
  const { result, rerender } = use(useInstalmentSearch, { query: 't', limit: 6 });
  const type = (query: string) => rerender({ query, limit: 6 });
  type('tv');
  // 1900 ms is still short of the pause of 2000 ms, so nothing has been sent.
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(requests('instalments/search')).toHaveLength(0);
  // 2100 ms in all: "tv" is sent now, and its answer is held back for 5000 ms.
  await act(() => jest.advanceTimersByTimeAsync(200));
  type('fridge');
  await act(() => jest.advanceTimersByTimeAsync(2100));
  expect(result.current.data[0]?.name).toBe('Kelvi Polar 340 Fridge');
  // Long enough for the late answer to "tv" to arrive, which must not replace the fridge.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(result.current.data[0]?.name).toBe('Kelvi Polar 340 Fridge');
  expect(requests('instalments/search').map(({ body }) => (body as { query: string }).query)).toEqual(['tv', 'fridge']);
  jest.useRealTimers();
});
