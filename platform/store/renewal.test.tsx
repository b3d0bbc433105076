/*
 * Checks when data marked `renews` is loaded again after the app was away or the data has grown
 * old, and what shows meanwhile. Hooks from `createEntries` and `createPages` run against a loader
 * answered by hand: `asked` holds the requests in order, so its length tells whether a return
 * caused one. `leave` plays an absence by turning the clock and calling the captured app state
 * listeners. The expectations build on one another within a test, since an answer given earlier
 * decides what a renewal has to fetch.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { Undisturbed } from '../screen/onReturn';
import { createEntries } from './entries';
import { createPages } from './pages';
import { combineSlices, createRegisteredStore } from './registry';
import { byHand, mount } from './testing';

describe('after the app was away', () => {
  const minutes = (count: number) => count * 60_000;
  /** Puts the app away for so long. */
  function leave(duration: number) {
    // The listeners are taken from the mock's recorded calls, so a component must be mounted
    // before `leave` is called, or nothing hears the change.
    const heard = jest.mocked(AppState.addEventListener).mock.calls.map(([, hear]) => hear);
    const turn = (state: 'active' | 'background') => {
      for (const hear of heard) hear(state);
    };
    const clock = jest.spyOn(Date, 'now');
    // The clock stands at 0 on leaving and at `duration` on return, so the absence measures
    // exactly `duration`, however long the test itself takes.
    clock.mockReturnValue(0);
    turn('background');
    clock.mockReturnValue(duration);
    turn('active');
    clock.mockRestore();
  }
  // Forgets the listeners recorded by earlier tests; otherwise `leave` would wake their components
  // as well.
  beforeEach(() => jest.spyOn(AppState, 'addEventListener').mockClear());

  test('an entry stays as it is until there is a newer one, and when that fails', async () => {
    const { asked, load } = byHand<object, string>();
    const { useEntry } = createEntries<object, string>({ name: 'Shop', empty: '', renews: true, load });
    const { result, wrapper } = mount(useEntry, {});
    // A second display of the same entry: the counts below stay at one request per renewal
    // although two components hear the return.
    renderHook(() => useEntry({}), { wrapper }); // shows the same
    await act(async () => asked[0]?.answer('open'));
    await act(async () => leave(minutes(4)));
    expect(asked).toHaveLength(1);

    // Four minutes brought no request and five do, so the limit lies above four and an absence of
    // exactly five already counts.
    await act(async () => leave(minutes(5)));
    expect(asked).toHaveLength(2);
    expect(result.current).toMatchObject({ fetching: false, data: 'open' });
    await act(async () => asked[1]?.fail('no'));
    expect(result.current).toMatchObject({ fetching: false, error: false, data: 'open' });
    // A failed renewal doesn't use up the next one: this return asks a third time.
    await act(async () => leave(minutes(600)));
    await act(async () => asked[2]?.answer('closed'));
    expect(result.current.data).toBe('closed');
  });

  test('an entry that every display asks for stays in sight after a return, too', async () => {
    const { asked, load } = byHand<object, string>();
    const isNeeded = () => true;
    // With `isNeeded` always true, a renewal could be mistaken for an ordinary fetch, which would
    // show as `fetching` and store its failure as an error.
    const { useEntry } = createEntries<object, string>({ name: 'Parcel', empty: '', renews: true, isNeeded, load });
    const { result } = mount(useEntry, {});
    await act(async () => asked[0]?.answer('on its way'));
    await act(async () => leave(minutes(5)));
    expect(asked).toHaveLength(2);
    expect(result.current).toMatchObject({ fetching: false, data: 'on its way' });
    await act(async () => asked[1]?.fail('no'));
    expect(result.current).toMatchObject({ fetching: false, error: false, data: 'on its way' });
  });

  test('an entry that was loaded long ago is loaded anew for the next page that shows it', async () => {
    const { asked, load } = byHand<object, string>();
    const { useEntry } = createEntries<object, string>({ name: 'Price', empty: '', renews: true, load });
    const { wrapper, unmount } = mount(useEntry, {});
    await act(async () => asked[0]?.answer('old'));
    unmount();
    renderHook(() => useEntry({}), { wrapper }).unmount();
    expect(asked).toHaveLength(1);
    // `Date.now()` in the argument still gives the real time, as a spy calls through until it has
    // a value of its own. The clock then stands five minutes ahead while the next component
    // mounts.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes(5));
    const { result: next } = renderHook(() => useEntry({}), { wrapper });
    clock.mockRestore();
    expect(next.current).toMatchObject({ fetching: false, data: 'old' });
    await act(async () => asked[1]?.answer('new'));
    expect(next.current.data).toBe('new');
  });

  test('an entry that a screen brought long ago is loaded anew too', async () => {
    const { asked, load } = byHand<{ id: number }, string>();
    const { useEntry, fetchSuccess } = createEntries<{ id: number }, string>({
      ...{ name: 'Shop', empty: '', renews: true, load },
      keyOf: ({ id }) => String(id),
    });
    const { wrapper, store } = mount(useEntry, { id: 1 });
    // Fills entry "2" without a request, under the key that `keyOf` gives for id 2. The age of an
    // entry must therefore count from its success, not from a fetch.
    await act(async () => store.dispatch(fetchSuccess({ key: '2', data: 'open' })));
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes(5));
    const { result } = renderHook(() => useEntry({ id: 2 }), { wrapper });
    clock.mockRestore();
    expect(result.current.data).toBe('open');
    expect(asked.map(({ params }) => params.id)).toEqual([1, 2]);
  });

  test('a list is loaded anew as far as it went', async () => {
    const { asked, load } = byHand<{ offset: number }, string[]>();
    const { usePages } = createPages<object, string>({ name: 'Shops', limit: 2, renews: true, load });
    const { result } = mount(usePages, {});
    await act(async () => asked[0]?.answer(['a', 'b']));
    act(() => result.current.fetchMore());
    await act(async () => asked[1]?.answer(['c', 'd']));
    await act(async () => leave(minutes(5)));
    // The list held four records, so the renewal goes on until offset 4. This page is full and
    // reaches only offset 2, so another is needed, and the old four items stay until both have
    // come.
    await act(async () => asked[2]?.answer(['A', 'B']));
    expect(result.current).toMatchObject({ fetching: false, data: ['a', 'b', 'c', 'd'] });
    await act(async () => asked[3]?.answer(['C', 'D']));
    expect(asked.map(({ params }) => params.offset)).toEqual([0, 2, 0, 2]);
    expect(result.current).toMatchObject({ data: ['A', 'B', 'C', 'D'], hasMore: true });
  });

  test.each([
    ['comes before', [2, 3]],
    ['comes after', [3, 2]],
  ])('a next page that is asked for meanwhile and %s the new list is loaded anew with it', async (_, order) => {
    const { asked, load } = byHand<{ offset: number }, string[]>();
    const { usePages } = createPages<object, string>({ name: 'Stalls', limit: 2, renews: true, load });
    const { result } = mount(usePages, {});
    await act(async () => asked[0]?.answer(['a', 'b']));
    await act(async () => leave(minutes(5)));
    expect(asked).toHaveLength(2);
    act(() => result.current.fetchMore());
    // Counted from one: 2 is the renewal's first page, 3 the further page at offset 2. In either
    // order the renewal has been overtaken, so its "old" items must never show.
    const answers = { 2: () => asked[1]?.answer(['old', 'old']), 3: () => asked[2]?.answer(['c']) };
    for (const place of order) await act(async () => answers[place as 2 | 3]());
    expect(result.current).toMatchObject({ fetching: false, data: ['a', 'b', 'c'] });
    // The second attempt covers the further page too: with three records held, it loads offset 0
    // and then, as 2 is less than 3, offset 2. That makes five requests in all.
    await act(async () => asked[3]?.answer(['A', 'B']));
    await act(async () => asked[4]?.answer(['C']));
    expect(result.current).toMatchObject({ fetching: false, data: ['A', 'B', 'C'], hasMore: false });
    expect(asked).toHaveLength(5);
  });

  test('a list that wakes while its next page is under way is loaded anew after it; a first page is enough', async () => {
    const { asked, load } = byHand<{ offset: number }, string[]>();
    const { usePages } = createPages<object, string>({ name: 'Kiosks', limit: 2, renews: true, load });
    const { result } = mount(usePages, {});
    // The first page is still on its way and will be fresh when it comes, so this return adds no
    // request.
    await act(async () => leave(minutes(5)));
    await act(async () => asked[0]?.answer(['a', 'b']));
    expect(asked).toHaveLength(1);
    act(() => result.current.fetchMore());
    await act(async () => leave(minutes(5)));
    expect(asked).toHaveLength(2);
    // A failure ends the wait for the further page just as a success does. The renewal then starts
    // from offset 0 and its success clears the error.
    await act(async () => asked[1]?.fail('the connection is gone'));
    expect(result.current).toMatchObject({ data: ['a', 'b'], error: 'the connection is gone' });
    // One item is less than the limit of 2, so loading ends here and the list shrinks from two
    // items to one.
    await act(async () => asked[2]?.answer(['A']));
    expect(result.current).toMatchObject({ fetching: false, error: false, data: ['A'] });
    expect(asked).toHaveLength(3);
  });

  test.each([
    ['a screen beneath another one waits until it is in front', false],
    ['what a customer is in the middle of is left alone until it has ended', true],
  ])('%s', async (_, isUndisturbed) => {
    const { asked, load } = byHand<object, string>();
    const { useEntry } = createEntries<object, string>({ name: 'Beneath', empty: '', renews: true, load });
    // The store is built here because the wrapper has to put navigation and `Undisturbed` around
    // the hook as well.
    const store = createRegisteredStore((reducers = {}) => combineSlices(reducers));
    // Each case has a single obstacle: either the screen isn't focused, or it is focused but busy.
    let isFocused = isUndisturbed;
    let focus = () => {};
    const navigation = {
      isFocused: () => isFocused,
      addListener: (_type: string, listener: () => void) => {
        focus = listener;
        return () => {};
      },
    };
    let isBusy = isUndisturbed;
    const wrapper = ({ children }: { children: ReactNode }) => (
      <Provider store={store as never}>
        <NavigationContext value={navigation as never}>
          <Undisturbed value={isBusy}>{children}</Undisturbed>
        </NavigationContext>
      </Provider>
    );
    const { rerender } = renderHook(() => useEntry({}), { wrapper });
    await act(async () => asked[0]?.answer('open'));
    await act(async () => leave(minutes(5)));
    expect(asked).toHaveLength(1);
    isFocused = true;
    await act(async () => focus());
    // Focus releases the renewal only where nothing is being disturbed; the busy case still waits.
    expect(asked).toHaveLength(isUndisturbed ? 1 : 2);
    isBusy = false;
    // The wrapper reads `isBusy` anew on this render, which releases the busy case. The other one
    // has had its renewal and must not ask again.
    await act(async () => rerender({}));
    expect(asked).toHaveLength(2);
  });
});
