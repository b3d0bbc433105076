import {
  isAppleAvailable,
  type SocialAccount,
  signInWithApple,
  signInWithFacebook,
  signInWithGoogle,
  signOutOfFacebook,
  signOutOfGoogle,
} from '../../../platform/socialSignIn';
import { config } from '../../shell/config';

export type SocialId = 'facebook' | 'google' | 'apple';
export type SocialProfile = {
  provider: SocialId;
  userId: string;
  name?: string;
  email?: string;
  profilePicture?: string;
  emailVerified?: boolean;
};

export const APPLE_LOGIN_ALLOWED = isAppleAvailable();

const profileOf = (provider: SocialId, { id, name, email, picture }: SocialAccount): SocialProfile => ({
  provider,
  userId: id,
  name,
  email,
  profilePicture: picture,
});

// The app needs to know who somebody is, no more: it signs out of the provider as soon as it does.

async function loginWithFacebook(): Promise<SocialProfile | null> {
  const account = await signInWithFacebook([...config.FACEBOOK_PERMISSIONS]);
  if (!account) return null;
  signOutOfFacebook().catch(() => {});
  const picture = `https://graph.facebook.com/${account.id}/picture?type=large`;
  return profileOf('facebook', { ...account, picture });
}

async function loginWithGoogle(): Promise<SocialProfile | null> {
  const account = await signInWithGoogle();
  if (!account) return null;
  signOutOfGoogle().catch(() => {});
  return profileOf('google', account);
}

async function appleAuthentication(): Promise<SocialProfile | null> {
  const account = await signInWithApple();
  if (!account) return null;
  const { id, givenName, familyName, email } = account;
  return {
    ...profileOf('apple', account),
    // Apple tells both at the first sign-in only, and the server wants both.
    name: givenName ? `${givenName} ${familyName ?? ''}`.trim() : 'Name',
    email: email || `${id}@${config.APPLE_EMAIL_DOMAIN}`,
    emailVerified: true,
  };
}

const providers = { facebook: loginWithFacebook, google: loginWithGoogle, apple: appleAuthentication };

/** Asks a provider who the customer is: nobody when they cancel it. */
export const askProvider = (id: SocialId): Promise<SocialProfile | null> => providers[id]();
