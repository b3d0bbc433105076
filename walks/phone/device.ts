export const isIos = process.env.WALKS_SYSTEM === 'ios';

const factoryNew = () => ({
  /** What the app keeps while it is closed. */
  storage: new Map<string, string>(),
  secrets: new Map<string, string>(),
  /** What starts the app, if not its icon. */
  startedBy: {} as { link?: string; message?: Record<string, string> },
  /** The app's last answer to a web view that asked whether it may open an address. */
  mayOpenPage: true,
  /** Whether the customer leaves a date picker of Android's open, and what closes it then. */
  isUndecided: false,
  closePicker: undefined as (() => void) | undefined,
  /** How often the device has given up its address for push messages. */
  deletedTokens: 0,
  /** How often the Back key has led out of the app. */
  exits: 0,
});

export const device = factoryNew();

export const resetDevice = (): void => void Object.assign(device, factoryNew());

/** What the system tells the running app. */
export function tellApp(event: string, content: object): void {
  const { DeviceEventEmitter } = require('react-native') as typeof import('react-native');
  DeviceEventEmitter.emit(event, content);
}

/** A window of the system, such as the camera's, takes the app from the front until its work is done. */
export async function overApp<T>(work: () => T): Promise<T> {
  tellApp('appStateDidChange', { app_state: isIos ? 'inactive' : 'background' });
  await new Promise((resolve) => setTimeout(resolve, 50));
  tellApp('appStateDidChange', { app_state: 'active' });
  return work();
}
