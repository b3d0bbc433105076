/*
 * Puts a dialog in the place of the providers' own sign-in. All three sign-ins pass through
 * choose, which offers that provider's sample accounts in a trial and otherwise only tells the
 * customer to use another way. Nothing is remembered between calls, so signing out has nothing to
 * undo.
 */
import { showDialog } from '../dialog/showDialog.web';
import { sampleAccounts } from './socialSignIn.samples';
import type { SocialAccount } from './types';

export type { SocialAccount };

// Where the app is tried, a few invented people stand in for the providers.

async function choose(provider: string, accounts: SocialAccount[]): Promise<SocialAccount | null> {
  // Any text that isn't empty switches the trial on, even "false".
  if (!process.env.EXPO_PUBLIC_TRIAL) {
    await showDialog({
      title: 'Only on phones',
      message: `In a browser you can't sign in with ${provider}. Please use your email address or mobile number.`,
      cancelable: true,
      actions: [{ text: 'Ok', value: undefined }],
    });
    // The caller sees the same null as after a cancelled sign-in.
    return null;
  }
  const account = await showDialog<SocialAccount | undefined>({
    title: 'Choose a sample profile',
    message: `Stands in for signing in with ${provider}.`,
    stacked: true,
    cancelable: true,
    actions: [
      ...accounts.map((value) => ({ text: value.name ?? `No name given (${value.id})`, value })),
      { text: 'Cancel', value: undefined, style: 'cancel' },
    ],
  });
  // Cancel carries undefined, which becomes the null that callers expect.
  return account ?? null;
}

export const signInWithFacebook = (_permissions: string[]): Promise<SocialAccount | null> =>
  choose('Facebook', sampleAccounts.facebook);
export const signInWithGoogle = (): Promise<SocialAccount | null> => choose('Google', sampleAccounts.google);
export const signInWithApple = (): Promise<SocialAccount | null> => choose('Apple', sampleAccounts.apple);
export const isAppleAvailable = (): boolean => true;
export const signOutOfFacebook = async (): Promise<void> => {};
export const signOutOfGoogle = async (): Promise<void> => {};
