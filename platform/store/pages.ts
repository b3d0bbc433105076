import type { ActionCreatorWithPayload } from '@reduxjs/toolkit';
import { useCallback, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { fetchActions, keyOfName } from './actions';
import { createDomain, type DomainOptions, every } from './domain';
import { entryOutcome, generateKey, type Keyed, useAsked } from './entries';
import type { StoreState } from './registry';

export type PagedEntry<Item> = {
  fetching: boolean;
  data: Item[];
  error: unknown;
  /** The last page was a full one, so there may be more. */
  hasMore: boolean;
};

export type Page = { offset: number; limit: number };

export type PagesOptions<Params extends object, Item> = Pick<DomainOptions<never>, 'endsOn'> & {
  /** Such as "Reviews", which also gives the store key. */
  name: string;
  key?: string;
  /** How many items a full page has. */
  limit: number;
  keyOf?: (params: Params) => string;
  load: (params: Params & Page) => Promise<Item[]>;
};

type Entries<Item> = Record<string, PagedEntry<Item>>;

/**
 * A domain with lists that grow page by page, one for each key. A request for the first page replaces the list and
 * ends whatever was still under way for that key, such as a further page in the former order.
 */
export function createPages<Params extends object, Item>({
  name,
  key: storeKey = keyOfName(name),
  limit,
  keyOf = generateKey,
  load,
  endsOn,
}: PagesOptions<Params, Item>) {
  type Loaded = { offset: number; items: Item[] };
  const actions = fetchActions<
    { key: string; offset: number },
    { key: string; data: Loaded },
    { key: string; error: unknown }
  >(name);
  const fetch = actions.fetch as unknown as ActionCreatorWithPayload<Keyed<Params> & { offset: number }, string>;
  const none: PagedEntry<Item> = { fetching: false, data: [], error: false, hasMore: false };
  const fetchSaga = entryOutcome(
    async (params: Params & { offset: number }): Promise<Loaded> => ({
      offset: params.offset,
      items: await load({ ...params, limit }),
    }),
    actions.fetchSuccess,
    actions.fetchFailure,
  );
  const domain = createDomain<Entries<Item>>({
    key: storeKey,
    initialState: {},
    endsOn,
    effects: [every(actions.fetch.type, fetchSaga)],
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
          change(state, key, ({ data }) => ({ fetching: true, error: false, data: data.slice(0, offset) })),
        )
        .addCase(actions.fetchSuccess, (state, { payload: { key, data } }) =>
          change(state, key, (entry) => ({
            fetching: false,
            data: [...entry.data.slice(0, data.offset), ...data.items],
            hasMore: data.items.length >= limit,
          })),
        )
        .addCase(actions.fetchFailure, (state, { payload: { key, error } }) =>
          change(state, key, () => ({ fetching: false, error: error || true })),
        );
    },
  });

  /** The list of these parameters. A page that failed is asked for again by `retry` alone. */
  function usePages(params: Params | null) {
    const slice = domain.useSlice();
    const dispatch = useDispatch();
    const store = useStore<StoreState>();
    const key = params ? keyOf(params) : undefined;
    const current = useRef(params);
    current.current = params;
    const ask = useCallback(
      (may: (entry: PagedEntry<Item>) => boolean, from?: number) => {
        const wanted = current.current;
        if (!wanted) return;
        const at = keyOf(wanted);
        const entry = domain.select(store.getState())[at] ?? none;
        if (may(entry)) dispatch(fetch({ ...wanted, key: at, offset: from ?? entry.data.length }));
      },
      [dispatch, store],
    );
    const reload = useCallback(() => ask(() => true, 0), [ask]);
    const fetchMore = useCallback(() => ask((one) => !one.fetching && !one.error && one.hasMore), [ask]);
    const retry = useCallback(() => ask((one) => !one.fetching), [ask]);
    const isWaiting = useAsked(
      key,
      (state, at) => domain.select(state)[at],
      reload,
      (entry) => !entry || (Boolean(entry.error) && !entry.data.length),
      true,
    );
    const entry = (key !== undefined && slice[key]) || none;
    return { ...entry, ...(isWaiting && { fetching: true, error: false }), reload, fetchMore, retry };
  }
  return { ...actions, fetch, fetchSaga, domain, keyOf, usePages };
}
