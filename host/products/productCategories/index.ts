import {
  cachedOutcome,
  createDomain,
  type DomainEntry,
  every,
  fetchActions,
  renderProp,
  useOperations,
} from '../../../platform/store';
import { storageKey } from '../../shell/domain';
import { LocalStorage } from '../../shell/localStorage';
import { type AppType, familyLetter } from '../../shell/preferences';
import { type ApiEnvelope, request } from '../../shell/request';

export type Product = { id: string; name: string; icon?: string };
export type ProductCategory = { id: number | string; name: string; image?: string; products?: Product[] };
type Params = { type: AppType };
type Stored = Partial<Record<AppType, ProductCategory[]>>;

const LOCAL_STORAGE_KEY = storageKey('ProductCategories');
const { fetch, fetchSuccess, fetchFailure } = fetchActions<
  Params,
  Params & { data: ProductCategory[] },
  Params & { error: unknown }
>('ProductCategories');

const fetchSaga = cachedOutcome<Params, ProductCategory[]>({
  fetchLocal: async ({ type }) => (await LocalStorage.getItem<Stored>(LOCAL_STORAGE_KEY))?.[type],
  fetch: async ({ type }) =>
    (await request<ApiEnvelope<ProductCategory[]>>({ url: `/public/products/category/${familyLetter(type)}` })).data,
  setLocal: (data, { type }) => LocalStorage.merge<Stored>(LOCAL_STORAGE_KEY, { [type]: data }),
  success: (data, { type }) => fetchSuccess({ type, data: data ?? [] }),
  failure: (error, { type }) => fetchFailure({ type, error }),
});

type Entries = Partial<Record<AppType, DomainEntry<ProductCategory[]>>>;
const empty: DomainEntry<ProductCategory[]> = { fetching: false, data: [], error: false };

const productCategories = createDomain<Entries>({
  key: 'productCategories',
  initialState: {},
  effects: [every(fetch.type, fetchSaga)],
  reducer: (builder) => {
    const lay = (state: Entries, type: AppType, change: Partial<DomainEntry<ProductCategory[]>>) => ({
      ...state,
      [type]: { ...empty, ...state[type], ...change },
    });
    builder
      .addCase(fetch, (state, { payload }) => lay(state, payload.type, { fetching: true, error: false }))
      .addCase(fetchSuccess, (state, { payload: { type, data } }) => lay(state, type, { fetching: false, data }))
      .addCase(fetchFailure, (state, { payload: { type, error } }) => lay(state, type, { fetching: false, error }));
  },
});

/** The insurer's products of one family, by category. */
export function useProductCategories({ type }: { type?: AppType }): Partial<DomainEntry<ProductCategory[]>> {
  const entry = productCategories.useSlice()[type as AppType];
  const operations = useOperations({ fetch });
  productCategories.useRequest(
    (entries) => {
      if (type && !entries[type]?.data.length && !entries[type]?.fetching) operations.fetch({ type });
    },
    [type],
  );
  return type ? (entry ?? empty) : {};
}
export const ProductCategories = renderProp(useProductCategories);
