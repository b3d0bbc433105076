/*
 * Runs the makers of entries, pages and records through mounted hooks, and at the end the JSON
 * store they can keep copies in. In most tests requests are answered by hand: `asked` lists them
 * in the order they began, so an index names one request, and the test decides which answer comes
 * first. The length of `asked` shows whether a step has begun a request at all. A request one step
 * too many would shift the later indexes.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import NetInfo from '@react-native-community/netinfo';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { RequestFailure } from '../faults';
import { createJsonStore } from '../storage/jsonStore';
import { createEntries } from './entries';
import { createPages } from './pages';
import { createRecord } from './record';
import { byHand, mount } from './testing';

test('an entry loads from the first display on; a failed one is asked for again by the next display', async () => {
  const { asked, load } = byHand<{ id: number }, string>();
  const { useEntry, keyOf } = createEntries<{ id: number }, string>({ name: 'Names', empty: '', load });
  const { result, rerender, wrapper } = mount(useEntry, { id: 1 } as { id: number } | null);
  // The key is the JSON of the parameters without braces and quotes: {"id":1} becomes id:1.
  expect(keyOf({ id: 1 })).toBe('id:1');
  expect(result.current.fetching).toBe(true);
  // The second display finds the entry already `fetching` in the store and doesn't ask, so one
  // request serves both.
  renderHook(() => useEntry({ id: 1 }), { wrapper });
  expect(asked).toHaveLength(1);

  await act(async () => asked[0]?.fail('no'));
  expect(result.current).toMatchObject({ fetching: false, error: 'no' });
  // An entry with an error counts as needed, but the hook looks only on first display or for a new
  // key. So this new display asks, and the first one, still mounted, shares the answer.
  renderHook(() => useEntry({ id: 1 }), { wrapper });
  expect(asked).toHaveLength(2);
  await act(async () => asked[1]?.answer('Ayesha'));
  expect(result.current).toMatchObject({ fetching: false, error: false, data: 'Ayesha' });

  // Without parameters there is no key: the hook gives the empty entry and asks for nothing.
  rerender(null);
  expect(result.current).toMatchObject({ fetching: false, data: '' });
  rerender({ id: 2 });
  expect(result.current.fetching).toBe(true);
  // Asks although `asked[2]` is still open for the same key. The handler notes the newest turn of
  // each key, so `asked[3]` counts and the older answer is dropped, even though it comes last.
  act(() => result.current.reload());
  await act(async () => asked[3]?.answer('newer'));
  await act(async () => asked[2]?.answer('older'));
  expect(result.current.data).toBe('newer');
});

test('what failed without a connection is asked for again with the next one', async () => {
  const { asked, load } = byHand<object, string>();
  const { useEntry } = createEntries<object, string>({ name: 'Cards', empty: '', load });
  const { result } = mount(useEntry, {});
  await act(async () => asked[0]?.fail(new RequestFailure('offline')));
  // Taken after the failure, so that it is the listener registered last.
  const [hear] = jest.mocked(NetInfo.addEventListener).mock.lastCall ?? [];
  const turn = (isConnected: boolean) => act(() => hear?.({ isConnected, type: 'wifi' } as never));
  // Connected without a loss before it is no return, so nothing is asked for; only off and then on
  // again brings the second request.
  turn(true);
  expect(asked).toHaveLength(1);
  turn(false);
  turn(true);
  expect(asked).toHaveLength(2);
  await act(async () => asked[1]?.answer('gold'));
  expect(result.current).toMatchObject({ error: false, data: 'gold' });
});

test('entries emptied under a component are asked for again, and what was under way is dropped', async () => {
  const { asked, load } = byHand<object, string>();
  const { useEntry } = createEntries<object, string>({ name: 'Offers', empty: '', load, endsOn: 'city/RESET' });
  const { result, store } = mount(useEntry, {});
  // The reset empties the slice, and the hook, seeing its entry gone, asks again. It also cancels
  // the handler waiting for `asked[0]`, whose answer would otherwise land in the new city's entry.
  act(() => void store.dispatch({ type: 'city/RESET' }));
  expect(asked).toHaveLength(2);
  await act(async () => asked[0]?.answer('of the old city'));
  expect(result.current).toMatchObject({ fetching: true, data: '' });
  await act(async () => asked[1]?.answer('of the new city'));
  expect(result.current).toMatchObject({ fetching: false, data: 'of the new city' });
});

test('pages are appended until one is not full; a failed page waits for a retry; a new order starts anew', async () => {
  type Params = { order: string; offset: number; limit: number };
  const { asked, load } = byHand<Params, (string | undefined)[]>();
  // With one key for both orders, a new order alone begins no request; `reload` has to fetch it.
  const { usePages } = createPages<{ order: string }, string>({ name: 'Reviews', limit: 2, keyOf: () => 'all', load });
  const { result, rerender } = mount(usePages, { order: 'new' });
  await act(async () => asked[0]?.answer(['a', 'b']));
  expect(result.current).toMatchObject({ data: ['a', 'b'], hasMore: true, fetching: false });

  act(() => result.current.fetchMore());
  // The page asked for just before is still under way, so this call must not ask for the same
  // offset again.
  act(() => result.current.fetchMore());
  expect(asked).toHaveLength(2);
  expect(asked[1]?.params).toEqual({ order: 'new', offset: 2, limit: 2 });
  await act(async () => asked[1]?.fail('no'));
  expect(result.current).toMatchObject({ data: ['a', 'b'], error: 'no', fetching: false });
  // After a failure, reaching the end of the list again asks for nothing; `retry` does, and
  // becomes `asked[2]`.
  act(() => result.current.fetchMore());
  expect(asked).toHaveLength(2);
  act(() => result.current.retry());
  rerender({ order: 'old' });
  // Becomes `asked[3]` and replaces the retry still open for the old order, so 'c' must not appear
  // in the new list.
  act(() => result.current.reload());
  await act(async () => asked[2]?.answer(['c']));
  expect(result.current.data).toEqual([]);
  // The missing item isn't shown but still counts: two came for a limit of 2, so there may be
  // more, and the next offset is 2, not 1.
  await act(async () => asked[3]?.answer(['z', undefined]));
  expect(result.current).toMatchObject({ data: ['z'], hasMore: true, fetching: false });
  act(() => result.current.fetchMore());
  expect(asked[4]?.params.offset).toBe(2);
  // One item for a limit of 2 is a page that isn't full, which ends the list.
  await act(async () => asked[4]?.answer(['y']));
  expect(result.current).toMatchObject({ data: ['z', 'y'], hasMore: false });
});

test('an item of two pages stands once, and the next page begins behind all that came', async () => {
  const { asked, load } = byHand<{ offset: number }, string[]>();
  const idOf = (item: string) => item.toLowerCase();
  const { usePages } = createPages<object, string>({ name: 'Dishes', limit: 2, idOf, load });
  const { result } = mount(usePages, {});
  await act(async () => asked[0]?.answer(['a', 'b']));
  act(() => result.current.fetchMore());
  // 'B' has the same id as 'b' and takes its place, in the newer form.
  await act(async () => asked[1]?.answer(['B', 'c']));
  expect(result.current.data).toEqual(['a', 'B', 'c']);
  act(() => result.current.fetchMore());
  // The offset counts the four items received, not the three shown; with 3 the server would send
  // 'c' again.
  expect(asked[2]?.params.offset).toBe(4);
});

test('a list that is asked for once keeps its failure', async () => {
  const { asked, load } = byHand<object, string[]>();
  const { usePages } = createPages<object, string>({ name: 'Facilities', limit: 2, asksOnce: true, load });
  const { result, wrapper } = mount(usePages, {});
  await act(async () => asked[0]?.fail('no'));
  // Without `asksOnce` a new display would be expected to ask again for what failed, as entries
  // do.
  renderHook(() => usePages({}), { wrapper });
  expect([asked.length, result.current.error]).toEqual([1, 'no']);
});

test('a server that tells how many there are is asked for no more', async () => {
  const { asked, load } = byHand<object, { rows: string[]; total: number }>();
  const { usePages } = createPages<object, string>({ name: 'Uses', limit: 2, load });
  const { result } = mount(usePages, {});
  await act(async () => asked[0]?.answer({ rows: ['a', 'b'], total: 4 }));
  expect(result.current.hasMore).toBe(true);
  act(() => result.current.fetchMore());
  // This page is full, which alone would mean more; the total of 4 is reached, so no empty page
  // has to be fetched to find the end.
  await act(async () => asked[1]?.answer({ rows: ['c', 'd'], total: 4 }));
  expect(result.current).toMatchObject({ data: ['a', 'b', 'c', 'd'], hasMore: false });
});

test('a record shows its copy first, then the answer, and keeps that', async () => {
  const storage = createJsonStore();
  await storage.setItem('towns', ['old']);
  const { asked, load } = byHand<object, string[] | null>();
  const { useRecord } = createRecord<string[]>({
    name: 'Towns',
    empty: [],
    load,
    copy: { read: () => storage.getItem<string[]>('towns'), write: (data) => storage.setItem('towns', data) },
  });
  const { result } = mount(useRecord, undefined);
  // Reading the copy takes a moment, so the first display has neither copy nor answer.
  expect(result.current).toMatchObject({ fetching: true, data: [] });
  await waitFor(() => expect(result.current.data).toEqual(['old']));
  await waitFor(() => expect(asked).toHaveLength(1));
  await act(async () => asked[0]?.answer(['new']));
  expect(result.current).toMatchObject({ fetching: false, data: ['new'] });
  // The answer has replaced the stored copy too, so the next start shows 'new' first.
  expect(await storage.getItem('towns')).toEqual(['new']);
});

test('a record that is asked for something else while an answer is under way shows the newer answer alone', async () => {
  const { asked, load } = byHand<{ query: string }, string[]>();
  const { useRecord } = createRecord<string[], { query: string }>({ name: 'Found', empty: [], load });
  const { result, rerender } = mount(useRecord, { query: 's' });
  await waitFor(() => expect(asked).toHaveLength(1));
  // The request for 's' is still open when this one begins; its answer must neither be shown nor
  // end the waiting.
  rerender({ query: 'su' });
  await waitFor(() => expect(asked).toHaveLength(2));
  await act(async () => asked[0]?.answer(['saffron']));
  expect(result.current).toMatchObject({ fetching: true, data: [] });
  await act(async () => asked[1]?.answer(['sushi']));
  expect(result.current).toMatchObject({ fetching: false, data: ['sushi'] });
});

test('a device that can neither read nor write the copy keeps nobody from the answer', async () => {
  const full = async () => {
    throw new Error('The device refuses');
  };
  const { useRecord } = createRecord<string[]>({
    name: 'Branches',
    empty: [],
    // Answers by itself, since the test is about the copy: neither the failed read before it nor
    // the failed write after it may turn into the record's error.
    load: async () => ['Karachi'],
    copy: { read: full, write: full },
  });
  const { result } = mount(useRecord, undefined);
  await waitFor(() => expect(result.current).toMatchObject({ fetching: false, error: false, data: ['Karachi'] }));
});

test('a refusal without words is a failure all the same', async () => {
  const load = async () => {
    throw '';
  };
  const entries = createEntries<object, string>({ name: 'Refused', empty: '', load });
  const record = createRecord<string[]>({ name: 'RefusedRecord', empty: [], load });
  const entry = mount(entries.useEntry, {}).result;
  const single = mount(record.useRecord, undefined).result;
  // For an entry, the reducer stores `payload.error || true`: a falsy error would read as no
  // failure, and the entry would not count as needed again.
  await waitFor(() => expect([entry.current.error, single.current.error]).toEqual([true, true]));
});

test('a stopped store answers nothing any more', async () => {
  const { asked, load } = byHand<object, string>();
  const { useEntry } = createEntries<object, string>({ name: 'Ended', empty: '', load });
  const { result, store } = mount(useEntry, {});
  // Stopped while the request is open, so that the answer comes to a store that must no longer
  // take it.
  store.stop();
  await act(async () => asked[0]?.answer('late'));
  expect(result.current.data).toBe('');
});

test('what is written to one key of the device at the same time is all kept', async () => {
  // Two stores over the same device, as two parts of an app would each make one; the writes must
  // wait for each other across both.
  const [host, sdk] = [createJsonStore(), createJsonStore()];
  // Text that can't be parsed must count as nothing stored rather than make the merges fail.
  await AsyncStorage.setItem('shared', 'no JSON');
  // Begun together on purpose. Each reads, changes and writes the whole value, so two that
  // overlapped would lose a field. In turn they give a: 1, then b: 2, then a: 1 + 1 = 2.
  await Promise.all([
    host.merge('shared', { a: 1 }),
    sdk.merge('shared', { b: 2 }),
    host.update<{ a: number }>('shared', (stored) => ({ ...stored, a: (stored?.a ?? 0) + 1 })),
  ]);
  expect(await sdk.getItem('shared')).toEqual({ a: 2, b: 2 });
});
