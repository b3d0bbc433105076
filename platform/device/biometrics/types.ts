export type BiometricPrompt = {
  title: string;
  /** What the customer signs in or agrees to; iOS shows this line alone. */
  reason?: string;
  description?: string;
  cancelLabel?: string;
  fallbackLabel?: string;
};

export type BiometricFailure = 'cancelled' | 'not-recognised' | 'unavailable';

export class BiometricError extends Error {
  constructor(readonly code: BiometricFailure) {
    super(`Biometric prompt: ${code}`);
    this.name = 'BiometricError';
  }
}
