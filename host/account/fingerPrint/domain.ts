/*
 * Keeps whether sign-in by fingerprint can be offered, and carries it out. A check reads the
 * stored entry and the sensor, setting writes an entry, and reset removes it; the reducer mirrors
 * how each went in the slice. Signing in shows the device's prompt, reads the entry and hands it
 * to the authentication domain through auth, so its result shows up there and not in this slice.
 */
import { call, put } from 'redux-saga/effects';
import { createDomain, latest } from '../../../platform/store';
import { getCredentials, resetCredentials, setCredentials } from '../authentication/credentials';
import { auth, authFailure } from '../authentication/domain';
import type { StoredCredentials } from '../authentication/types';
import * as actions from './actions';
import { authenticateFingerPrint, checkBiometricSupportednEnrolled } from './biometrics';

const FINGERPRINT = 'fingerPrint';

export type FingerPrintState = {
  fetching: boolean;
  /** Null until the first check has answered. */
  fingerPrintEnabled: boolean | null;
  /**
   * Written by the check alone; setting and reset leave it as it was.
   */
  fingerPrintSupport: boolean;
  error: false;
};

const initialState: FingerPrintState = {
  fetching: false,
  fingerPrintEnabled: null,
  fingerPrintSupport: false,
  error: false,
};

/**
 * Being enabled needs both halves: an entry without a usable sensor gives fingerPrint false with
 * support false, a sensor without an entry gives false with support true.
 */
function* fetchFingerPrintSaga(): Generator {
  try {
    const entry = (yield call(getCredentials)) as StoredCredentials | null;
    const fingerPrintSupport = (yield call(checkBiometricSupportednEnrolled)) as boolean;
    if (entry && fingerPrintSupport)
      yield put(actions.fetchFingerPrintSuccess({ fingerPrint: true, fingerPrintSupport }));
    else yield put(actions.fetchFingerPrintfailure({ fingerPrint: false, fingerPrintSupport }));
  } catch {
    yield put(actions.fetchFingerPrintfailure({ fingerPrint: false, fingerPrintSupport: false }));
  }
}

function* setFingerPrintSaga({ id, password, provider }: actions.FingerPrintPayload): Generator {
  try {
    // Password and provider travel as one JSON text under the id, since sign-in needs both again.
    yield call(setCredentials, id, JSON.stringify({ password, provider }));
    yield put(actions.setFingerPrintSuccess({ fingerPrint: true }));
  } catch {
    yield put(actions.setFingerPrintFailure({ fingerPrint: false }));
  }
}

function* fingerPrintLoginSaga(): Generator {
  try {
    // A cancelled or unrecognised prompt rejects and so ends in the catch below. The entry is not
    // read before the finger is accepted.
    if ((yield call(authenticateFingerPrint)) !== true) return;
    const entry = (yield call(getCredentials)) as StoredCredentials | null;
    if (!entry) throw new Error('No stored sign-in');
    yield put(
      auth({
        id: entry.username.toLowerCase(),
        password: entry.password,
        provider: entry.loginType,
        keepLoggedIn: false,
        isFingerPrintLogin: true,
      }),
    );
  } catch {
    // Answers a failed prompt, a failed read and a missing entry with one text, put to the
    // authentication domain because that is where a sign-in reports its failure.
    yield put(authFailure({ error: 'FingerPrint error' }));
  }
}

function* restSaga(): Generator {
  try {
    yield call(resetCredentials);
  } catch {
    // The device's store doesn't answer. The sign-in by finger counts as off all the same.
  }
}

export const fingerPrint = createDomain<FingerPrintState>({
  key: FINGERPRINT,
  initialState,
  effects: [
    latest(actions.fetchFingerPrint, fetchFingerPrintSaga),
    latest(actions.setFingerPrint, setFingerPrintSaga),
    latest(actions.fingerPrintLogin, fingerPrintLoginSaga),
    latest(actions.reset, restSaga),
  ],
  reducer: (builder) => {
    const found = (state: FingerPrintState, { payload }: ReturnType<typeof actions.fetchFingerPrintSuccess>) => {
      state.fetching = false;
      state.fingerPrintEnabled = payload.fingerPrint;
      state.fingerPrintSupport = payload.fingerPrintSupport;
    };
    // Ends the wait with a fixed answer. For reset that happens on the request itself, since
    // restSaga puts no action afterwards.
    const settled = (fingerPrintEnabled: boolean) => (state: FingerPrintState) => {
      state.fetching = false;
      state.fingerPrintEnabled = fingerPrintEnabled;
    };
    const busy = (state: FingerPrintState) => {
      state.fetching = true;
    };
    builder
      .addCase(actions.fetchFingerPrint, busy)
      .addCase(actions.fetchFingerPrintSuccess, found)
      .addCase(actions.fetchFingerPrintfailure, found)
      .addCase(actions.setFingerPrint, busy)
      .addCase(actions.setFingerPrintSuccess, settled(true))
      .addCase(actions.setFingerPrintFailure, settled(false))
      .addCase(actions.reset, settled(false));
  },
});
