import { createJsonStore } from '../../platform/storage/jsonStore';
import { getConfigs } from './configs';
import { Log } from './log';

const store = createJsonStore({
  trace: (...values) => {
    if (getConfigs('LOG_LOCAL_STORAGE')) Log('LOCAL STORAGE:', ...values);
  },
});

/** JSON values on the device under fixed keys. */
export const LocalStorage = {
  ...store,
  /** Overwrites in place: deleting first would lose the value when the app ends between the two steps. */
  immutableUpdate: store.setItem,
  /** All share one key space, whatever name they ask for. */
  createInstance: (_options?: object) => LocalStorage,
};
