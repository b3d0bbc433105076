/*
 * Fills React Native's table of native modules with imitations, so that the libraries' JavaScript
 * finds something to call. They keep their state in device, which the walks set beforehand and
 * read afterwards. What the system would report, such as a link, is sent to the app as an event,
 * and a dialog is noted as a fault. The table is filled as this file loads, before the app asks
 * for it.
 */
import { device, isIos, overApp, tellApp } from './device';
import { noteFault } from './faults';
import { takePhoto } from './files';

/**
 * The modules that share these methods send nothing through them: tellApp emits the events
 * instead, so there is nothing to add or remove.
 */
const events = { addListener() {}, removeListeners() {} };

/**
 * One object serves under both names, IntentAndroid and LinkingManager.
 */
const links = {
  ...events,
  getInitialURL: async () => device.startedBy.link ?? null,
  openURL: async (url: string) => tellApp('url', { url }), // the walks open links of the app alone
};

/** No walk leads to one of the system's own dialogs. */
const dialog = ({ title, message }: { title?: string; message?: string }) =>
  noteFault(`A dialog opens: ${title} ${message}`);

/** Native modules of React Native and its libraries, as far as the walks reach them. */
const modules = {
  AlertManager: { alertWithArgs: dialog },
  AppState: {
    ...events,
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  },
  DeviceEventManager: {
    invokeDefaultBackPressHandler() {
      device.exits += 1;
    },
  },
  DialogManagerAndroid: { getConstants: () => ({}), showAlert: dialog },
  IntentAndroid: links,
  LinkingManager: links,
  NativeRNFBTurboApp: {
    ...events,
    eventsAddListener() {},
    eventsNotifyReady() {},
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }] }),
  },
  NativeRNFBTurboMessaging: {
    hasPermission: async () => 1,
    // The token changes with each deletion: token0 at first, token1 after deleteToken has run
    // once. So a walk can tell whether the old one was given up.
    getToken: async () => `token${device.deletedTokens}`,
    async deleteToken() {
      device.deletedTokens += 1;
    },
    // Gives undefined if no message started the app.
    getInitialNotification: async () => device.startedBy.message && { data: device.startedBy.message },
  },
  ReactNativeBlobUtil: { ...events, getConstants: () => ({}) },
  RNCAsyncStorage: {
    multiGet(keys: string[], done: (error: null, pairs: unknown[]) => void) {
      // Each key asked for gets a pair, in the same order, with null where nothing is stored.
      done(
        null,
        keys.map((key) => [key, device.storage.get(key) ?? null]),
      );
    },
    multiSet(pairs: [string, string][], done: (error: null) => void) {
      for (const [key, value] of pairs) device.storage.set(key, value);
      done(null);
    },
    multiRemove(keys: string[], done: (error: null) => void) {
      for (const key of keys) device.storage.delete(key);
      done(null);
    },
    getAllKeys: (done: (error: null, keys: string[]) => void) => done(null, [...device.storage.keys()]),
  },
  RNCDatePicker: {
    async open({ value }: { value: number }) {
      if (!device.isUndecided) return { action: 'dateSetAction', timestamp: value, utcOffset: 0 };
      // Stays open until dismiss calls the function kept here, and only then answers as dismissed.
      await new Promise<void>((close) => {
        device.closePicker = close;
      });
      return { action: 'dismissedAction' };
    },
    async dismiss() {
      const { closePicker } = device;
      // Emptied before the call, so a second dismiss finds nothing to close and returns false.
      device.closePicker = undefined;
      closePicker?.();
      return Boolean(closePicker);
    },
  },
  RNCImageCropPicker: {
    openCamera: () =>
      overApp(() => {
        const address = takePhoto('react-native-image-crop-picker');
        return { path: isIos ? address.replace('file://', '') : address, mime: 'image/jpeg' };
      }),
  },
  RNCNetInfo: {
    ...events,
    configure() {},
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
  },
  RNCWebViewModule: {
    shouldStartLoadWithLockIdentifier(mayOpen: boolean) {
      // Only noted here; nothing is loaded or stopped by it.
      device.mayOpenPage = mayOpen;
    },
  },
  RNGoogleSignin: { getConstants: () => ({}), signOut: async () => {} },
};

/** Modules that the app asks for as it loads, though no walk uses them. */
const unused = ['RNCMaterialDatePicker', 'RNCMaterialTimePicker', 'RNCTimePicker', 'RNMapsAirModule'];

const { default: NativeModules } = require('react-native/Libraries/BatchedBridge/NativeModules');
const all = { ...modules, ...Object.fromEntries(unused.map((name) => [name, {}])) };
// An entry that exists already is replaced as a whole, not merged, so a method that isn't listed
// above is missing for the app as well.
for (const [name, value] of Object.entries(all)) Object.defineProperty(NativeModules, name, { value });

// Jest's preset replaces these modules by stand-ins for small tests. Here their own code runs.
jest.unmock('react-native/Libraries/AppState/AppState');
jest.unmock('react-native/Libraries/Linking/Linking');
