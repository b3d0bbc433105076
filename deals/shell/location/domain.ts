import { createAction } from '@reduxjs/toolkit';
import { call, put, race, take } from 'redux-saga/effects';
import { getCurrentPosition } from '../../../platform/device/geolocation';
import { reportFault } from '../../../platform/faults';
import { createDomain, latest, patch } from '../../../platform/store';
import { CitiesApi, type City } from '../cities';
import { getConfigs } from '../configs';
import { GoogleMapsService } from '../googleMaps';
import { getLocationPermission, type PermissionStatus } from '../permissions';
import { convertToUrlString } from '../utils';
import { type Place, placeOf } from './geocoding';
import { LocationStorage } from './locationStorage';

export const UNKNOWN_CITY = 'UNKNOWN_CITY';
export const TIMEOUT = 'TIMEOUT';

type Fix = { latitude: number; longitude: number };
type Typed = { type: string };
/** Why the device's position gave no city. */
type DetectionFailure = PermissionStatus | typeof UNKNOWN_CITY | typeof TIMEOUT;
/** A city that was looked up in vain. Its `error` is UNKNOWN_CITY too when the server answered, and has no such city. */
export type UnknownCity = Place & { type: typeof UNKNOWN_CITY; error: unknown };
export type LocationError = DetectionFailure | UnknownCity | false | undefined;

/** The city in which everything is shown. Without one its fields are missing. */
export type CurrentLocation = Partial<City> & {
  /** The city's form in links. */
  cityUrl?: string;
  /** Latitude and longitude of the device when they were last asked for; empty when they aren't known. */
  latLng: number[];
};

export type LocationState = {
  geolocation: { fetching: boolean; enabled: boolean; error: DetectionFailure | false };
  data: CurrentLocation;
  /** True from the start until it is settled whether there is a city, and again while one is being set. */
  loading: boolean;
  /** The device's position is being asked for in order to set the city. */
  fetchingCity: boolean;
  error: LocationError;
};

/** Sent just before another city becomes the current one: whatever belongs to the old city is emptied. */
export const RESET = 'app/Location/RESET';
export const reset = createAction(RESET);
export const fetchLocal = createAction<Typed>('app/Location/FETCH_LOCAL');
export const updateLocal = createAction<Typed & { city: string }>('app/Location/UPDATE_LOCAL');
export const setCity = createAction('app/Location/SET_CITY', (type: string, city: City) => ({
  payload: { type, city: { ...city, cityUrl: convertToUrlString(city.city) } },
}));
export const setCitySuccess = createAction<City>('app/Location/SET_CITY_SUCCESS');
export const setCityFailure = createAction<LocationError>('app/Location/SET_CITY_FAILURE');
export const getUrlCity = createAction<Typed & Place>('app/Location/GET_URL_CITY');
export const fetchGeolocation = createAction<Typed & { setCity?: boolean }>('app/Location/FETCH_GEOLOCATION');
export const fetchGeolocationSuccess = createAction<Fix>('app/Location/FETCH_GEOLOCATION_SUCCESS');
export const fetchGeolocationFailure = createAction<DetectionFailure>('app/Location/FETCH_GEOLOCATION_FAILURE');

function* getLocalUserLocationSaga({ type }: Typed): Generator {
  const stored = (yield call(LocationStorage.getUserLocation, type)) as City | undefined;
  yield put(stored ? setCity(type, stored) : setCityFailure(undefined));
}

/** Sets the city that a link names: from the device if it is the stored one, else from the server. */
function* updateLocalSaga({ type, city }: Typed & { city: string }): Generator {
  const stored = (yield call(LocationStorage.getUserLocation, type)) as City | undefined;
  const isStored = stored && convertToUrlString(stored.city) === convertToUrlString(city);
  yield put(isStored ? setCity(type, stored) : getUrlCity({ type, city }));
}

// Cities of two countries may share a name, and the server can't search in one country alone: so many are asked for.
const NAMESAKES = 10;

async function findCity({ type, city, country }: Typed & Place): Promise<City> {
  const found = await CitiesApi.fetch({ type, city, country, limit: country ? NAMESAKES : 1, offset: 0 });
  const match = found.find((one) => one.country === country) ?? found[0];
  if (!match) throw UNKNOWN_CITY;
  return match;
}

function* getUrlCitySaga({ type, city, country }: Typed & Place): Generator {
  try {
    yield put(setCity(type, (yield call(findCity, { type, city, country })) as City));
  } catch (error) {
    reportFault(error);
    yield put(setCityFailure({ type: UNKNOWN_CITY, city, country, error }));
  }
}

function* setCityCallbackSaga({ type, city }: Typed & { city: City }): Generator {
  yield put(reset());
  yield put(setCitySuccess(city));
  LocationStorage.setUserLocation(type, city).catch(() => {});
}

/** Throws a `DetectionFailure` when the customer or the device gives no position. */
async function locate(): Promise<Fix> {
  const permission = await getLocationPermission();
  if (permission !== 'AUTHORIZED') throw permission;
  const { coords } = await getCurrentPosition({ timeout: getConfigs('LOCATION_TIMEOUT') });
  if (!coords) throw UNKNOWN_CITY;
  return { latitude: coords.latitude, longitude: coords.longitude };
}

export async function findPlace({ latitude, longitude }: Fix): Promise<Place> {
  const place = placeOf(await GoogleMapsService.reverseGeocode(`${latitude},${longitude}`));
  if (!place?.city) throw UNKNOWN_CITY;
  return place;
}

function* detect({ type, setCity: isWanted }: Typed & { setCity?: boolean }): Generator {
  let missing: DetectionFailure = TIMEOUT; // the reason to give for a failure that names none
  try {
    const fix = (yield call(locate)) as Fix;
    missing = UNKNOWN_CITY;
    yield put(fetchGeolocationSuccess(fix));
    if (!isWanted) return;
    const place = (yield call(findPlace, fix)) as Place;
    yield call(getUrlCitySaga, { ...place, type });
  } catch (error) {
    const code = typeof error === 'string' ? (error as DetectionFailure) : missing;
    reportFault(error);
    if (isWanted) yield put(setCityFailure(code));
    yield put(fetchGeolocationFailure(code));
  }
}

/** A search for the device's city ends when the customer chooses one by hand, which would be replaced otherwise. */
function* fetchGeolocationSaga(payload: Typed & { setCity?: boolean }): Generator {
  yield payload.setCity ? race([call(detect, payload), take(setCity)]) : call(detect, payload);
}

const nowhere: CurrentLocation = { latLng: [] };

export const location = createDomain<LocationState>({
  key: 'location',
  initialState: {
    geolocation: { fetching: false, enabled: false, error: false },
    data: nowhere,
    loading: true,
    fetchingCity: false,
    error: false,
  },
  effects: [
    latest(setCity, setCityCallbackSaga),
    latest(fetchGeolocation, fetchGeolocationSaga),
    latest(getUrlCity, getUrlCitySaga),
    latest(updateLocal, updateLocalSaga),
    latest(fetchLocal, getLocalUserLocationSaga),
  ],
  reducer: (builder) => {
    const load = (state: LocationState) => {
      state.loading = true;
    };
    builder
      .addCase(fetchLocal, load)
      .addCase(updateLocal, load)
      .addCase(getUrlCity, load)
      .addCase(setCity, load)
      .addCase(setCitySuccess, (state, { payload }) => {
        // Nothing of the city before is kept, such as its coordinates.
        state.data = { ...payload, latLng: state.data.latLng };
        state.geolocation.fetching = false;
        patch(state, { loading: false, error: false, fetchingCity: false });
      })
      .addCase(setCityFailure, (state, { payload }) => {
        patch(state, { loading: false, error: payload, fetchingCity: false });
      })
      .addCase(fetchGeolocation, (state, { payload }) => {
        state.geolocation.fetching = true;
        state.fetchingCity = Boolean(payload.setCity);
      })
      .addCase(fetchGeolocationSuccess, (state, { payload: { latitude, longitude } }) => {
        state.geolocation = { fetching: false, enabled: true, error: false };
        state.data.latLng = [latitude, longitude];
      })
      .addCase(fetchGeolocationFailure, (state, { payload: error }) => {
        state.geolocation = { fetching: false, enabled: false, error };
        state.data.latLng = [];
        patch(state, { error, fetchingCity: false });
      });
  },
});
