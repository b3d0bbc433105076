import { showDialog } from '../dialog/showDialog.web';
import { sampleAccounts } from './socialSignIn.samples';
import type { SocialAccount } from './types';

export type { SocialAccount };

// The browser version is for trying the app: the providers are replaced by a few invented people.

async function choose(provider: string, accounts: SocialAccount[]): Promise<SocialAccount> {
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
  if (!account) throw new Error('Sign-in cancelled');
  return account;
}

export const signInWithFacebook = (_permissions: string[]): Promise<SocialAccount> =>
  choose('Facebook', sampleAccounts.facebook);
export const signInWithGoogle = (): Promise<SocialAccount> => choose('Google', sampleAccounts.google);
export const signInWithApple = (): Promise<SocialAccount> => choose('Apple', sampleAccounts.apple);
export const isAppleAvailable = (): boolean => true;
export const signOutOfFacebook = async (): Promise<void> => {};
export const signOutOfGoogle = async (): Promise<void> => {};
