import { showDialog } from '../../dialog/showDialog.web';
import { BiometricError, type BiometricFailure, type BiometricPrompt } from './types';

export { BiometricError, type BiometricPrompt };

// A browser has no sensor the app could ask: whoever tries the app answers for it.

export const isSensorAvailable = async (): Promise<boolean> => true;

export async function authenticate({ title, reason, description, cancelLabel }: BiometricPrompt): Promise<true> {
  const answer = await showDialog<'recognised' | BiometricFailure>({
    title,
    message: [reason, description, 'Touch the sensor:'].filter(Boolean).join('\n'),
    stacked: true,
    cancelable: true,
    actions: [
      { text: 'Finger recognised', value: 'recognised' },
      { text: 'Finger not recognised', value: 'not-recognised' },
      { text: cancelLabel ?? 'Cancel', value: 'cancelled', style: 'cancel' },
    ],
  });
  if (answer !== 'recognised') throw new BiometricError(answer ?? 'cancelled');
  return true;
}
