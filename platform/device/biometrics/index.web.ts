import { showDialog } from '../../dialog/showDialog.web';
import { BiometricError, type BiometricFailure, type BiometricPrompt } from './types';

export { BiometricError, type BiometricPrompt };

// A browser has no sensor the app could ask. Whoever tries the app answers for it, in a build made for that alone.

export const isSensorAvailable = async (): Promise<boolean> => Boolean(process.env.EXPO_PUBLIC_TRIAL);

export async function authenticate({ title, reason, description, cancelLabel }: BiometricPrompt): Promise<true> {
  if (!(await isSensorAvailable())) throw new BiometricError('unavailable');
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
