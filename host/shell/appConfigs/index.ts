import { createDomain, every, renderProp, useOperations } from '../../../platform/store';
import { cachedOutcome, fetchActions, storageKey } from '../domain';
import { LocalStorage, mergeStored } from '../localStorage';
import { type ApiEnvelope, request } from '../request';

export type AudienceSettings = { background?: string; tagline?: string; promoBanner?: string };
export type SectionSettings = {
  public?: AudienceSettings;
  vantor?: AudienceSettings;
  nonVantor?: AudienceSettings;
  /** Rows of the side drawer to hide. */
  drawerBlackList?: string[];
};
/** The server's settings of the home screen and the drawer, by family and audience. */
export type AppSettings = { conventional?: SectionSettings; takaful?: SectionSettings };

type AppConfigsState = { fetching: boolean; data: AppSettings | null; error: unknown };

export const LOCAL_STORAGE_KEY = storageKey('AppConfigs');
const { fetch, fetchSuccess, fetchFailure } = fetchActions<void, AppSettings | null>('AppConfigs');

export const fetchSaga = cachedOutcome<void, AppSettings>({
  fetchLocal: () => LocalStorage.getItem<AppSettings>(LOCAL_STORAGE_KEY),
  // The settings count whatever the answer's status says.
  fetch: async () =>
    (await request<ApiEnvelope<AppSettings>>({ url: '/public/qv2/appsetting', method: 'POST' })).response,
  setLocal: (settings) => mergeStored(LOCAL_STORAGE_KEY, settings),
  success: fetchSuccess,
  failure: fetchFailure,
});

export const appConfigs = createDomain<AppConfigsState>({
  key: 'appConfigs',
  initialState: { fetching: false, data: null, error: false },
  effects: [every(fetch.type, fetchSaga)],
  reducer: (builder) =>
    builder
      .addCase(fetch, (state) => ({ ...state, fetching: true }))
      .addCase(fetchSuccess, (state, { payload }) => ({ ...state, fetching: false, data: payload }))
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, error: payload })),
});
export const selectAppConfigsDomain = appConfigs.select;

export function useAppConfigs() {
  const state = appConfigs.useSlice();
  const operations = useOperations({ fetch });
  appConfigs.useRequest(({ fetching, data }) => {
    if (!fetching && !data) operations.fetch();
  });
  return state;
}

export const AppConfigs = renderProp(useAppConfigs);
