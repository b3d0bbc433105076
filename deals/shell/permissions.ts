import { getLocationAccess, type LocationAccess } from '../../platform/device/geolocation';
import { openAppSettings } from '../../platform/links';
import { Warn } from './log';

export const PermissionStatus = {
  prompt: 'PROMPT',
  granted: 'AUTHORIZED',
  denied: 'DENIED',
  blocked: 'RESTRICTED',
  unavailable: 'ERROR',
} as const satisfies Record<LocationAccess, string>;

export type PermissionStatus = (typeof PermissionStatus)[LocationAccess];

/** Whether the SDK may know the device's position; `ask` lets the system ask the customer for it. */
export const getLocationPermission = async (ask = true): Promise<PermissionStatus> =>
  PermissionStatus[await getLocationAccess(ask)];

/** The app's page in the system settings, where the customer can change what was refused. */
export function openSettings(): void {
  openAppSettings().catch(() => Warn('cannot open settings'));
}
