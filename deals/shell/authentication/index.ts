import { createAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { call, put } from 'redux-saga/effects';
import { RequestFailure, reportFault } from '../../../platform/faults';
import { createDomain, latest } from '../../../platform/store';
import { dealsOutdated } from '../dealRedemptionActions';
import { getDefaultParams } from '../defaultParams';
import { enableAuthentication, getUserId } from '../initialProps';
import { request, setAuthenticationHeader, setTokenRenewal } from '../request';
import { createTokenStore, type TokenRecord } from '../tokenStore';

/**
 * The signed-in customer as the service knows them. `associations` are their card ids, as the service was last told
 * them.
 */
export type LocalUser = TokenRecord & { associations?: string; overwrite?: true };

/** Ids of the customer's card programmes. */
export type SignIn = { associations?: number[] };

type AuthenticationState = {
  /** The sign-in has ended, well or badly. */
  checked: boolean;
  fetching: boolean;
  currentUser: LocalUser;
  error: unknown;
  /** The cards that the last sign-in was sent with. Another try sends them again. */
  input: SignIn;
  /**
   * The sign-in succeeded only after a failure: the deals loaded in between are those of a guest, and are loaded anew.
   */
  isLate?: boolean;
};

const authenticate = createAction<SignIn>('app/Authentication/AUTHENTICATE');
const authenticateSuccess = createAction<LocalUser>('app/Authentication/AUTHENTICATE_SUCCESS');
const authenticateFailure = createAction<unknown>('app/Authentication/AUTHENTICATE_FAILURE');

export const LOCAL_USER_KEY = 'brkc_user';
const localUser = createTokenStore(LOCAL_USER_KEY);

export const api = {
  /**
   * `associations` holds card ids, joined by commas. Without any, the service still gets one membership with an empty
   * id.
   */
  remoteAuthenticate: ({ userId, overwrite, associations = '' }: LocalUser) =>
    request<{ data?: LocalUser | null }>({
      url: 'auth-api/v1/connect/signin',
      method: 'POST',
      noAuth: true, // with an expired token the service would refuse even the sign-in
      shouldTransformBody: false,
      body: {
        ...getDefaultParams(),
        userId,
        ...(overwrite && { overwrite, associations }),
        userIdentifier: userId,
        memberships: associations.split(',').map((cardId) => ({ cardId })),
      },
    }),
};

/** Signs the customer in: every later request carries their token. */
function* enter(user: LocalUser): Generator {
  if (!user.token) return;
  setAuthenticationHeader(user.token);
  yield put(authenticateSuccess(user));
}

/** The customer and the cards of the last sign-in, which a renewal of the token repeats. */
let asked: LocalUser = {};

/** Gets a new token when the old one has expired, or when the sign-in at the start has failed. */
async function renew(): Promise<LocalUser> {
  const user = asked;
  if (!user.userId || user.userId !== getUserId()) throw new Error('The customer is not known');
  const { data } = await api.remoteAuthenticate(user);
  if (!data?.token) throw new RequestFailure('unreadable');
  // Another customer may have started the SDK meanwhile: their stored record must not be overwritten.
  if (user.userId !== getUserId()) throw new Error('The customer has gone');
  setAuthenticationHeader(data.token);
  const renewed = { ...user, token: data.token };
  await localUser.write(renewed);
  return renewed;
}

function* authenticateSaga({ associations }: SignIn): Generator {
  try {
    const userId = getUserId();
    if (!userId) {
      yield put(authenticateFailure('NO_USER'));
      return;
    }
    const stored = (yield call(localUser.read)) as LocalUser;
    const known: LocalUser = stored.userId === userId ? stored : {};
    const cards = String(associations ?? '');
    const hasNewCards = cards !== (known.associations ?? '');
    // With unchanged cards the stored token signs the customer in at once. The service is still asked for a new one.
    if (!hasNewCards) yield call(enter, known);

    const input: LocalUser = { ...known, userId, associations: cards, ...(hasNewCards && { overwrite: true }) };
    asked = input;
    const answer = (yield call(api.remoteAuthenticate, input)) as { data?: LocalUser | null };
    // The cards are kept as they were sent. If the service wrote them differently, the next start would take them for
    // new.
    const user: LocalUser = { ...input, ...answer.data, userId, associations: cards };
    yield call(enter, user);
    if (!user.token) yield put(authenticateFailure(answer));
    yield call(localUser.write, user);
  } catch (error) {
    reportFault(error);
    yield put(authenticateFailure(error));
  }
}

const domain = createDomain<AuthenticationState>({
  key: 'authentication',
  initialState: { checked: false, fetching: false, currentUser: {}, error: undefined, input: {} },
  effects: [latest(authenticate, authenticateSaga)],
  reducer: (builder) =>
    builder
      .addCase(authenticate, (state, { payload }) => ({ ...state, fetching: true, input: payload }))
      .addCase(authenticateSuccess, (state, { payload }) => ({
        ...state,
        checked: true,
        fetching: false,
        currentUser: { ...state.currentUser, ...payload },
        error: undefined,
        isLate: Boolean(state.error),
      }))
      .addCase(authenticateFailure, (state, { payload }) => ({
        ...state,
        checked: true,
        fetching: false,
        error: payload,
      })),
});
/** @public */
export const selectAuthenticationDomain = domain.select;

type Options = SignIn & {
  isNetworkConnected: boolean | null;
  hasOwnerKey: boolean;
  /** Whether this start signs its customer in. */
  enabled: boolean;
  /** Whether the screens wait for the sign-in. */
  forced: boolean;
};

/** Signs the customer in: as soon as the services know the client and there is a network, and after a failure again. */
export function useAuthentication({ isNetworkConnected, hasOwnerKey, enabled, forced, associations }: Options) {
  const state = domain.useSlice();
  const dispatch = useDispatch();
  const isReady = Boolean(hasOwnerKey && isNetworkConnected && enabled);
  domain.useRequest(
    ({ fetching, currentUser }) => {
      if (isReady && !fetching && !currentUser.token) dispatch(authenticate({ associations }));
    },
    [isReady],
  );
  useEffect(() => setTokenRenewal(async () => void dispatch(authenticateSuccess(await renew()))), [dispatch]);
  const { isLate } = state;
  useEffect(() => {
    if (isLate) dispatch(dealsOutdated());
  }, [isLate, dispatch]);
  return { ...state, checked: !(enabled && forced) || state.checked };
}

/** Whether a sign-in that the customer needs has failed, and a function to try it again. */
export function useFailedSignIn() {
  const { currentUser, checked, fetching, input } = domain.useSlice();
  const dispatch = useDispatch();
  const hasFailed = enableAuthentication() && checked && !currentUser.token;
  return { hasFailed, fetching, retry: () => void dispatch(authenticate(input)) };
}

/** The customer once they are signed in. @public */
export function useAuthenticationData(): LocalUser | undefined {
  const { currentUser } = domain.useSlice();
  return currentUser.token ? currentUser : undefined;
}
