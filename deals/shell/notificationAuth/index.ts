import { createAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';
import { call, put } from 'redux-saga/effects';
import { debounce } from '../../../platform/debounce';
import { getDevice } from '../../../platform/device/info';
import { RequestFailure, reportFault } from '../../../platform/faults';
import { useNetworkState } from '../../../platform/network/state';
import { randomId } from '../../../platform/randomId';
import { createDomain, latest } from '../../../platform/store';
import { getConfigs, NOTIFICATION_DOMAIN } from '../configs';
import { useRemoteConfigs } from '../dynamicConfigs';
import { getCustomerId } from '../initialProps';
import { LocalStorage } from '../localStorage';
import { withRenewal } from '../renewal';
import { bearer, createServiceRequest } from '../request';
import { NOTIFICATION_DOMAINS } from '../serviceDomains';
import { createTokenStore, type TokenRecord } from '../tokenStore';

// The notification service knows devices, not customers: whoever registers is known by a token from then on. The cards and
// wishes kept there are personal, so each customer of a device registers as a device of their own.

let deviceHeaders: Record<string, string> = {};
/** Forgets the device's token at a new start: another customer must not see what the last one has kept. */
export const forgetDevice = (): void => {
  deviceHeaders = {};
  renewing = createRenewal();
};
const setAuthenticationHeader = (token: string): void => {
  deviceHeaders = bearer(token);
};

const send = createServiceRequest(NOTIFICATION_DOMAIN, NOTIFICATION_DOMAINS, () => ({
  shouldTransformBody: false,
  headers: deviceHeaders,
}));
const createRenewal = () =>
  withRenewal(async () => {
    const device = await api.remoteAuthenticate();
    if (device.userId !== getCustomerId()) throw new Error('The customer has gone');
    setAuthenticationHeader(device.token as string);
    await registration.write(device);
  });
let renewing = createRenewal();

/** Requests to the notification service, in the device's name once it is registered. */
export const deviceRequest: typeof send = (options, responseType) => {
  const start = renewing;
  return start(async () => {
    // What one customer has asked for is never sent again in the name of the next.
    if (start !== renewing) throw new RequestFailure('refused', 401);
    return send(options, responseType);
  });
};

type NotificationAuthState = {
  /** An attempt has ended, well or badly. */
  checked: boolean;
  fetching: boolean;
  isAuthenticated: boolean;
  error?: unknown;
};

const authenticate = createAction<{ domain: string }>('app/NotificationAuth/AUTHENTICATE');
const authenticateSuccess = createAction('app/NotificationAuth/AUTHENTICATE_SUCCESS');
const authenticateFailure = createAction<unknown>('app/NotificationAuth/AUTHENTICATE_FAILURE');

export const NOTIFICATION_AUTH_KEY = 'notification_auth';
const DEVICE_ID_KEY = 'brk/deviceId';
const registration = createTokenStore(NOTIFICATION_AUTH_KEY);

/** Such as "+0500". */
export function timeZoneOf(date: Date): string {
  const minutes = -date.getTimezoneOffset();
  const digits = [Math.abs(minutes) / 60, Math.abs(minutes) % 60].map((part) =>
    String(Math.floor(part)).padStart(2, '0'),
  );
  return `${minutes < 0 ? '-' : '+'}${digits.join('')}`;
}

/**
 * A customer who is new to this device takes over the guest's device id, with the cards and wishes kept under it: they
 * may have begun as a guest, or with a version that knew no customers. The next guest gets a new id.
 */
async function deviceIdOf(userId = getCustomerId()): Promise<string> {
  if (!userId) return LocalStorage.update<string>(DEVICE_ID_KEY, (known) => known ?? randomId());
  const key = `${DEVICE_ID_KEY}/${userId}`;
  const own = await LocalStorage.getItem<string>(key);
  if (own) return own;
  const guests = await LocalStorage.getItem<string>(DEVICE_ID_KEY);
  const id = await LocalStorage.update<string>(key, (known) => known ?? guests ?? randomId());
  await LocalStorage.removeItem(DEVICE_ID_KEY);
  return id;
}

export const getDetailedInfo = async () => ({
  uuid: await deviceIdOf(),
  platform: Platform.OS,
  platformVersion: getDevice().systemVersion,
  timeZone: timeZoneOf(new Date()),
});

/** Such as "sdk-android". */
export const getReferralsPlatform = (): string =>
  `${getConfigs('referralPlatformPrefix') || 'sdk'}-${Platform.OS.toLowerCase()}`;

export const api = {
  async remoteAuthenticate(): Promise<TokenRecord> {
    const userId = getCustomerId();
    const body = await getDetailedInfo();
    const answer = await send<{ data?: TokenRecord }>({
      url: '/api/v1/device/register',
      method: 'POST',
      noAuth: true,
      body,
    });
    if (!answer.data?.token) throw answer;
    return { ...answer.data, userId };
  },
};

function* authenticateSaga(): Generator {
  try {
    const stored = (yield call(registration.read)) as TokenRecord;
    const device =
      stored.token && stored.userId === getCustomerId()
        ? stored
        : ((yield call(api.remoteAuthenticate)) as TokenRecord);
    setAuthenticationHeader(device.token as string);
    if (device !== stored) yield call(registration.write, device);
    yield put(authenticateSuccess());
  } catch (error) {
    reportFault(error);
    yield put(authenticateFailure(error));
  }
}

const domain = createDomain<NotificationAuthState>({
  key: 'notificationAuth',
  initialState: { checked: false, fetching: false, isAuthenticated: false },
  effects: [latest(authenticate, authenticateSaga)],
  reducer: (builder) =>
    builder
      .addCase(authenticate, (state) => ({ ...state, fetching: true }))
      .addCase(authenticateSuccess, () => ({ checked: true, fetching: false, isAuthenticated: true }))
      .addCase(authenticateFailure, (state, { payload }) => ({
        ...state,
        checked: true,
        fetching: false,
        error: payload,
      })),
});
/** @public */
export const selectNotificationAuthDomain = domain.select;

// Several components may ask for the registration at once. Only one request is sent, after the first screen has had
// time to appear.
const schedule = debounce(500);

type Options = { isNetworkConnected?: boolean | null; domain?: string };

export function useNotificationAuth({ isNetworkConnected = false, domain: address = '' }: Options) {
  const state = domain.useSlice();
  const dispatch = useDispatch();
  const retry = useCallback(() => schedule(() => dispatch(authenticate({ domain: address }))), [dispatch, address]);
  domain.useRequest(
    ({ fetching, checked }) => {
      if (isNetworkConnected && address && !fetching && !checked) retry();
    },
    [address],
  );
  return { ...state, retry };
}

/** Whether the notification service knows this device; the first to ask starts the registration. */
export function useIsAuthenticated() {
  const { isConnected } = useNetworkState();
  const address = useRemoteConfigs()[NOTIFICATION_DOMAIN];
  const { isAuthenticated, checked, fetching, retry } = useNotificationAuth({
    isNetworkConnected: isConnected,
    domain: address,
  });
  /** The service doesn't know the device, and no registration is under way. */
  const isUnknown = !isAuthenticated && !fetching && (checked || !address);
  return { isAuthenticated, isUnknown, retry };
}
