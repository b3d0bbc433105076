/*
 * Checks how lists of reviews and comments are kept apart, reused and emptied. Each test mounts
 * hooks through startDetail, waits for their answers and then looks at the rows or at the requests
 * sent. The lists live in the store, so a hook mounted later can find what an earlier one has
 * loaded.
 */
import { act, waitFor } from '@testing-library/react-native';
import { RESET } from '../../shell/location';
import { karachi, startDetail } from '../../shell/testing';
import { useGossipComments } from '../gossipComments';
import { type GossipSort, useGossip, useGossips } from '.';

const place = { currentLocation: karachi, entityId: 1001 };

test('another order during a request is another list; a city change empties all', async () => {
  const { use, requests, switch: turn, store } = await startDetail();
  // The first request is slowed down so that it is still under way when the rerender below asks
  // for another order.
  await turn({ path: 'deals/reviews', mode: 'slow', ms: 50, times: 1 });
  const { result, rerender } = use(useGossips, { ...place, sortType: 'trending' as GossipSort });
  rerender({ ...place, sortType: 'date' });
  await waitFor(() => expect(result.current.data).toHaveLength(10));
  const latest = result.current.data;
  expect(latest[0]).toMatchObject({ id: 100_100, commentCount: 7 });
  // Going back to the first order makes no third request: its late answer was kept under its own
  // key and didn't mix with the list by date.
  rerender({ ...place, sortType: 'trending' });
  await waitFor(() => expect(result.current.data).toHaveLength(10));
  expect(result.current.data).not.toEqual(latest);
  expect(requests('deals/reviews').map(({ body }) => (body as { sortType: string }).sortType)).toEqual([
    'trending',
    'date',
  ]);

  act(() => void store.dispatch({ type: RESET }));
  // Checked without waiting: the old rows must be gone at once, with a new request already under
  // way.
  expect(result.current).toMatchObject({ data: [], fetching: true });
  await waitFor(() => expect(result.current.data).toHaveLength(10));
});

test('one review comes from a list that holds it, else alone, and is no start of the list', async () => {
  const { use, requests } = await startDetail();
  const one = use(useGossip, { ...place, gossipId: '100100' }).result;
  await waitFor(() => expect(one.current.data?.commentCount).toBe(7));
  expect(requests('deals/reviews')[0]?.body).toMatchObject({ gossipId: '100100', limit: '1', offset: '0' });
  // The single review is held under another key, so this list still loads its full first page of
  // 10.
  const all = use(useGossips, place).result;
  await waitFor(() => expect(all.current.data).toHaveLength(10));
  // Review 100101 is among those ten and needs no request. With review 7, which nothing holds, the
  // requests are three: one review, the list, and the one not found.
  const held = use(useGossip, { ...place, gossipId: '100101' }).result;
  expect(held.current).toMatchObject({ fetching: false, data: { id: 100_101 } });
  const gone = use(useGossip, { ...place, gossipId: '7' }).result;
  await waitFor(() => expect(gone.current).toMatchObject({ fetching: false, error: false, data: undefined }));
  expect(requests('deals/reviews')).toHaveLength(3);
});

test('older comments come above those held', async () => {
  const { use } = await startDetail();
  const { result } = use(useGossipComments, { gossipId: 100_100 });
  // Seven comments in pages of 3 arrive as 3, 6 and 7.
  for (const count of [3, 6, 7]) {
    await waitFor(() => expect(result.current.data).toHaveLength(count));
    act(() => result.current.fetchMore());
  }
  const times = result.current.data.map(({ updatedDate = '' }) => updatedDate);
  // sort changes an array in place, so it works on a copy; otherwise times would be compared with
  // itself.
  expect(times).toEqual([...times].sort());
});
