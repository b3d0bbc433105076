import { number, record, texts } from '../../../platform/read';
import { deleteSecret, forgetEarlierInstallation, getSecret, setSecret } from '../../../platform/storage/secureStore';
import { expectYes } from '../../shell/domain';
import { LocalStorage } from '../../shell/localStorage';
import {
  getAuthenticationHeader,
  isRefusedToken,
  removeAuthenticationHeader,
  request,
  setAuthenticationHeader,
} from '../../shell/request';
import { CREDENTIALS } from './credentials';
import type { CurrentUser, SignInCredentials, SignOutPayload } from './types';

export const AUTH_TOKEN = 'auth-token';
const KEEP_LOGGED_IN = 'remember-user';
export const CURRENT_USER = 'current-user';

forgetEarlierInstallation([AUTH_TOKEN, CREDENTIALS]);

const fields = {
  userId: 'sub_user_id',
  subscriberId: 'sub_id',
  name: 'sub_username',
  email: 'sub_email',
  phone: 'sub_phone',
  cnic: 'cnic',
  dob: 'sub_dob',
  gender: 'sub_gender',
  city: 'sub_location',
  nphCode: 'nph_code',
  loginType: 'sub_login_type',
  memberShipType: 'membership_type',
  isProtected: 'sub_type',
  isThumbImpr: 'sub_is_thumb_impr',
  isVerified: 'sub_is_verified',
  profileUrl: 'sub_profile_pic_url',
};

/** Facebook is "F", Google "G"; e-mail, mobile and Apple accounts are all "D". */
export function loginTypeOf(provider?: string): 'F' | 'G' | 'D' {
  const name = provider?.trim();
  if (name === 'facebook' || name === 'F') return 'F';
  if (name === 'google' || name === 'G') return 'G';
  return 'D';
}

/** The same for an account whose provider is told by flags. */
export const providerLetter = ({ facebook, google }: { facebook?: boolean; google?: boolean }) =>
  facebook ? 'F' : google ? 'G' : 'D';

export type SignInAnswer = { token?: string; message?: string; response?: string };

export const signIn = ({ id, userId, password, provider }: SignInCredentials) =>
  request<SignInAnswer>({
    url: '/public/qv2/login',
    method: 'POST',
    body: {
      subscriberUserId: (id ?? userId ?? '').trim(),
      subscriberLoginType: loginTypeOf(provider),
      subscriberPassword: password ?? '',
    },
  });

function readCurrentUser(answer: unknown): CurrentUser {
  const detail = record(answer);
  const count = (field: string) => number(detail[field]) ?? Number.NaN;
  const says = (field: string) => detail[field] === 'Yes';
  const islamicCount = count('tkf_policy');
  const conventionalCount = count('conv_policy');
  return {
    ...(texts(detail, fields) as Omit<CurrentUser, 'status' | 'notificationsCount'>),
    notificationsCount: number(detail.noti_unread_count) ?? 0,
    status: {
      conventionalCount,
      islamicCount,
      conventionalProposalCount: count('cnv_proposals'),
      islamicProposalCount: count('tkf_proposals'),
      vantor: {
        active: { islamic: says('tkf_activevantor'), conventional: says('conv_activevantor') },
        islamic: islamicCount > 0 && says('tkf_vantor'),
        conventional: conventionalCount > 0 && says('conv_vantor'),
        islamicTier: number(detail.sub_tier_tkf) ?? 0,
        conventionalTier: number(detail.sub_tier_conv) ?? 0,
      },
    },
  };
}

export async function getUser() {
  const { status, response } = record(await request({ url: '/public/qv2/detail' }));
  return { status, response: readCurrentUser(response) };
}

/**
 * Fails unless the server has ended the session. A Token that it no longer knows is as good as signed out. Whatever comes
 * of it, the sign-in is no longer kept: who closes the app meanwhile has signed out all the same.
 */
export async function signOut({ id, ...provider }: SignOutPayload): Promise<void> {
  const body = { subscriberUserId: id, subscriberLoginType: providerLetter(provider) };
  keepLoggedIn(false);
  try {
    expectYes(await request({ url: '/public/qv2/logout', method: 'POST', body }));
  } catch (error) {
    if (!isRefusedToken(error)) throw error;
  }
}

let changed: Promise<unknown> = Promise.resolve();
/** Changes the kept token, one change after the other: a removal that overtook a slow writing would leave the token. */
function changeToken(change: () => Promise<void>) {
  changed = changed.then(change).catch(() => {});
}

/** Uses a new token from now on; only a kept sign-in leaves it on the device. */
export function localSignIn(token: string, keep: boolean) {
  setAuthenticationHeader(token);
  if (!keep) return forgetSession();
  LocalStorage.removeItem(CURRENT_USER); // perhaps another customer's, whose session the server ended
  // A full device refuses the new token. The one before may be another customer's.
  changeToken(() => setSecret(AUTH_TOKEN, token).catch(() => deleteSecret(AUTH_TOKEN)));
}

export function forgetSession() {
  LocalStorage.removeItem(CURRENT_USER);
  LocalStorage.removeItem(AUTH_TOKEN);
  changeToken(() => deleteSecret(AUTH_TOKEN));
}

export function localSignOut() {
  forgetSession();
  forgetToken();
}

export const restoreToken = setAuthenticationHeader;
export const currentToken = getAuthenticationHeader;
export const forgetToken = removeAuthenticationHeader;

/** The kept token. Older versions left it in the clear among the ordinary values: it is moved once. */
export async function getStoredToken(): Promise<string | null> {
  const old = await LocalStorage.getItem<string>(AUTH_TOKEN);
  if (!old) return getSecret(AUTH_TOKEN);
  await setSecret(AUTH_TOKEN, String(old));
  LocalStorage.removeItem(AUTH_TOKEN);
  return String(old);
}

export const keepLoggedIn = (choice = false) => void LocalStorage.setItem(KEEP_LOGGED_IN, choice);
export const isKeptLoggedIn = () => LocalStorage.getItem<boolean>(KEEP_LOGGED_IN);
/** The stored record, unless it is one that the app can't work with. */
export async function getUserLocal() {
  const stored = await LocalStorage.getItem<CurrentUser>(CURRENT_USER);
  return record(record(stored).status).vantor ? stored : null;
}
/**
 * Removes the stored record of a customer whose kept sign-in has expired. They may have signed in anew in another tab: then
 * another token is kept, and a start without a connection needs the record.
 */
export async function forgetExpiredUser(userId: string, token: string) {
  if ((await getStoredToken()) !== token) return;
  if ((await getUserLocal())?.userId === userId) forgetUserLocal();
}
const forgetUserLocal = () => void LocalStorage.removeItem(CURRENT_USER);
export const setUserLocal = (user: CurrentUser) => void LocalStorage.setItem(CURRENT_USER, user);
