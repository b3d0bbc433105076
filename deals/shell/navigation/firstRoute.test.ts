/*
 * Checks where the stack begins: `readStartLink` parses the link, `withSettledCity` replaces its
 * city by the one the server knows, and `chooseFirstRoute` weighs the result against the current
 * city. The last test covers the configured first route, which `startAtHome` applies through a
 * reset.
 */
import './routes';
import { resetConfigs, setConfigs } from '../configs';
import { type InitialProps, setInitialProps } from '../initialProps';
import { chooseFirstRoute, readStartLink, startAtHome, withSettledCity } from './firstRoute';

const lahore = { city: 'Lahore', cityUrl: 'lahore', latLng: [] };
/**
 * The link's city is not handed on to the screen as a parameter.
 */
const entity = { routeName: 'entityDetail', params: { entityId: 12, entityName: 'x' } };

// 'device' in place of a city fits whichever is current, but there must be one. A link to a
// different city leads to the selection. `/improve/7` opens without a city, whereas
// `/user/redemptions` needs one although its path names none.
test.each<[string, InitialProps, object, object]>([
  ['no city', {}, { latLng: [] }, { routeName: 'locations' }],
  ['the city chosen before', { initialRoute: '/' }, lahore, { routeName: 'home' }],
  ['a link that leads nowhere', { initialRoute: 'brisko://a/b/c' }, lahore, { routeName: 'home' }],
  ['a link to the city', { initialRoute: 'brisko://lahore/detail/12/x' }, lahore, entity],
  ['a link to another city', { initialRoute: 'brisko://quetta/detail/12/x' }, lahore, { routeName: 'locations' }],
  ['a link to any city', { initialRoute: 'brisko://device/detail/12/x' }, lahore, entity],
  ['a link to any city, without one', { initialRoute: 'brisko://device' }, { latLng: [] }, { routeName: 'locations' }],
  [
    'a link without a city',
    { initialRoute: 'brisko://improve/7' },
    { latLng: [] },
    { routeName: 'helpUsImprove', params: { entityId: 7 } },
  ],
  [
    'what was redeemed, without a city',
    { initialRoute: 'brisko://user/redemptions' },
    { latLng: [] },
    { routeName: 'locations' },
  ],
  ['food ordering', { type: 'foodOrdering', userId: 'u' }, lahore, { routeName: 'transactionListing' }],
])('%s', (_, props, current, route) => {
  // `props` comes last so that a row can replace the type, as the one for food ordering does.
  setInitialProps({ type: 'deals', ...props });
  expect(chooseFirstRoute(current as never, readStartLink(props.initialRoute))).toEqual(route);
});

test('a link’s city counts as the server spells it, and one that it doesn’t know as any', () => {
  setInitialProps({ type: 'deals' });
  const link = readStartLink('brisko://Lahor/detail/12/x');
  // 'Lahor' alone would differ from the current 'lahore'; once settled they are equal and the
  // entity opens.
  expect(link && chooseFirstRoute(lahore, withSettledCity(link, 'lahore'))).toEqual(entity);
  // Without a server spelling the link behaves like one to 'device': selection when no city is
  // current, else the entity.
  const unknown = link && withSettledCity(link, undefined);
  expect(chooseFirstRoute({ latLng: [] }, unknown)).toEqual({ routeName: 'locations' });
  expect(chooseFirstRoute(lahore, unknown)).toEqual(entity);
});

// A name that is not in the table, such as 'saerch', falls back to 'home'. Parameters given
// without a name are kept and go to 'home'.
test.each([
  [undefined, { name: 'home' }],
  ['search', { name: 'search' }],
  ['saerch', { name: 'home' }],
  [
    { name: 'entityListing', params: { categoryId: 5 } },
    { name: 'entityListing', params: { categoryId: 5 } },
  ],
  [{ params: { a: 1 } }, { name: 'home', params: { a: 1 } }],
])('where the first route is configured as %j the stack begins at %j', (stores, route) => {
  setInitialProps({ type: 'deals' });
  setConfigs({ INITIAL_ROUTE: { stores } });
  const reset = jest.fn();
  startAtHome({ reset }, 'stores');
  // Comes before the expectation, so that a failing one doesn't leave this configuration behind
  // for later tests.
  resetConfigs();
  expect(reset).toHaveBeenCalledWith({ index: 0, routes: [route] });
});
