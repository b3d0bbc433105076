import { getConfigs, getConfigsByKeys, getInitialRoute, getTemplate, isDisabledFeature, setConfigs } from './configs';
import { getDefaultParams, locationParams, setDefaultParams } from './defaultParams';
import {
  enableAuthentication,
  enableRedemption,
  enableTransaction,
  forceAuthentication,
  getParentType,
  type InitialProps,
  setInitialProps,
  showLogin,
} from './initialProps';

const customer = { userId: 'u1', enableRedemption: true };

test.each<[InitialProps, string | undefined, string]>([
  [{}, undefined, ''],
  [{ type: 'hotelBooking', ...customer }, 'transaction', 'transaction authentication forced'],
  [{ type: 'stores', ...customer }, 'stores', 'forced'],
  [{ type: 'deals', ...customer }, 'deals', 'redemption authentication forced'],
  [{ type: 'deals', enableRedemption: true, userId: '' }, 'deals', 'login'],
  [{ type: 'deals', userId: 'u1' }, 'deals', ''],
  [{ type: 'parking', ...customer } as never, 'parking', 'forced'],
])('what a start with %j allows', (props, parentType, allowed) => {
  setInitialProps(props);
  const answers = {
    redemption: enableRedemption(),
    transaction: enableTransaction(),
    authentication: enableAuthentication(),
    forced: forceAuthentication(),
    login: showLogin(),
  };
  expect(getParentType()).toBe(parentType);
  expect(Object.entries(answers).flatMap(([name, isAllowed]) => (isAllowed ? name : []))).toEqual(
    allowed.split(' ').filter(Boolean),
  );
});

test('a configuration replaces whole values, and what it leaves out stays', () => {
  expect(getConfigs('templates.screen', 'default')).toBe('default');
  setConfigs({ templates: { screen: 'dovrin' }, rewardsDomain: '/rewards/', disabledFeatures: [7, 'reviews'] });
  setConfigs({
    locatorAmenities_v2: [
      { id: 39, showTiming: true, configsTitle: 'Cash points' },
      { id: 98, filters: null as never },
      { id: 7 },
    ],
  });
  setConfigs({ locatorAmenities_v2: { id: 39 } as never });
  expect(getConfigs('templates')).toEqual({ screen: 'dovrin' });
  expect(getTemplate('screen')).toBe('dovrin');
  expect(getConfigsByKeys(['rewardsDomain', 'to'])).toEqual({ rewardsDomain: '/rewards/', to: undefined });
  expect([isDisabledFeature('reviews'), isDisabledFeature(7), isDisabledFeature('7')]).toEqual([true, true, false]);
  expect(getConfigs('locatorAmenities_v2')).toEqual([
    { id: 98, filters: null, showTiming: true },
    { id: 39, filters: [111], showTiming: true, configsTitle: 'Cash points' },
    { id: 7 },
  ]);
  expect([getInitialRoute('deals'), getInitialRoute('carFinance')]).toEqual(['home', {}]);
});

test('default parameters belong to their start alone', () => {
  const configuration = {
    country: 'Pakistan',
    sdkLevel: 6,
    transactionConfigs: { foodOrdering: { amenityIds: [3] } },
  };
  const paramsOf = (props: InitialProps) => {
    setInitialProps(props);
    setDefaultParams(configuration);
    return getDefaultParams();
  };
  const shared = { language: 'en', country: 'Pakistan' };
  expect(paramsOf({ type: 'deals', ...customer })).toEqual({ ...shared, sdkLevel: 6 });
  expect(paramsOf({ type: 'stores', ...customer })).toEqual({ ...shared, availability: true });
  expect(paramsOf({ type: 'carFinance' })).toEqual({ ...shared, entityCalculatorId: 1 });
  expect(paramsOf({ type: 'foodOrdering' })).toEqual({ ...shared, moduleAmenityIds: [3] });
  expect(paramsOf({ type: 'deals' })).toEqual(shared);
});

test('a request is made for the device’s position, else for the city’s', () => {
  const lahore = { city: 'Lahore', country: 'Pakistan', latitude: 31.5, longitude: 74.3 };
  expect(locationParams({ ...lahore, latLng: [24.8, 67] })).toMatchObject({ lat: 24.8, long: 67 });
  expect(locationParams({ ...lahore, latLng: [] })).toMatchObject({ lat: 31.5, long: 74.3 });
  expect(locationParams({ city: 'Lahore' }, false)).toMatchObject({ lat: 0, long: 0, country: 'Pakistan' });
  expect(() => locationParams({ city: 'Lahore' })).toThrow('Missing city country');
});
