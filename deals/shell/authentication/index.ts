import { createAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { call, put } from 'redux-saga/effects';
import { RequestFailure } from '../../../platform/faults';
import { createDomain, latest } from '../../../platform/store';
import { getDefaultParams } from '../defaultParams';
import { getUserId } from '../initialProps';
import { Warn } from '../log';
import { request, setAuthenticationHeader, setTokenRenewal } from '../request';
import { createTokenStore, type TokenRecord } from '../tokenStore';

/** The signed-in customer as the service knows them. `associations` is the card list it was told last. */
export type LocalUser = TokenRecord & { associations?: string; overwrite?: true };

/** Ids of the customer's card programmes. */
export type SignIn = { associations?: number[] };

type AuthenticationState = {
  /** The sign-in has ended, well or badly. */
  checked: boolean;
  fetching: boolean;
  currentUser: LocalUser;
  error: unknown;
};

const authenticate = createAction<SignIn>('app/Authentication/AUTHENTICATE');
const authenticateSuccess = createAction<LocalUser>('app/Authentication/AUTHENTICATE_SUCCESS');
const authenticateFailure = createAction<unknown>('app/Authentication/AUTHENTICATE_FAILURE');

export const LOCAL_USER_KEY = 'brkc_user';
const localUser = createTokenStore(LOCAL_USER_KEY);

export const api = {
  /** `associations` are joined by commas; none at all still make one membership, without a card. */
  remoteAuthenticate: ({ userId, overwrite, associations = '' }: LocalUser) =>
    request<{ data?: LocalUser | null }>({
      url: 'auth-api/v1/connect/signin',
      method: 'POST',
      noAuth: true, // an expired token would be turned away here as everywhere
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

/** Every later request is made in the customer's name. */
function* enter(user: LocalUser): Generator {
  if (!user.token) return;
  setAuthenticationHeader(user.token);
  yield put(authenticateSuccess(user));
}

setTokenRenewal(async () => {
  const user = (await localUser.read()) as LocalUser;
  if (!user.userId || user.userId !== getUserId()) throw new Error('The customer is not known');
  const { data } = await api.remoteAuthenticate(user);
  if (!data?.token) throw new RequestFailure('unreadable');
  if (user.userId !== getUserId()) return; // the next customer's record stands there by now
  setAuthenticationHeader(data.token);
  await localUser.write({ ...user, token: data.token });
});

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
    // The customer needn't wait for the service, which is asked all the same.
    if (!hasNewCards) yield call(enter, known);

    const input: LocalUser = { ...known, userId, associations: cards, ...(hasNewCards && { overwrite: true }) };
    const answer = (yield call(api.remoteAuthenticate, input)) as { data?: LocalUser | null };
    // What it was told stays as it was told, however the service writes it.
    const user: LocalUser = { ...input, ...answer.data, userId, associations: cards };
    yield call(enter, user);
    if (!user.token) yield put(authenticateFailure(answer));
    yield call(localUser.write, user);
  } catch (error) {
    Warn(error);
    yield put(authenticateFailure(error));
  }
}

const domain = createDomain<AuthenticationState>({
  key: 'authentication',
  initialState: { checked: false, fetching: false, currentUser: {}, error: undefined },
  effects: [latest(authenticate, authenticateSaga)],
  reducer: (builder) =>
    builder
      .addCase(authenticate, (state) => ({ ...state, fetching: true }))
      .addCase(authenticateSuccess, (state, { payload }) => ({
        ...state,
        checked: true,
        fetching: false,
        currentUser: { ...state.currentUser, ...payload },
      }))
      .addCase(authenticateFailure, (state, { payload }) => ({
        ...state,
        checked: true,
        fetching: false,
        error: payload,
      })),
});
export const selectAuthenticationDomain = domain.select;

type Options = SignIn & {
  isNetworkConnected: boolean | null;
  hasOwnerKey: boolean;
  /** Whether this start signs its customer in. */
  enabled: boolean;
  /** Whether the screens wait for it. */
  forced: boolean;
};

/** Signs the customer in, once a start: as soon as the services know the client and there is a network. */
export function useAuthentication({ isNetworkConnected, hasOwnerKey, enabled, forced, associations }: Options) {
  const state = domain.useSlice();
  const dispatch = useDispatch();
  const isReady = Boolean(hasOwnerKey && isNetworkConnected && enabled);
  domain.useRequest(
    ({ fetching, checked }) => {
      if (isReady && !fetching && !checked) dispatch(authenticate({ associations }));
    },
    [isReady],
  );
  return { ...state, checked: !(enabled && forced) || state.checked };
}

/** The customer once they are signed in. */
export function useAuthenticationData(): LocalUser | undefined {
  const { currentUser } = domain.useSlice();
  return currentUser.token ? currentUser : undefined;
}
