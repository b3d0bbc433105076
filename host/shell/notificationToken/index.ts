import { createAction } from '@reduxjs/toolkit';
import { call, put } from 'redux-saga/effects';
import { reportFault } from '../../../platform/faults';
import { deleteToken } from '../../../platform/messaging';
import { createDomain, every, submitActions, useOperations } from '../../../platform/store';
import { storageKey } from '../domain';
import { LocalStorage } from '../localStorage';
import { type ApiEnvelope, request } from '../request';
import { getDeviceId, getFCMToken } from './push';

type Registration = { token: string; deviceId: string };
type NotificationTokenState = {
  submitting: boolean;
  error: unknown;
  submitted: false | string;
  removed: false | string;
};

const { submit, submitSuccess, submitFailure } = submitActions<string, string>('NotificationToken');
const removeToken = createAction('app/NotificationToken/REMOVE_TOKEN');
const removeSuccess = createAction<string>('app/NotificationToken/REMOVE_TOKEN_SUCCESS');
const removeFailure = createAction<unknown>('app/NotificationToken/REMOVE_TOKEN_FAILURE');

/** The customer whose messages come to the device's token, as far as the server knows. */
const TOKEN_OWNER = storageKey('NotificationTokenOwner');

/** The deletion of the last token. A new registration waits for it, or it would name the token about to be deleted. */
let removal: Promise<unknown> = Promise.resolve();

/**
 * The server keeps the registration, so the device gives up its own token: messages for the customer who left no longer
 * arrive here.
 */
function giveUpToken(): Promise<void> {
  const deletion = deleteToken().then(() => LocalStorage.removeItem(TOKEN_OWNER));
  removal = deletion.catch(() => {});
  return deletion;
}

const api = {
  submit: ({ token, deviceId }: Registration) =>
    request({
      url: '/public/notification/token',
      method: 'POST',
      body: { notificationFireBaseToken: token, notificationPlayerId: '', notificationDeviceId: deviceId },
    }),
  async removeToken(): Promise<ApiEnvelope> {
    await Promise.all([giveUpToken(), new Promise((resolve) => setTimeout(resolve, 1000))]);
    return { status: 'Y' };
  },
};

function* submitSaga(userId: string): Generator {
  try {
    yield removal;
    // The app may have ended without a sign-out, or the deletion have failed.
    const owner = yield call(LocalStorage.getItem, TOKEN_OWNER);
    if (owner && owner !== userId) yield call(giveUpToken);
    const token = (yield call(getFCMToken)) as string | null;
    const deviceId = (yield call(getDeviceId)) as string;
    if (!token) return;
    yield call(LocalStorage.setItem, TOKEN_OWNER, userId);
    const { status, message } = (yield call(api.submit, { token, deviceId })) as ApiEnvelope;
    if (status === 'Y') yield put(submitSuccess(message === 'S' ? 'Token Stored' : 'Token Updated'));
    else yield put(submitFailure({ error: message }));
  } catch (error) {
    reportFault(error);
    yield put(submitFailure(error));
  }
}

function* removeTokenSaga(): Generator {
  try {
    const { status, message } = (yield call(api.removeToken)) as ApiEnvelope;
    if (status === 'Y') yield put(removeSuccess('Token Removed'));
    else yield put(removeFailure({ error: message }));
  } catch (error) {
    reportFault(error);
    yield put(removeFailure(error));
  }
}

const notificationToken = createDomain<NotificationTokenState>({
  key: 'notificationToken',
  initialState: { submitting: false, error: false, submitted: false, removed: false },
  effects: [every(submit, submitSaga), every(removeToken.type, removeTokenSaga)],
  reducer: (builder) => {
    const busy = (state: NotificationTokenState) => ({ ...state, submitting: true });
    const failed = (state: NotificationTokenState, { payload }: { payload: unknown }) => ({
      ...state,
      submitting: false,
      error: payload,
    });
    builder
      .addCase(submit, busy)
      .addCase(submitSuccess, (state, { payload }) => ({ ...state, submitting: false, submitted: payload }))
      .addCase(submitFailure, failed)
      .addCase(removeToken, busy)
      .addCase(removeSuccess, (state, { payload }) => ({ ...state, submitting: false, removed: payload }))
      .addCase(removeFailure, failed);
  },
});
export const useNotificationToken = () => ({
  ...notificationToken.useSlice(),
  ...useOperations({ submit, removeToken }),
});
