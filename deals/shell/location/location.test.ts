/*
 * Drives the location slice through a store of its own, with the device's position mocked and
 * `fetch` answering from the shared `answers`, which tests change before they dispatch. Each
 * dispatch waits for the work that follows and gives back the slice's state. What is stored
 * outlives a call of `start()`, so a second call within a test acts as the app opened again.
 * `beforeEach` puts back the answers, the mocks and the stored city of 'deals', since tests
 * overwrite them.
 */
import { getCurrentPosition, getLocationAccess, type Position } from '../../../platform/device/geolocation';
import { combineSlices, createRegisteredStore } from '../../../platform/store';
import { setDefaultParams } from '../defaultParams';
import { LocalStorage } from '../localStorage';
import { setDomain } from '../request';
import * as actions from './domain';
import { placeOf } from './geocoding';

jest.mock('../../../platform/device/geolocation');

/**
 * Real time has to pass here: under fake timers this promise would stay pending and each dispatch
 * with it.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

const lahore = { city: 'Lahore', country: 'Pakistan', latitude: 31.5, longitude: 74.3 };
/**
 * Only the country tells these two apart. The Indian one comes second, so a search by name alone
 * would stop at the wrong one.
 */
const hyderabads = [
  { city: 'Hyderabad', country: 'Pakistan' },
  { city: 'Hyderabad', country: 'India' },
];

/**
 * 'locality' is among the types that `placeOf` accepts for a city and 'political' is not: one
 * matching type is enough.
 */
const placed = (city: string, country: string) => ({
  status: 'OK',
  results: [
    {
      address_components: [
        { long_name: city, types: ['locality', 'political'] },
        { long_name: country, types: ['country'] },
      ],
    },
  ],
});

/** What the map provider and the city list answer; a number is a status. */
const answers = { place: placed('Lahore', 'Pakistan') as unknown, cities: [lahore] as unknown };
const fetch = jest.fn(async (url: string, _init?: RequestInit) => {
  // Whatever isn't a geocoding request gets the city list.
  const answer = url.includes('/geocode/json') ? answers.place : answers.cities;
  return typeof answer === 'number' ? new Response('', { status: answer }) : Response.json(answer);
});

/** A fresh start on the same device. */
function start() {
  const heard: string[] = [];
  // The root reducer is wrapped so that `heard` lists the type of each action in the order in
  // which it reaches the store, including those that the slice's own work dispatches.
  const store = createRegisteredStore((reducers = {}) => {
    const reduce = combineSlices(reducers);
    return (state, action) => {
      heard.push(action.type);
      return reduce(state, action);
    };
  });
  actions.location.register(store);
  // Gives the state after the follow-up work, not the one right after the action.
  const dispatch = async (action: Parameters<typeof store.dispatch>[0]) => {
    store.dispatch(action);
    await settled();
    return actions.location.select(store.getState());
  };
  return { heard, dispatch, store };
}

beforeEach(async () => {
  global.fetch = fetch as unknown as typeof global.fetch;
  // Clears the recorded calls but keeps the implementation, so request counts begin at zero in
  // each test.
  fetch.mockClear();
  setDomain('http://main/');
  answers.place = placed('Lahore', 'Pakistan');
  answers.cities = [lahore];
  jest.mocked(getLocationAccess).mockResolvedValue('granted');
  jest.mocked(getCurrentPosition).mockResolvedValue({ coords: { latitude: 31.4, longitude: 74.2 } });
  // The key that `LocationStorage` builds for the type 'deals'. A city left there would be found
  // by the next test's `fetchLocal`.
  await LocalStorage.removeItem('brk/deals/location');
});

test('the city chosen last is there at the next start, without a request', async () => {
  const first = start();
  expect(await first.dispatch(actions.fetchLocal({ type: 'deals' }))).toMatchObject({ loading: false, data: {} });
  const { data } = await first.dispatch(actions.setCity('deals', lahore));
  // A city chosen by hand gains its `cityUrl` and an empty `latLng`, as no position was involved.
  expect(data).toEqual({ ...lahore, cityUrl: 'lahore', latLng: [] });

  const next = start();
  expect((await next.dispatch(actions.fetchLocal({ type: 'deals' }))).data).toEqual(data);
  // A stored city takes the same path as one chosen by hand. Only the last three are compared,
  // because the store's own first actions and `fetchLocal` come before them.
  expect(next.heard.slice(-3)).toEqual([actions.setCity.type, actions.RESET, actions.setCitySuccess.type]);
  expect(fetch).not.toHaveBeenCalled();
  // Each type has its own key, so a city chosen under 'deals' is not found under 'stores'.
  expect((await start().dispatch(actions.fetchLocal({ type: 'stores' }))).data.city).toBeUndefined();
});

test.each([
  ['lahore', 0, 'Lahore'],
  ['Lahore', 0, 'Lahore'],
  ['karachi', 1, 'Karachi'],
])('a link to %s takes %i requests', async (city, requests, name) => {
  const { dispatch } = start();
  await dispatch(actions.setCity('deals', lahore));
  // From here the list holds Karachi alone, so 'Lahore' can only come from the state. A link in
  // either spelling matches the current city and costs no request.
  answers.cities = [{ city: 'Karachi', country: 'Pakistan' }];
  const { data } = await dispatch(actions.updateLocal({ type: 'deals', city }));
  expect(data.city).toBe(name);
  // Karachi is listed without coordinates, and those of the city before it must not linger.
  expect(data.latitude).toBe(name === 'Lahore' ? lahore.latitude : undefined);
  expect(fetch).toHaveBeenCalledTimes(requests);
});

test('a list full of holes still gives a whole city', async () => {
  setDefaultParams({ country: 'Pakistan' });
  const { dispatch } = start();
  // The first two entries have no name to match. The third matches, and its missing country is
  // filled from the default parameters.
  answers.cities = [null, { city: null }, { ...lahore, country: null, latitude: null }];
  const link = actions.updateLocal({ type: 'deals', city: 'lahore' });
  expect((await dispatch(link)).data).toMatchObject({ city: 'Lahore', country: 'Pakistan' });
  // The entry with holes still comes first, yet the complete one after it is taken, with its
  // coordinates.
  answers.cities = [...(answers.cities as object[]), lahore];
  expect((await start().dispatch(actions.getUrlCity({ type: 'deals', city: 'lahore' }))).data).toMatchObject(lahore);
});

describe('detection', () => {
  const notServed = { type: 'UNKNOWN_CITY', city: 'Lahore', country: 'Pakistan' };
  const refuse = () => void jest.mocked(getLocationAccess).mockResolvedValue('denied');
  const findNothing = () => void jest.mocked(getCurrentPosition).mockRejectedValue(new Error('no fix'));

  // An error is a plain word as long as no city name is known; an empty name counts as none. Once
  // the place has a name, the error carries city and country too, so 'Lahore' with an empty list
  // gives `notServed` with 'UNKNOWN_CITY', and with a failing list the status 500. Any rejected
  // position counts as 'TIMEOUT'.
  test.each<[string, () => void, unknown]>([
    ['the customer refuses', refuse, 'DENIED'],
    ['no position comes', findNothing, 'TIMEOUT'],
    ['the map provider fails', () => void Object.assign(answers, { place: 500 }), 'UNKNOWN_CITY'],
    ['no place is there', () => void Object.assign(answers, { place: { status: 'ZERO_RESULTS' } }), 'UNKNOWN_CITY'],
    ['the place has no name', () => void Object.assign(answers, { place: placed('', 'Pakistan') }), 'UNKNOWN_CITY'],
    ['it is not served', () => void Object.assign(answers, { cities: [] }), { ...notServed, error: 'UNKNOWN_CITY' }],
    ['the list fails', () => void Object.assign(answers, { cities: 500 }), { ...notServed, error: { status: 500 } }],
  ])('gives no city when %s', async (_, arrange, error) => {
    arrange();
    const { dispatch } = start();
    await dispatch(actions.fetchLocal({ type: 'deals' }));
    const state = await dispatch(actions.fetchGeolocation({ type: 'deals', setCity: true }));
    expect(state).toMatchObject({ error, fetchingCity: false, loading: false });
    expect(state.data.city).toBeUndefined();
    // A failed detection must not block a choice by hand, which also sets the error back to false.
    const chosen = await dispatch(actions.setCity('deals', lahore));
    expect(chosen).toMatchObject({ error: false, data: { city: 'Lahore' } });
  });

  test('sets the city of the right country and keeps the position', async () => {
    answers.place = placed('Hyderabad', 'India');
    answers.cities = hyderabads;
    const { data } = await start().dispatch(actions.fetchGeolocation({ type: 'deals', setCity: true }));
    // `latLng` is the device's position, latitude first, not the coordinates of the city.
    expect(data).toMatchObject({ city: 'Hyderabad', country: 'India', latLng: [31.4, 74.2] });
  });

  test('never replaces a city chosen by hand in the meantime', async () => {
    let find = (_: Position) => {};
    // Stays open until `find` is called, so the choice by hand falls between the request for a
    // position and its answer.
    const position = new Promise<Position>((resolve) => {
      find = resolve;
    });
    jest.mocked(getCurrentPosition).mockReturnValue(position);
    const { dispatch, store } = start();
    await dispatch(actions.fetchGeolocation({ type: 'deals', setCity: true }));
    await dispatch(actions.setCity('deals', { city: 'Karachi', country: 'Pakistan' }));
    find({ coords: { latitude: 31.4, longitude: 74.2 } });
    await settled();
    // The late position still ends `fetchingCity`; otherwise the state would show a search for
    // good.
    expect(actions.location.select(store.getState())).toMatchObject({ fetchingCity: false, data: { city: 'Karachi' } });
  });
});

test('a place is named by the first part that is a town or an area around it', () => {
  const component = (long_name: string, ...types: string[]) => ({ long_name, types });
  const parts = [
    component('Mall Road', 'route'),
    component('Lahore District', 'administrative_area_level_2', 'political'),
    component('Lahore', 'locality'),
    component('Pakistan', 'country'),
  ];
  const place = (address_components: typeof parts) => placeOf({ status: 'OK', results: [{ address_components }] });
  // The order of the parts decides, not that of `CITY_TYPES`: the district stands before the town
  // here and wins, although 'locality' is the first type in that list.
  expect(place(parts)).toEqual({ city: 'Lahore District', country: 'Pakistan' });
  // Both names are undefined here, which `toEqual` treats as absent.
  expect(place(parts.slice(0, 1))).toEqual({});
  expect(placeOf({ status: 'OVER_QUERY_LIMIT' })).toBeUndefined();
});
