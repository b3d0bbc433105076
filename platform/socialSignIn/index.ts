/*
 * Signs customers in through the native Facebook, Google and Apple modules and brings their
 * differing answers into one SocialAccount, where a null field becomes an absent one. Facebook
 * takes the most steps: login, then the access token, then the stored profile, then a Graph
 * request for what that profile lacks. The Facebook module may be absent, in which case signing in
 * throws while signing out does nothing.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import { Platform } from 'react-native';
import { facebook } from '../telemetry/facebook';
import type { SocialAccount } from './types';

export type { SocialAccount };

// Each sign-in gives nothing when the customer cancels it, and rejects when the provider fails.

const orAbsent = <T>(value: T | null | undefined): T | undefined => value ?? undefined;

/** Android's profile lacks the e-mail address and may come late, so the provider is asked itself. */
const readFacebookAccount = (
  { GraphRequest, GraphRequestManager }: NonNullable<typeof facebook>,
  accessToken: string,
): Promise<Partial<SocialAccount>> =>
  new Promise((resolve, reject) => {
    const parameters = { fields: { string: 'id,name,email' } };
    const request = new GraphRequest('/me', { accessToken, parameters }, (error, result) =>
      error ? reject(error) : resolve(result as Partial<SocialAccount>),
    );
    new GraphRequestManager().addRequest(request).start();
  });

export async function signInWithFacebook(permissions: string[]): Promise<SocialAccount | null> {
  if (!facebook) throw new Error('Built without a Facebook app id');
  const { AccessToken, LoginManager, Profile } = facebook;
  const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
  if (isCancelled) return null;
  const token = (await AccessToken.getCurrentAccessToken())?.accessToken;
  // On iOS whoever declines to be tracked gets a profile alone.
  if (!token && Platform.OS !== 'ios') throw new Error('No access token');
  // A failed read counts as no profile, so the Graph request can still supply the account.
  const profile = await Profile.getCurrentProfile().catch(() => null);
  const isWhole = profile?.userID && profile.email;
  // A profile with id 7 but no e-mail isn't whole: with a token the provider is asked, and only
  // the gaps are filled from its answer. If that request fails, id 7 goes on without an address.
  const asked = token && !isWhole ? await readFacebookAccount(facebook, token).catch(() => null) : null;
  const id = profile?.userID ?? asked?.id;
  // Reached without an id when both sources came back empty; name and e-mail alone can't identify
  // an account.
  if (!id) throw new Error('No profile');
  return {
    id,
    name: orAbsent(profile?.name ?? asked?.name),
    email: orAbsent(profile?.email ?? asked?.email),
    picture: orAbsent(profile?.imageURL),
  };
}

export const signOutOfFacebook = async (): Promise<void> => facebook?.LoginManager.logOut();

export async function signInWithGoogle(): Promise<SocialAccount | null> {
  // Comes before signIn because Android needs Play Services for it; where they are missing this
  // rejects and the sign-in ends here.
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  GoogleSignin.configure({
    webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID,
    iosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
  });
  const { data } = await GoogleSignin.signIn();
  if (!data) return null;
  const { id, name, givenName, familyName, email, photo } = data.user;
  return {
    id,
    email,
    name: orAbsent(name),
    givenName: orAbsent(givenName),
    familyName: orAbsent(familyName),
    picture: orAbsent(photo),
  };
}

export async function signOutOfGoogle(): Promise<void> {
  await GoogleSignin.signOut();
}

export const isAppleAvailable = (): boolean => Platform.OS === 'ios';

/** Rejects with "Revoked" when the credential isn't authorised. Apple knows no signing out. */
export async function signInWithApple(): Promise<SocialAccount | null> {
  const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
  const credential = await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] }).catch((error) => {
    // Only cancelling turns into null; any other error goes on to the caller.
    if (error.code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  });
  if (!credential) return null;
  const { user, email, fullName } = credential;
  const state = await Apple.getCredentialStateAsync(user);
  if (state !== Apple.AppleAuthenticationCredentialState.AUTHORIZED) throw new Error('Revoked');
  // Either name may be missing: "Ayesha" alone gives "Ayesha" without a stray space, and no names
  // at all give an empty text, which becomes undefined below.
  const names = [fullName?.givenName, fullName?.familyName].filter(Boolean);
  return {
    id: user,
    email: orAbsent(email),
    name: names.join(' ') || undefined,
    givenName: orAbsent(fullName?.givenName),
    familyName: orAbsent(fullName?.familyName),
  };
}
