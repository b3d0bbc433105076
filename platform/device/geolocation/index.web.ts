import { inTime } from './inTime';
import type { LocationAccess, Position, PositionOptions } from './types';

export type * from './types';

/** Null where the browser doesn't tell. */
const queryAccess = (): Promise<PermissionStatus | null> =>
  Promise.resolve(navigator.permissions?.query({ name: 'geolocation' })).then(
    (permission) => permission ?? null,
    () => null,
  );

/** A browser asks nobody again who has said no. */
const accessOf = (state: PermissionState): LocationAccess => (state === 'denied' ? 'blocked' : state);

/** A browser asks only when a position is wanted, and the answer may come long before the position. */
const askForAccess = (permission: PermissionStatus | null): Promise<LocationAccess> =>
  new Promise((resolve) => {
    permission?.addEventListener('change', () => resolve(accessOf(permission.state)), { once: true });
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      // A question closed without an answer may be asked again.
      ({ code, PERMISSION_DENIED }) =>
        resolve(code === PERMISSION_DENIED ? (permission ? accessOf(permission.state) : 'denied') : 'granted'),
      { maximumAge: Number.POSITIVE_INFINITY },
    );
  });

export async function getLocationAccess(ask: boolean): Promise<LocationAccess> {
  if (!navigator.geolocation) return 'unavailable';
  const permission = await queryAccess();
  const access = accessOf(permission?.state ?? 'prompt');
  return ask && access === 'prompt' ? askForAccess(permission) : access;
}

/** Some browsers forget their own limit while the device looks for itself. */
export const getCurrentPosition = ({ timeout, maximumAge, enableHighAccuracy }: PositionOptions = {}) =>
  inTime(
    new Promise<Position>((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(resolve, reject, { timeout, maximumAge, enableHighAccuracy });
    }),
    timeout,
  );

/** A browser doesn't tell whether the device's service is off; its positions then fail. */
export const isLocationEnabled = async (): Promise<boolean> => Boolean(navigator.geolocation);

export function watchPosition(onPosition: (position: Position) => void, options: PositionOptions = {}): () => void {
  const id = navigator.geolocation.watchPosition(onPosition, () => {}, options);
  return () => navigator.geolocation.clearWatch(id);
}
