/*
 * Puts imitations of Expo's native modules where the app's JavaScript looks for them, so that
 * Expo's own code above them can run. Requests go out over Node's http, photos and documents are
 * written to the file system in memory, and secrets live in device, where a walk can reach them.
 * The modules are installed as this file loads, so it has to come before the app.
 */
import { device, overApp } from './device';
import { copyDocument, fileSystem, takePhoto } from './files';
import { type Answer, http } from './http';

const { modules: installed, NativeModule, SharedObject } = globalThis.expo;

class NativeResponse extends SharedObject {
  /**
   * Empty until the request has been answered. Until then the status is -1 and the headers are an
   * empty list.
   */
  answer?: Answer;
  redirected = false;
  get status() {
    return this.answer?.status ?? -1;
  }
  get statusText() {
    return this.answer?.statusText ?? '';
  }
  get _rawHeaders() {
    return Object.entries(this.answer?.headers ?? {}).map(([name, value]) => [name, String(value)]);
  }
  async text() {
    return this.answer?.body.toString();
  }
  async arrayBuffer() {
    // Copies the bytes, since a Node Buffer may be a window onto a larger shared ArrayBuffer.
    // Without an answer the result has length 0.
    return new Uint8Array(this.answer?.body ?? []).buffer;
  }
}

class NativeRequest extends SharedObject {
  /**
   * Does nothing until start puts the real one in its place.
   */
  cancel = () => {};
  constructor(private readonly response: NativeResponse) {
    super();
  }
  async start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body?: Uint8Array) {
    const { answer, cancel } = http(url, { method, headers: Object.fromEntries(headers), body });
    // Set before the wait, so that a request can be cancelled while its answer is still on the
    // way.
    this.cancel = cancel;
    this.response.answer = await answer;
  }
}

/** Expo's native modules, as far as the walks reach them. */
const modules = {
  ExpoCamera: {
    ViewPrototypes: { ExpoCamera: { takePicture: async () => ({ uri: takePhoto('Camera'), width: 1, height: 1 }) } },
    getCameraPermissionsAsync: async () => ({ status: 'granted', granted: true }),
  },
  ExpoClipboard: {},
  ExpoDocumentPicker: {
    getDocumentAsync: () =>
      overApp(() => ({
        canceled: false,
        assets: [{ uri: copyDocument(), name: 'my bill.pdf', mimeType: 'application/pdf' }],
      })),
  },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoImageManipulator: {
    // The picture stays as it is.
    manipulate: (uri: string) => ({
      // Returns the same object, so that calls can be chained up to renderAsync, which leads to
      // the address that came in.
      resize() {
        return this;
      },
      renderAsync: async () => ({ saveAsync: async () => ({ uri }) }),
    }),
  },
  ExpoLightSensor: {},
  ExpoLocation: {
    getForegroundPermissionsAsync: async () => ({ status: 'granted', granted: true }),
    requestForegroundPermissionsAsync: async () => ({ status: 'granted', granted: true }),
    hasServicesEnabledAsync: async () => true,
    getLastKnownPositionAsync: async () => null,
    getCurrentPositionAsync: async () => ({ coords: { latitude: 24.82, longitude: 67.03 }, timestamp: Date.now() }),
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => device.secrets.get(key) ?? null,
    // The value comes first and the key second; swapped, a later read by key would give null.
    setValueWithKeyAsync: async (value: string, key: string) => void device.secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void device.secrets.delete(key),
  },
  ExpoSpeechRecognition: { isRecognitionAvailable: () => false },
  FileSystem: fileSystem,
};
for (const [name, module] of Object.entries(modules)) installed[name] = Object.assign(new NativeModule(), module);

// Jest's preset replaces these modules by stand-ins for small tests. Here their own code runs.
jest.unmock('expo-modules-core');
jest.unmock('expo/src/winter/FormData');
