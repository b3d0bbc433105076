import { deleteSecret, getSecret, setSecret } from '../../../platform/secureStore';
import { LocalStorage } from '../../shell/localStorage';
import { type ApiEnvelope, removeAuthenticationHeader, request, setAuthenticationHeader } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';
import type { CurrentUser, SignInCredentials, SignOutPayload } from './types';

export const AUTH_TOKEN = 'auth-token';
export const KEEP_LOGGED_IN = 'remember-user';
export const CURRENT_USER = 'current-user';

const fieldNames = {
  sub_user_id: 'userId',
  sub_id: 'subscriberId',
  sub_username: 'name',
  sub_email: 'email',
  sub_phone: 'phone',
  cnic: 'cnic',
  sub_dob: 'dob',
  sub_gender: 'gender',
  sub_location: 'city',
  nph_code: 'nphCode',
  sub_login_type: 'loginType',
  membership_type: 'memberShipType',
  sub_type: 'isProtected',
  sub_is_thumb_impr: 'isThumbImpr',
  sub_is_verified: 'isVerified',
  sub_profile_pic_url: 'profileUrl',
  noti_unread_count: 'notificationsCount',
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

type Detail = Record<string, string | number | undefined>;

function toCurrentUser(detail: Detail): CurrentUser {
  const count = (field: string) => Number.parseInt(String(detail[field]), 10);
  const says = (field: string) => detail[field] === 'Yes';
  const islamicCount = count('tkf_policy');
  const conventionalCount = count('conv_policy');
  return {
    ...(transformResponse(detail, fieldNames, true) as Omit<CurrentUser, 'status'>),
    status: {
      conventionalCount,
      islamicCount,
      conventionalProposalCount: count('cnv_proposals'),
      islamicProposalCount: count('tkf_proposals'),
      vantor: {
        active: { islamic: says('tkf_activevantor'), conventional: says('conv_activevantor') },
        islamic: islamicCount > 0 && says('tkf_vantor'),
        conventional: conventionalCount > 0 && says('conv_vantor'),
        islamicTier: detail.sub_tier_tkf || 0,
        conventionalTier: detail.sub_tier_conv || 0,
      },
    },
  };
}

export async function getUser() {
  const { status, response } = await request<ApiEnvelope<Detail>>({ url: '/public/qv2/detail' });
  return { status, response: toCurrentUser(response ?? {}) };
}

export const signOut = ({ id, ...provider }: SignOutPayload) =>
  request({
    url: '/public/qv2/logout',
    method: 'POST',
    body: { subscriberUserId: id, subscriberLoginType: providerLetter(provider) },
  });

const quietly = (work: Promise<unknown>) => void work.catch(() => {});

/** Uses the token from now on; only a kept sign-in leaves it on the device. */
export function localSignIn(token: string, keep: boolean) {
  setAuthenticationHeader(token);
  if (keep) quietly(setSecret(AUTH_TOKEN, token));
  else forgetSession();
}

function forgetSession() {
  LocalStorage.removeItem(CURRENT_USER);
  LocalStorage.removeItem(AUTH_TOKEN);
  quietly(deleteSecret(AUTH_TOKEN));
}

export function localSignOut() {
  forgetSession();
  removeAuthenticationHeader();
}

/** The kept token. Older versions left it in the clear among the ordinary values: it is moved once. */
export async function getStoredToken(): Promise<string | null> {
  const old = await LocalStorage.getItem<string>(AUTH_TOKEN);
  if (!old) return getSecret(AUTH_TOKEN);
  await setSecret(AUTH_TOKEN, String(old));
  LocalStorage.removeItem(AUTH_TOKEN);
  return String(old);
}

export const keepLoggedIn = (choice = false) => quietly(LocalStorage.setItem(KEEP_LOGGED_IN, choice));
export const isKeptLoggedIn = () => LocalStorage.getItem<boolean>(KEEP_LOGGED_IN);
export const getUserLocal = () => LocalStorage.getItem<CurrentUser>(CURRENT_USER);
export const setUserLocal = (user: CurrentUser) => quietly(LocalStorage.setItem(CURRENT_USER, user));
