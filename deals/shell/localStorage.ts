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
  /** Gives the same store whatever name is asked for: all callers share its keys. */
  createInstance: (_options?: object) => LocalStorage,
};
