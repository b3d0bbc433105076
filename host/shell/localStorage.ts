import { createJsonStore } from '../../platform/storage/jsonStore';
import { config } from './config';
import { Log } from './log';

const store = createJsonStore({
  trace: (...values) => {
    if (config.LOG_LOCAL_STORAGE) Log('LOCAL STORAGE:', ...values);
  },
});

/** JSON values on the device under fixed keys. */
export const LocalStorage = {
  ...store,
  /** Overwrites in place: deleting first would lose the value when the app ends between the two steps. */
  immutableUpdate: store.setItem,
  createInstance: () => LocalStorage,
};
