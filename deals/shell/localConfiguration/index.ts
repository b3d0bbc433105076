import { useStore } from 'react-redux';
import { type Fields, number, record } from '../../../platform/read';
import { createRecord, type StoreState } from '../../../platform/store';
import { LocalStorage } from '../localStorage';

const KEY = 'LOCAL_CONFIGS';

/** What the SDK remembers of its use on this device. Car finance keeps fields of its own in the same record. */
export type LocalConfigs = {
  ratedApp: boolean;
  sharedApp: boolean;
  /** In how many starts of the SDK this record was read, after the first. */
  usageCount: number;
  /** The camera's explanation was put away. */
  zelmoEyesTutorial: boolean;
  tutorials: Record<'compare', boolean>;
};

const defaults: LocalConfigs = {
  ratedApp: false,
  sharedApp: false,
  usageCount: 0,
  zelmoEyesTutorial: false,
  tutorials: { compare: false },
};

const localConfiguration = createRecord<LocalConfigs | null>({
  name: 'LocalConfiguration',
  empty: null,
  load: async () => {
    const stored = await LocalStorage.update<Fields>(KEY, (before) =>
      before ? { ...record(before), usageCount: (number(record(before).usageCount) ?? 0) + 1 } : { ...defaults },
    );
    return { ...defaults, ...stored };
  },
});

/** What the SDK remembers, with a function to change it. `data` is null until the record is read. */
export function useLocalConfiguration() {
  const { data, fetching, error } = localConfiguration.useRecord();
  const store = useStore<StoreState>();
  const update = (fields: Partial<LocalConfigs>) => {
    const now = localConfiguration.domain.select(store.getState()).data;
    store.dispatch(localConfiguration.fetchSuccess({ ...defaults, ...now, ...fields }));
    void LocalStorage.merge<LocalConfigs>(KEY, fields);
  };
  return { data, fetching, error, update };
}
