import { Platform } from 'react-native';
import { authenticate, isSensorAvailable } from '../../../platform/device/biometrics';

/** True when the device has a usable sensor other than face recognition. */
export const checkBiometricSupportednEnrolled = (): Promise<boolean> => isSensorAvailable().catch(() => false);

/** Shows the device's prompt; rejects when it is cancelled, not recognised or can't be shown. */
export const authenticateFingerPrint = () =>
  authenticate({
    title: 'Authentication Required',
    reason: `Sign In using ${Platform.OS === 'ios' ? 'Touch ID' : 'Fingerprint'}`,
    description: 'Place your finger on touch sensor',
    cancelLabel: 'Cancel',
    fallbackLabel: 'Show Passcode',
  });
