import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import { BiometricError, type BiometricFailure, type BiometricPrompt } from './types';

export type { BiometricPrompt };

/** Whether a fingerprint can be asked for: a sensor other than for faces, with a finger enrolled. Never rejects. */
export async function isSensorAvailable(): Promise<boolean> {
  try {
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
    return (
      types.includes(LocalAuthentication.AuthenticationType.FINGERPRINT) &&
      (await LocalAuthentication.isEnrolledAsync())
    );
  } catch {
    return false;
  }
}

const failures: Partial<Record<LocalAuthentication.LocalAuthenticationError, BiometricFailure>> = {
  user_cancel: 'cancelled',
  app_cancel: 'cancelled',
  system_cancel: 'cancelled',
  user_fallback: 'cancelled',
  timeout: 'cancelled',
  authentication_failed: 'not-recognised',
  unable_to_process: 'not-recognised',
  lockout: 'not-recognised',
};

/** Completes once the finger is recognised; rejects with a `BiometricError` otherwise. */
export async function authenticate(prompt: BiometricPrompt): Promise<true> {
  const { title, reason, description, cancelLabel, fallbackLabel } = prompt;
  const result = await LocalAuthentication.authenticateAsync({
    promptMessage: Platform.OS === 'ios' ? (reason ?? title) : title,
    promptSubtitle: reason,
    promptDescription: description,
    cancelLabel,
    fallbackLabel,
    disableDeviceFallback: true,
    biometricsSecurityLevel: 'strong', // on Android a weak one could be a face
  });
  if (!result.success) throw new BiometricError(failures[result.error] ?? 'unavailable');
  return true;
}
