import { type ActionCreatorWithPayload, createAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { call, select, take } from 'redux-saga/effects';
import { useLatest } from '../useLatest';
import { fetchActions, keyOfName, type TypeOf } from './actions';
import { createDomain, type DomainOptions, every } from './domain';
import { entryOutcome, generateKey, type Keyed, useFetchWhenShown } from './entries';
import type { StoreState } from './registry';

export type PagedEntry<Item> = {
  fetching: boolean;
  data: Item[];
  error: unknown;
  /** The last page was a full one, so there may be more. */
  hasMore: boolean;
  /** How many records of the pages so far brought no item of their own; the next page begins after them too. */
  skipped: number;
  /** Where the newest page that was asked for begins. */
  offset: number;
};

export type Page = { offset: number; limit: number };

export type PagesOptions<Params extends object, Item> = Pick<DomainOptions<never>, 'endsOn'> & {
  /** Such as "Reviews", which also gives the store key. */
  name: string;
  key?: string;
  /** How many items a full page has, unless the parameters name a `limit` of their own. */
  limit: number;
  keyOf?: (params: Params) => string;
  /** Tells the same item in several pages: it stays where it was first, with what came last. */
  idOf?: (item: Item) => unknown;
  /** What failed at first isn't asked for again when a component appears. */
  asksOnce?: boolean;
  /** The list stands while it is loaded anew, and after that has failed. */
  keepsData?: boolean;
  /** What is shown is loaded anew, as far as it goes, when the app comes back after a long while. */
  renews?: boolean;
  /** Names the actions' types in another way than the usual one. */
  typeOf?: TypeOf;
  /**
   * Gives the page, with undefined in the place of a record that can't be shown. Where the server tells how many
   * records there are in all, the list ends with them, else with the first page that isn't full.
   */
  load: (params: Params & Page) => Promise<(Item | undefined)[] | { rows: (Item | undefined)[]; total?: number }>;
};

type Entries<Item> = Record<string, PagedEntry<Item>>;

function append<Item>(held: Item[], page: Item[], idOf?: (item: Item) => unknown): Item[] {
  if (!idOf) return [...held, ...page];
  const byId = new Map(held.map((item) => [idOf(item), item]));
  for (const item of page) byId.set(idOf(item), item);
  return [...byId.values()];
}

/**
 * A domain with lists that grow page by page, one for each key. A request for the first page replaces the list and
 * ends whatever was still under way for that key, such as a further page in the former order.
 */
export function createPages<Params extends object, Item>({
  name,
  key: storeKey = keyOfName(name),
  limit,
  keyOf = generateKey,
  idOf,
  asksOnce = false,
  keepsData = false,
  renews = false,
  typeOf,
  load,
  endsOn,
}: PagesOptions<Params, Item>) {
  type Loaded = { offset: number; items: Item[]; skipped: number; isFull: boolean };
  const actions = fetchActions<
    { key: string; offset: number },
    { key: string; data: Loaded },
    { key: string; error: unknown }
  >(name, typeOf);
  const fetch = actions.fetch as unknown as ActionCreatorWithPayload<Keyed<Params> & { offset: number }, string>;
  const none: PagedEntry<Item> = { fetching: false, data: [], error: false, hasMore: false, skipped: 0, offset: 0 };
  const loadPage = async (params: Params & { offset: number }): Promise<Loaded> => {
    const page = { ...params, limit: (params as Partial<Page>).limit ?? limit };
    const answer = await load(page);
    const { rows, total } = Array.isArray(answer) ? { rows: answer } : answer;
    const items = rows.filter((row) => row !== undefined);
    const isFull = total === undefined ? rows.length >= page.limit : page.offset + rows.length < total;
    return { offset: page.offset, items, skipped: rows.length - items.length, isFull: isFull && rows.length > 0 };
  };
  type Wanted = Params & { offset: number /** Loads page after page until it has so many records. */; until?: number };
  const renewal = createAction(`app/${name}/RENEW`) as unknown as ActionCreatorWithPayload<Keyed<Params>, string>;
  const fetchSaga = entryOutcome(
    async ({ until = 0, ...params }: Wanted): Promise<Loaded> => {
      const first = params as unknown as Params & { offset: number };
      const loaded = await loadPage(first);
      for (;;) {
        const offset = first.offset + loaded.items.length + loaded.skipped;
        if (!loaded.isFull || offset >= until) return loaded;
        const { items, skipped, isFull } = await loadPage({ ...first, offset });
        loaded.items.push(...items);
        loaded.skipped += skipped;
        loaded.isFull = isFull;
      }
    },
    actions.fetchSuccess,
    actions.fetchFailure,
  );
  /**
   * Loads the whole list anew. A further page on its way is waited for, also one asked for meanwhile, and is included.
   */
  function* renewSaga(params: Keyed<Params>): Generator<unknown, void, never> {
    const entryOf = (state: StoreState) => domain.select(state)[params.key] ?? none;
    let isOvertaken: boolean;
    do {
      let entry: PagedEntry<Item> = yield select(entryOf);
      while (entry.fetching) {
        yield take([actions.fetchSuccess.type, actions.fetchFailure.type]);
        entry = yield select(entryOf);
      }
      const until = entry.data.length + entry.skipped;
      isOvertaken = yield call(fetchSaga, { ...params, offset: 0, until }, true);
    } while (isOvertaken);
  }
  const domain = createDomain<Entries<Item>>({
    key: storeKey,
    initialState: {},
    endsOn,
    effects: [every(actions.fetch.type, fetchSaga), every(renewal, renewSaga)],
    reducer: (builder) => {
      const change = (
        entries: unknown,
        key: string,
        fields: (entry: PagedEntry<Item>) => Partial<PagedEntry<Item>>,
      ) => {
        const all = entries as Entries<Item>;
        const entry = all[key] ?? none;
        return { ...all, [key]: { ...entry, ...fields(entry) } };
      };
      builder
        .addCase(actions.fetch, (state, { payload: { key, offset } }) =>
          change(state, key, () => ({
            fetching: true,
            error: false,
            offset,
            ...(!offset && !keepsData && { data: [], skipped: 0 }),
          })),
        )
        .addCase(actions.fetchSuccess, (state, { payload: { key, data } }) =>
          change(state, key, (entry) => {
            const before = data.offset ? entry : none;
            const all = append(before.data, data.items, idOf);
            const repeated = before.data.length + data.items.length - all.length;
            return {
              fetching: false,
              error: false,
              data: all,
              skipped: before.skipped + data.skipped + repeated,
              // The list ends with a page that only repeats earlier items: such a server would be asked without end.
              hasMore: data.isFull && !(data.offset && repeated && repeated === data.items.length),
            };
          }),
        )
        .addCase(actions.fetchFailure, (state, { payload: { key, error } }) =>
          change(state, key, () => ({ fetching: false, error: error || true })),
        );
    },
  });

  /**
   * The list of these parameters. A page that failed is asked for again by `retry` alone. `isStale` tells a list that
   * lacks what the component shows: it is loaded anew once, when the component appears.
   */
  function usePages(params: Params | null, isStale?: (data: Item[]) => boolean) {
    const slice = domain.useSlice();
    const dispatch = useDispatch();
    const store = useStore<StoreState>();
    const key = params ? keyOf(params) : undefined;
    const current = useLatest(params);
    const ask = useCallback(
      (may: (entry: PagedEntry<Item>) => boolean, from?: number) => {
        const wanted = current.current;
        if (!wanted) return;
        const at = keyOf(wanted);
        const entry = domain.select(store.getState())[at] ?? none;
        if (may(entry)) dispatch(fetch({ ...wanted, key: at, offset: from ?? entry.data.length + entry.skipped }));
      },
      [dispatch, store],
    );
    const reload = useCallback(() => ask(() => true, 0), [ask]);
    const fetchMore = useCallback(() => ask((one) => !one.fetching && !one.error && one.hasMore), [ask]);
    const retry = useCallback(() => {
      const failed = current.current && domain.select(store.getState())[keyOf(current.current)];
      ask((one) => !one.fetching, failed?.error ? failed.offset : undefined);
    }, [ask, store]);
    /** Loads the list anew as far as it goes. It stands until then, and after that has failed. */
    const renew = useCallback(() => {
      const wanted = current.current;
      if (wanted) dispatch(renewal({ ...wanted, key: keyOf(wanted) }));
    }, [dispatch]);
    const isWaiting = useFetchWhenShown({
      key,
      read: (state, at) => domain.select(state)[at],
      ask: reload,
      isNeeded: (entry) =>
        !entry ||
        (!asksOnce && Boolean(entry.error) && !entry.data.length) ||
        (!entry.fetching && Boolean(isStale?.(entry.data))),
      refills: true,
      renew: renews ? renew : undefined,
      isComing: (entry) => entry.fetching && !entry.data.length, // a further page doesn't bring the earlier ones anew
    });
    const entry = (key !== undefined && slice[key]) || none;
    return { ...entry, ...(isWaiting && { fetching: true, error: false }), reload, fetchMore, retry, renew };
  }
  return { ...actions, fetch, fetchSaga, domain, keyOf, usePages };
}
