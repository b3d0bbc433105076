import * as Location from 'expo-location';
import { inTime } from './inTime';
import type { LocationAccess, Position, PositionOptions } from './types';

export type * from './types';

/** The permission to know the position while the app is in use; `ask` lets the system ask the customer for it. */
export async function getLocationAccess(ask: boolean): Promise<LocationAccess> {
  const { status, granted, canAskAgain } = ask
    ? await Location.requestForegroundPermissionsAsync()
    : await Location.getForegroundPermissionsAsync();
  if (granted) return 'granted';
  if (status === 'undetermined') return 'prompt';
  return canAskAgain ? 'denied' : 'blocked';
}

async function findPosition({ maximumAge, showLocationDialog = true, ...options }: PositionOptions): Promise<Position> {
  const known = maximumAge ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
  return (
    known ??
    Location.getCurrentPositionAsync({ accuracy: accuracyOf(options), mayShowUserSettingsDialog: showLocationDialog })
  );
}

const accuracyOf = ({ enableHighAccuracy }: PositionOptions) =>
  enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;

/** The system sets no limit of its own: without a fix it would wait for ever. */
export const getCurrentPosition = ({ timeout, ...options }: PositionOptions = {}): Promise<Position> =>
  inTime(findPosition(options), timeout);

/** Whether the device's location service is on. */
export const isLocationEnabled = (): Promise<boolean> => Location.hasServicesEnabledAsync();

/** Reports each new position until the function given back is called. */
export function watchPosition(onPosition: (position: Position) => void, options: PositionOptions = {}): () => void {
  const watch = Location.watchPositionAsync({ accuracy: accuracyOf(options) }, onPosition, () => {});
  watch.catch(() => {});
  return () => {
    watch.then(
      (subscription) => subscription.remove(),
      () => {},
    );
  };
}
