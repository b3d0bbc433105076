import { createAction } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'redux-saga/effects';
import { clearFiles } from '../../../platform/device/pickedFiles';
import { reportFault } from '../../../platform/faults';
import { endCustomer } from '../../../platform/roots';
import { tellOtherTabs } from '../../../platform/storage/otherTabs';
import { createDomain, latest, patch } from '../../../platform/store';
import { AUTH, HAND_OVER, SESSION_ENDED, SIGN_OUT, SIGN_OUT_SUCCESS, sessionEnds } from '../../shell/domain';
import { setUser, setUserProperties } from '../../shell/telemetry';
import { reset as resetFingerPrint } from '../fingerPrint/actions';
import * as api from './api';
import { askForUser } from './askForUser';
import { getCredentials } from './credentials';
import type { CurrentUser, SignInCredentials, SignOutPayload, StoredCredentials } from './types';

/** What the user fetch must know of the sign-in it follows. */
type SignInKind = { restored?: boolean; kept?: boolean };

export const auth = createAction<SignInCredentials>(AUTH);
export const authSuccess = createAction<SignInKind>('app/Authentication/AUTH_SUCCESS');
export const authFailure = createAction<{ error: unknown }>('app/Authentication/AUTH_FAILURE');
export const setCurrentUser = createAction<CurrentUser>('app/Authentication/SET_CURRENT_USER');
export const fetchLocal = createAction('app/Authentication/FETCH_LOCAL');
const fetchLocalSuccess = createAction('app/Authentication/FETCH_LOCAL_SUCCESS');
const fetchLocalFailure = createAction('app/Authentication/FETCH_LOCAL_FAILURE');
export const signOut = createAction<SignOutPayload>(SIGN_OUT);
const signOutSuccess = createAction(SIGN_OUT_SUCCESS);
const signOutFailure = createAction('app/Authentication/SIGN_OUT_FAILURE');
export const reset = createAction('app/Authentication/RESET');
/** The server refuses the Token in use. */
export const expire = createAction('app/Authentication/EXPIRE');
const sessionEnded = createAction(SESSION_ENDED);
const handOver = createAction(HAND_OVER);
/** While a session is held it doesn't end: a payment under way is brought to its end first. */
export const hold = createAction<boolean>('app/Authentication/HOLD');
/** The inbox marks a notification as read. */
export const UPDATE_STATUS = 'apps/UPDATE_STATUS';
/** The inbox has arrived, with so many unread ones. */
export const countUnread = createAction<number>('app/Authentication/COUNT_UNREAD');

export type AuthenticationState = {
  currentUser: CurrentUser | null;
  authenticated: boolean;
  /** A server code ("P", "U", "S"), "F" for a refused fingerprint sign-in, a text, or what a request failed with. */
  error: unknown;
  localChecked: boolean;
  localChecking: boolean;
  userChecked: boolean;
  submitting: boolean;
  signedOut: boolean;
  resetTheme: boolean;
  /** The last sign-out failed: the customer is still signed in. */
  signOutFailed: boolean;
  /** The server ended the last session, and nobody has signed in since. */
  expired: boolean;
  held: boolean;
  /** Who used the app, one after the other: a guest's visit becomes that of whoever signs in. */
  visits: (string | null)[];
  /** Whose session the server ended last. */
  expiredFor?: string;
};

const initialState: AuthenticationState = {
  currentUser: null,
  authenticated: false,
  error: false,
  localChecked: false,
  localChecking: false,
  userChecked: false,
  submitting: false,
  signedOut: false,
  resetTheme: false,
  signOutFailed: false,
  expired: false,
  held: false,
  visits: [null],
};

// --- The customer in analytics and crash reports: a number and programme flags, nothing that names a person ----------

function onSignIn(user: CurrentUser) {
  const { subscriberId, loginType, memberShipType, isProtected, isVerified, notificationsCount, status } = user;
  const { vantor, ...counts } = status;
  const record = {
    id: subscriberId,
    loginType,
    memberShipType,
    isProtected,
    isVerified,
    notificationsCount,
    ...counts,
    islamicTier: vantor.islamicTier,
    conventionalTier: vantor.conventionalTier,
    islamic: status.islamicCount > 0,
    conventional: status.conventionalCount > 0,
    islamicVantor: vantor.islamic,
    conventionalVantor: vantor.conventional,
  };
  setUser(record);
  setUserProperties({ id: subscriberId });
}

function onSignOut() {
  setUser({ id: '0' });
  setUserProperties({ id: '0' });
}

// --- Effect handlers -------------------------------------------------------------------------------------------------

/** A credential store that can't be read is no reason to refuse a password. */
const readCredentials = () => getCredentials().catch(() => null);

function* authenticateSaga(credentials: SignInCredentials): Generator {
  try {
    const entry = (yield call(readCredentials)) as StoredCredentials | null;
    const answer = (yield call(api.signIn, credentials)) as api.SignInAnswer;
    if (answer.token && answer.token !== '0') {
      const kept = Boolean(credentials.keepLoggedIn);
      yield call(api.localSignIn, answer.token, kept);
      yield call(api.keepLoggedIn, kept);
      const name = (credentials.id ?? credentials.userId)?.trim().toLowerCase(); // as the entry holds it
      if (entry && entry.username !== name) yield put(resetFingerPrint());
      yield put(authSuccess({ kept }));
    } else if (credentials.isFingerPrintLogin) {
      yield put(resetFingerPrint());
      yield put(authFailure({ error: 'F' }));
    } else yield put(authFailure({ error: answer.message || answer.response }));
  } catch (error) {
    reportFault(error);
    yield put(authFailure({ error }));
  }
}

/** The customer won't find their pages again, as they would after signing in anew. */
function endVisit() {
  endCustomer();
  clearFiles();
}

function* showUser(user: CurrentUser): Generator {
  const last = ((yield select(authentication.select)) as AuthenticationState).visits.at(-1);
  if (last && last !== user.userId) {
    yield put(handOver());
    yield call(endVisit);
  }
  yield put(setCurrentUser(user));
  yield call(tellOtherTabs, user.userId);
}

/** A new sign-in that fails here leaves nothing on the device: the next start would be that customer's after all. */
function* loadCurrentUser({ restored, kept }: SignInKind): Generator {
  try {
    const stored = restored ? ((yield call(api.getUserLocal)) as CurrentUser | null) : null;
    if (stored) {
      yield call(showUser, stored);
      yield call(onSignIn, stored);
    }
    const { status, response } = (yield call(askForUser, Boolean(stored))) as Awaited<ReturnType<typeof api.getUser>>;
    if (status !== 200) {
      if (!restored) yield call(api.localSignOut);
      yield put(authFailure({ error: 'Something went wrong on fetching user detail' }));
    } else if (!stored || JSON.stringify(stored) !== JSON.stringify(response)) {
      // Compared as texts, since the stored record lacks the fields that are undefined in the answer.
      yield call(showUser, response);
      if (restored || kept) yield call(api.setUserLocal, response);
      yield call(onSignIn, response);
    }
  } catch (error) {
    reportFault(error);
    if (!restored) yield call(api.localSignOut);
    yield put(authFailure({ error: 'Not Authorized' }));
  }
}

/** Loads the customer's record. A session that ends stops this: a late answer would sign the customer in again. */
function* fetchCurrentUserSaga(kind: SignInKind): Generator {
  yield race([call(loadCurrentUser, kind), take(sessionEnds)]);
}

function* fetchLocalSaga(): Generator {
  try {
    const token = (yield call(api.getStoredToken)) as string | null;
    if (token && (yield call(api.isKeptLoggedIn)) === true) {
      yield call(api.restoreToken, token);
      yield put(authSuccess({ restored: true }));
      yield put(fetchLocalSuccess());
      return;
    }
    // The app may have ended during a sign-out, or a full device have kept the record without its token.
    yield call(api.forgetSession);
  } catch {
    // A device store that can't be read holds no sign-in.
  }
  yield put(fetchLocalFailure());
  yield call(onSignOut); // the app may have ended without a sign-out
}

function* signOutSaga(payload: SignOutPayload): Generator {
  try {
    yield call(api.signOut, payload);
    yield call(api.localSignOut);
    yield put(signOutSuccess());
    yield call(endVisit);
    yield call(tellOtherTabs, null);
    yield call(onSignOut);
  } catch (error) {
    reportFault(error);
    yield put(signOutFailure());
  }
}

function* expireSaga(): Generator {
  const current = () => select(authentication.select);
  const token = api.currentToken();
  while (((yield current()) as AuthenticationState).held) yield take(hold.type);
  const { currentUser, submitting } = (yield current()) as AuthenticationState;
  // A sign-in or sign-out replaces the session anyway, or has done so while it was held.
  if (submitting || api.currentToken() !== token) return;
  yield call(api.forgetToken);
  yield put(sessionEnded());
  yield call(onSignOut);
  if (currentUser && token) yield call(api.forgetExpiredUser, currentUser.userId, token);
}

// --- The domain ------------------------------------------------------------------------------------------------------

export const authentication = createDomain<AuthenticationState>({
  key: 'authentication',
  initialState,
  effects: [
    latest(signOut, signOutSaga),
    latest(auth, authenticateSaga),
    latest(authSuccess, fetchCurrentUserSaga),
    latest(fetchLocal, fetchLocalSaga),
    latest(expire, expireSaga),
  ],
  reducer: (builder) =>
    builder
      .addCase(fetchLocal, (state) => {
        state.localChecking = true;
      })
      .addCase(fetchLocalSuccess, (state) => {
        patch(state, { localChecking: false, localChecked: true });
      })
      .addCase(fetchLocalFailure, (state) => {
        patch(state, { localChecking: false, localChecked: true, userChecked: true, resetTheme: true });
      })
      .addCase(auth, (state) => {
        patch(state, { submitting: true, error: false });
      })
      .addCase(authFailure, (state, { payload }) => ({
        ...state,
        authenticated: false,
        submitting: false,
        error: payload.error,
        userChecked: true,
        currentUser: null,
      }))
      .addCase(setCurrentUser, (state, { payload }) => ({
        ...state,
        submitting: false,
        authenticated: true,
        userChecked: true,
        currentUser: payload,
        signedOut: false,
        expired: false,
        visits: [...state.visits.slice(0, -1), payload.userId],
      }))
      .addCase(handOver, ({ visits }) => {
        visits.push(null);
      })
      .addCase(signOut, (state) => {
        patch(state, { submitting: true, signOutFailed: false });
      })
      .addCase(signOutSuccess, (state) => {
        patch(state, {
          authenticated: false,
          currentUser: null,
          submitting: false,
          signedOut: true,
          expiredFor: undefined,
        });
        state.visits.push(null);
      })
      .addCase(signOutFailure, (state) => {
        patch(state, { submitting: false, error: false, signOutFailed: true });
      })
      .addCase(sessionEnded, (state) => {
        patch(state, {
          expiredFor: state.currentUser?.userId,
          authenticated: false,
          currentUser: null,
          userChecked: true,
          submitting: false,
          expired: true,
        });
      })
      .addCase(hold, (state, { payload }) => {
        state.held = payload;
      })
      .addCase(reset, (state) => {
        state.error = false;
      })
      .addCase(countUnread, ({ currentUser }, { payload }) => {
        if (currentUser) currentUser.notificationsCount = payload;
      })
      .addCase(UPDATE_STATUS, ({ currentUser }) => {
        // The server sends the count as a number or as text.
        const count = Number(currentUser?.notificationsCount);
        if (currentUser && count > 0) currentUser.notificationsCount = count - 1;
      }),
});

export const selectAuthenticationDomain = authentication.select;
