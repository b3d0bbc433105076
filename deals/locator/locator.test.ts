import { act, waitFor } from '@testing-library/react-native';
import { resetConfigs, setConfigs } from '../shell/configs';
import { setDefaultParams } from '../shell/defaultParams';
import { GoogleMapsService } from '../shell/googleMaps';
import { readRootLink } from '../shell/navigation/rootLinks';
import { startDetail } from '../shell/testing';
import { kindInFront, kindsOf } from './common/kinds';
import { useBranchSearch } from './inDeals/branchSearch';
import { useLocatorBranches } from './inDeals/locatorBranches';
import { useGeolocationCity } from './standalone/geolocationCity';
import { locatorScreens } from './standalone/routes';

const amenity = (amenityId: number) => ({ amenityId, amenityName: `Amenity ${amenityId}` });
const city = [98, 39, 42, 111].map(amenity);

afterEach(() => {
  resetConfigs();
  jest.useRealTimers();
});

test('the kinds of a city stand in the order of the configuration, their facilities in that of the city', () => {
  const shown = (ids: number[]) =>
    kindsOf(ids.map(amenity)).map(({ id, chips }) => [id, chips.map(({ amenityId }) => amenityId)]);
  expect(shown([111, 39, 42, 98])).toEqual([
    [98, [39, 42]],
    [39, [111]],
  ]);
  expect(shown([42, 39])).toEqual([[39, []]]);
  expect(kindInFront(kindsOf([amenity(39)]), 98)?.id).toBe(39);
  setConfigs({ locatorAmenities_v2: [{ id: 39, configsTitle: 'ATMs' }, { id: 42 }] });
  expect(kindsOf(city).map(({ title }) => title)).toEqual(['Amenity 98', 'ATMs', 'Amenity 42']);
});

test.each<[string, object | undefined]>([
  ['bank://karachi', { routeName: 'BranchListing', params: { city: 'karachi' } }],
  ['bank://search', { routeName: 'BranchListing', params: { city: 'search' } }],
  [
    'https://places.example/rahim yar khan/12?open=true',
    { routeName: 'BranchDetail', params: { city: 'rahim-yar-khan', branchId: 12, query: { open: true } } },
  ],
  ['bank://a/b/c', { routeName: 'NotFound', params: {} }],
  ['karachi', undefined],
])('the link %s', (link, target) => {
  expect(readRootLink(locatorScreens, link, 'places.example')).toEqual(target);
});

test('of quick choices the last is asked for, and what is known shows at once', async () => {
  const { use, store } = await startDetail();
  jest.useFakeTimers();
  const asked = jest.spyOn(global, 'fetch');
  const query = (...activeAmenities: number[]) => ({ activeAmenities, sortType: 'alphabetical', position: null });
  const { result, rerender, unmount } = use(useLocatorBranches, query(98));
  expect(result.current).toMatchObject({ fetching: true, data: [] });
  expect(asked).toHaveBeenCalledTimes(1); // the first list is asked for at once
  rerender(query(98, 39));
  act(() => jest.advanceTimersByTime(500));
  rerender(query(98, 42));
  act(() => jest.advanceTimersByTime(500));
  expect(asked).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(200));
  jest.useRealTimers();
  await waitFor(() => expect(result.current.fetching).toBe(false));
  const found = result.current.data;
  expect(found.length).toBeGreaterThan(0);
  expect(asked.mock.calls.map(([, init]) => JSON.parse(String(init?.body))['7WdpTO'])).toEqual([[98], [42, 98]]);

  rerender(query(42, 98));
  expect(result.current).toMatchObject({ fetching: false, data: found });
  act(() => void store.dispatch({ type: 'app/Location/RESET' }));
  expect(result.current.data).toEqual([]);

  jest.useFakeTimers();
  asked.mockClear();
  rerender(query(39));
  unmount();
  jest.advanceTimersByTime(5000);
  expect(asked).not.toHaveBeenCalled();
});

test('the city of a position is looked for in the country of that position', async () => {
  const { use } = await startDetail();
  setDefaultParams({ country: 'Pakistan' });
  const asked = jest.spyOn(global, 'fetch');
  const address_components = [
    { long_name: 'Hyderabad', types: ['locality'] },
    { long_name: 'India', types: ['country'] },
  ];
  jest
    .spyOn(GoogleMapsService, 'reverseGeocode')
    .mockResolvedValue({ status: 'OK', results: [{ address_components }] });
  const { result } = use(useGeolocationCity, { latitude: 17.38, longitude: 78.48 });
  await waitFor(() => expect(result.current.data).toMatchObject({ city: 'Hyderabad', country: 'India' }));
  expect(JSON.parse(String(asked.mock.lastCall?.[1]?.body))).toMatchObject({ n4ja3s: 'India' });
});

test('a text that was found in one city is searched for again in the next', async () => {
  const { use, store } = await startDetail();
  const { result, rerender } = use(({ typed }: { typed: string }) => useBranchSearch(typed), { typed: ' saddar' });
  await waitFor(() => expect(result.current.data.length).toBeGreaterThan(0), { timeout: 3000 });
  rerender({ typed: 'saddar ' });
  expect(result.current.fetching).toBe(false);
  const lahore = { city: 'Lahore', country: 'Pakistan', latLng: [] };
  act(() => void store.dispatch({ type: 'app/Location/SET_CITY_SUCCESS', payload: lahore }));
  await waitFor(() => expect(result.current).toMatchObject({ fetching: false, data: [] }));
});
