import {
  cachedOutcome,
  createDomain,
  type DomainEntry,
  every,
  fetchActions,
  keyOfName,
  useFetchWhenShown,
  useOperations,
} from '../../platform/store';
import { storageKey } from '../shell/domain';
import { LocalStorage } from '../shell/localStorage';
import { type AppType, familyLetter } from '../shell/preferences';
import { type ApiEnvelope, request } from '../shell/request';

type Params = { type: AppType };
type Stored = Partial<Record<AppType, unknown>>;

type Options<Item> = {
  name: string;
  /** Where the server keeps the list of a family, told by its letter. */
  urlOf: (letter: 'C' | 'T') => string;
  /** Reads what the server or the device holds; what is no list gives nothing. */
  read: (data: unknown) => Item[] | undefined;
};

/** A domain with one list of the insurer's catalogue for each family. The device's copy shows until the server's comes. */
export function createProductLists<Item>({ name, urlOf, read }: Options<Item>) {
  type Entry = DomainEntry<Item[]>;
  const LOCAL_STORAGE_KEY = storageKey(name);
  const none: Entry = { fetching: false, data: [], error: false };
  const actions = fetchActions<Params, Params & { data?: Item[] }, Params & { error: unknown }>(name);

  const fetchSaga = cachedOutcome<Params, Item[]>({
    fetchLocal: async ({ type }) => read((await LocalStorage.getItem<Stored>(LOCAL_STORAGE_KEY))?.[type]),
    fetch: async ({ type }) => read((await request<ApiEnvelope>({ url: urlOf(familyLetter(type)) })).data),
    setLocal: (data, { type }) => LocalStorage.merge<Stored>(LOCAL_STORAGE_KEY, { [type]: data }),
    success: (data, { type }) => actions.fetchSuccess({ type, data: data ?? undefined }),
    failure: (error, { type }) => actions.fetchFailure({ type, error }),
  });

  const domain = createDomain<Record<AppType, Entry>>({
    key: keyOfName(name),
    initialState: { conventional: none, islamic: none },
    effects: [every(actions.fetch, fetchSaga)],
    reducer: (builder) => {
      const lay = (state: object, type: AppType, change: Partial<Entry>) => {
        const entries = state as Record<AppType, Entry>;
        return { ...entries, [type]: { ...entries[type], ...change } };
      };
      builder
        .addCase(actions.fetch, (state, { payload: { type } }) => lay(state, type, { fetching: true, error: false }))
        .addCase(actions.fetchSuccess, (state, { payload: { type, data } }) =>
          lay(state, type, { fetching: false, ...(data && { data }) }),
        )
        .addCase(actions.fetchFailure, (state, { payload: { type, error } }) =>
          lay(state, type, { fetching: false, error }),
        );
    },
  });

  /** The list of a family, asked for while there is none; nothing while the family isn't known. */
  function useList(type?: AppType): Partial<Entry> & { reload: () => void } {
    const entries = domain.useSlice();
    const { fetch } = useOperations({ fetch: actions.fetch });
    const reload = () => {
      if (type) fetch({ type });
    };
    const isWaiting = useFetchWhenShown({
      key: type,
      read: (state, at) => domain.select(state)[at as AppType],
      ask: reload,
      isNeeded: (now) => !now?.data.length,
    });
    return { ...(type && entries[type]), ...(isWaiting && { fetching: true, error: false }), reload };
  }
  return { ...actions, domain, useList };
}
