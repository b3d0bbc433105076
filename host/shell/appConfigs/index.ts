import { list, record, text, texts } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { storageKey } from '../domain';
import { LocalStorage } from '../localStorage';
import { request } from '../request';

const audienceFields = { background: 'background', tagline: 'tagline', promoBanner: 'promoBanner' };
type AudienceSettings = Partial<Record<keyof typeof audienceFields, string>>;
type SectionSettings = {
  public?: AudienceSettings;
  vantor?: AudienceSettings;
  nonVantor?: AudienceSettings;
  /** Rows of the side drawer to hide. */
  drawerBlackList?: string[];
};
/** The server's settings of the home screen and the drawer, by family and audience. */
export type AppSettings = { conventional?: SectionSettings; takaful?: SectionSettings };

/** What a section leaves out must stay absent: the app's own content stands there. */
const readAudience = (value: unknown): AudienceSettings | undefined =>
  value ? texts(record(value), audienceFields) : undefined;

function readSection(value: unknown): SectionSettings {
  const { drawerBlackList, ...section } = record(value);
  return {
    public: readAudience(section.public),
    vantor: readAudience(section.vantor),
    nonVantor: readAudience(section.nonVantor),
    drawerBlackList: Array.isArray(drawerBlackList) ? list(drawerBlackList, text) : undefined,
  };
}

function readSettings(value: unknown): AppSettings | null {
  const { conventional, takaful } = record(value);
  return value ? { conventional: readSection(conventional), takaful: readSection(takaful) } : null;
}

const STORAGE_KEY = storageKey('AppConfigs');

const appConfigs = createRecord<AppSettings | null>({
  name: 'AppConfigs',
  empty: null,
  // The settings count whatever the answer's status says.
  load: async () => readSettings(record(await request({ url: '/public/qv2/appsetting', method: 'POST' })).response),
  copy: {
    read: async () => readSettings(await LocalStorage.getItem(STORAGE_KEY)),
    write: (settings) => LocalStorage.merge(STORAGE_KEY, settings ?? {}),
  },
});
export const useAppConfigs = () => appConfigs.useRecord();
