import equal from 'fast-deep-equal';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { call, put } from 'redux-saga/effects';
import { RequestFailure, reportFault } from '../../../platform/faults';
import { record } from '../../../platform/read';
import { createDomain, fetchActions, latest } from '../../../platform/store';
import { setImages, updateColors } from '../../kit/theme';
import { type Configuration, resetConfigs, setConfigs } from '../configs';
import { setDefaultParams } from '../defaultParams';
import { type Environment, type TYPE_CAR_FINANCE, type TYPE_LOCATOR, useInitialProps } from '../initialProps';
import { LocalStorage } from '../localStorage';
import { request, setDomain, setOwnerKey } from '../request';
import { DOMAINS, domainOf } from '../serviceDomains';

/** The start that asks for its configuration; `id` is the host's client id. */
type Start = { id?: string; country?: string; environment?: Environment };

/** The roots that stand by themselves beside the deals root. Each keeps a stored configuration under its name. */
export type Standalone = typeof TYPE_CAR_FINANCE | typeof TYPE_LOCATOR;
type Fetch = Start & { standalone?: Standalone };

/** A kept configuration names the client it was asked for; its `id` may be one that the server gave. */
type Kept = Configuration & { startId?: string };

type DynamicConfigsState = {
  data: Configuration;
  error: unknown;
  fetching: boolean;
  /** True once the server has sent `data` in this start; before that it may be the copy kept on the device. */
  fetchedRemote: boolean;
  success: boolean;
};

export const STORAGE_NAME = 'BRKC_V2_CONFIG';

const storageNameOf = ({ id, environment, standalone }: Fetch): string =>
  standalone ? `${STORAGE_NAME}-${id}-${environment}-${standalone}` : STORAGE_NAME;

const { fetch, fetchSuccess, fetchFailure } = fetchActions<
  Fetch,
  { data: Configuration; fetchedRemote: boolean },
  unknown
>('DynamicConfigs');

export const setServiceDomain = ({ domain, environment }: Configuration): void =>
  setDomain(domain || domainOf(DOMAINS, environment as Environment));

export function configureService(configuration: Configuration): void {
  setServiceDomain(configuration);
  setOwnerKey(configuration.ownerKey);
  setDefaultParams(configuration);
}

/**
 * Puts a configuration into force, for screens drawn from now on and requests sent from now on. Nothing of an earlier one
 * stays: it may be another client's.
 */
export function applyConfiguration(configuration: Configuration): void {
  resetConfigs();
  configureService(configuration);
  setConfigs(configuration);
  updateColors(configuration);
  setImages(configuration);
}

/** The value of a text that holds JSON. A number that would lose digits, such as a long key, stays a text. */
function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    const read: unknown = JSON.parse(value);
    return typeof read === 'number' && String(read) !== value ? value : read;
  } catch {
    return value;
  }
}

export async function fetchDynamicConfigs({ id, country = 'Pakistan', environment }: Start): Promise<Configuration> {
  const answer = await request({
    url: 'ohmhs0d1yfpqs66lgjqqyztexpl',
    method: 'POST',
    // No configuration can change this address: after a wrong one, the corrected configuration could not be loaded.
    baseDomain: domainOf(DOMAINS, environment),
    body: { id, country },
  });
  const fields = Object.entries(record(answer)).map(([key, value]) => [key, parsed(value)]);
  const configuration: Configuration = record(Object.fromEntries(fields));
  // Without the owner's key no other request is answered.
  if (!configuration.ownerKey) throw new RequestFailure('unreadable');
  return configuration;
}

function* fetchSaga({ standalone, ...start }: Fetch): Generator {
  try {
    if (!start.id) throw new Error('The start names no client');
    setServiceDomain(start);
    const storageName = storageNameOf({ ...start, standalone });
    const stored = (yield LocalStorage.getItem(storageName).catch(() => null)) as unknown;
    const cached: Kept = record(stored);
    const hasCopy = Boolean(cached.ownerKey) && (standalone !== undefined || cached.startId === start.id);
    if (hasCopy) {
      applyConfiguration(cached);
      yield put(fetchSuccess({ data: { ...start, ...cached }, fetchedRemote: false }));
    }
    const answer = (yield call(fetchDynamicConfigs, start)) as Configuration;
    const data: Kept = { ...record(start), ...answer, startId: start.id };
    if (!hasCopy || !equal(cached, data)) {
      applyConfiguration(data);
      LocalStorage.immutableUpdate(storageName, data).catch(() => {}); // the next start waits for the server then
    }
    yield put(fetchSuccess({ data, fetchedRemote: true }));
  } catch (error) {
    reportFault(error);
    yield put(fetchFailure(error));
  }
}

const domain = createDomain<DynamicConfigsState>({
  key: 'dynamicConfigs',
  initialState: {
    data: { messages: {}, theme: {} },
    error: false,
    fetching: false,
    fetchedRemote: false,
    success: false,
  },
  effects: [latest(fetch, fetchSaga)],
  reducer: (builder) =>
    builder
      .addCase(fetch, (state) => ({ ...(state as DynamicConfigsState), fetching: true }))
      .addCase(fetchSuccess, (state, { payload }) => ({
        error: state.error,
        ...payload,
        // After the copy the server's answer is still to come.
        fetching: !payload.fetchedRemote,
        success: true,
      }))
      .addCase(fetchFailure, (state, { payload }) => ({
        ...(state as DynamicConfigsState),
        fetching: false,
        error: payload,
      })),
});
/** @public */
export const selectDynamicConfigsDomain = domain.select;

type Options = { isNetworkConnected: boolean | null; standalone?: Standalone };

/**
 * The configuration of this start, asked for as soon as there is a network; `retry` asks again after a failure. A root
 * that stands by itself begins with the stored one even without a network.
 */
export function useDynamicConfigs({ isNetworkConnected, standalone }: Options) {
  const { id, country, environment } = useInitialProps();
  const state = domain.useSlice();
  const dispatch = useDispatch();
  const retry = useCallback(() => {
    dispatch(fetch({ id, country, environment, standalone }));
  }, [dispatch, id, country, environment, standalone]);
  domain.useRequest(
    ({ fetchedRemote, fetching }) => {
      if ((isNetworkConnected || standalone) && !fetchedRemote && !fetching) retry();
    },
    [isNetworkConnected],
  );
  return { ...state, retry };
}

/** The configuration once the server has sent it. */
export function useRemoteConfigs(): Configuration {
  const { data, fetchedRemote } = domain.useSlice();
  return fetchedRemote ? data : {};
}
