import { createRecord, renderProp } from '../../../platform/store';
import { storageKey } from '../domain';
import { LocalStorage } from '../localStorage';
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

const STORAGE_KEY = storageKey('AppConfigs');

export const appConfigs = createRecord<AppSettings | null>({
  name: 'AppConfigs',
  empty: null,
  // The settings count whatever the answer's status says.
  load: async () =>
    (await request<ApiEnvelope<AppSettings>>({ url: '/public/qv2/appsetting', method: 'POST' })).response,
  copy: {
    read: () => LocalStorage.getItem<AppSettings>(STORAGE_KEY),
    write: (settings) => LocalStorage.merge(STORAGE_KEY, settings ?? {}),
  },
});
export const selectAppConfigsDomain = appConfigs.domain.select;
export const useAppConfigs = () => appConfigs.useRecord();
export const AppConfigs = renderProp(useAppConfigs);
