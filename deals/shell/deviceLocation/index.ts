import { eventChannel } from 'redux-saga';
import { put, take } from 'redux-saga/effects';
import { getCurrentPosition, type PositionOptions, watchPosition } from '../../../platform/device/geolocation';
import { useReturn } from '../../../platform/screen/onReturn';
import { createDomain, fetchActions, latest, outcome, renderProp, useOperations } from '../../../platform/store';
import { getConfigs } from '../configs';
import { getLocationPermission } from '../permissions';
import { request } from '../request';

type Fix = { latitude: number; longitude: number };
/** What the server knows of the place of a position. */
type FixCity = { city?: string } & Record<string, unknown>;
type Found = { data: Fix; city?: FixCity };
type Options = {
  /** The customer asked for it: the system may offer to switch its location service on. */
  active?: boolean;
  /** Also finds the city of the position. */
  getCity?: boolean;
};

export type DeviceLocationState = {
  fetching: boolean;
  error: unknown;
  data: Partial<Fix>;
  city?: FixCity;
  isEnabled: boolean;
};

const { fetch, fetchSuccess, fetchFailure } = fetchActions<Options, Found>('DeviceLocation');

const positionOptions = (active?: boolean): PositionOptions => ({
  timeout: getConfigs('LOCATION_TIMEOUT'),
  ...(!active && { enableHighAccuracy: true, maximumAge: 10_000, showLocationDialog: false }),
});

export const fetchCityByCoordinates = ({ latitude, longitude }: Fix) =>
  request<FixCity>({
    url: 'api/location/current',
    method: 'POST',
    body: { lat: latitude, long: longitude },
    shouldTransformBody: false,
  });

export async function findDevice({ active, getCity }: Options): Promise<Found> {
  const permission = await getLocationPermission();
  if (permission !== 'AUTHORIZED') throw permission;
  const { coords } = await getCurrentPosition(positionOptions(active));
  if (!coords) throw new Error('TIMEOUT');
  const data = { latitude: coords.latitude, longitude: coords.longitude };
  return getCity ? { data, city: await fetchCityByCoordinates(data) } : { data };
}

/** Where the device itself is, whatever city is chosen. */
export const deviceLocation = createDomain<DeviceLocationState>({
  key: 'deviceLocation',
  initialState: { fetching: false, error: false, data: {}, city: {}, isEnabled: false },
  effects: [latest(fetch, outcome(findDevice, fetchSuccess, fetchFailure))],
  reducer: (builder) => {
    builder
      .addCase(fetch, (state) => ({ ...state, fetching: true, error: false }))
      .addCase(fetchSuccess, (_, { payload: { data, city } }) => ({
        data,
        city,
        fetching: false,
        isEnabled: true,
        error: false,
      }))
      .addCase(fetchFailure, (state, { payload: error }) => ({ ...state, fetching: false, isEnabled: false, error }));
  },
});

/** Follows the device until it is cancelled. @public */
export function* watchLocationChanges(): Generator {
  const positions = eventChannel<Fix>((emit) =>
    watchPosition(({ coords: { latitude, longitude } }) => emit({ latitude, longitude })),
  );
  try {
    while (true) yield put(fetchSuccess({ data: (yield take(positions)) as Fix }));
  } finally {
    positions.close();
  }
}

/**
 * The device's position, asked for unless it is known. All screens share it. With `renews` it is asked for again when
 * the app comes back after a long while: the customer may be elsewhere by then.
 */
export function useDeviceLocation({
  active = false,
  getCity = false,
  renews = false,
}: Options & { renews?: boolean } = {}) {
  const state = deviceLocation.useSlice();
  const { ask, ...operations } = useOperations({
    ask: fetch,
    fetch: (options: Pick<Options, 'getCity'> = {}) => fetch({ active: true, getCity: options.getCity }),
  });
  deviceLocation.useRequest(
    ({ fetching, data, city }) => {
      const isKnown = (fetching || data.latitude !== undefined) && (!getCity || city?.city);
      if (!isKnown) ask({ getCity, active });
    },
    [active, getCity],
  );
  useReturn(renews && state.data.latitude !== undefined ? () => ask({ getCity }) : undefined);
  return { ...state, ...operations };
}

/** @public */
export const DeviceLocation = renderProp(useDeviceLocation);
