import { useDispatch } from 'react-redux';
import { record } from '../../../platform/read';
import { LocalStorage } from '../../shell/localStorage';
import { createCarRecord } from '../domain';

const KEY = 'LOCAL_CONFIGS';

/** What this device has seen already. The deals area keeps fields of its own in the same place. */
type LocalConfigs = {
  /** How to look around in a car was explained. */
  carRecognition?: boolean;
};

const localConfiguration = createCarRecord<LocalConfigs | null>({
  name: 'LocalConfiguration',
  empty: null,
  load: async () => record(await LocalStorage.getItem(KEY)),
});

/** What this device has seen already. `data` is null until it has been read. */
export function useLocalConfiguration() {
  const { data, fetching } = localConfiguration.useRecord();
  const dispatch = useDispatch();
  const set = (fields: LocalConfigs) => {
    dispatch(localConfiguration.fetchSuccess({ ...data, ...fields }));
    void LocalStorage.merge<LocalConfigs>(KEY, fields);
  };
  return { data, fetching, set };
}
