/*
 * Pins down which links open which route with which parameters, and what a route shows in its
 * address.
 */
import { pathOf, urlExtractor } from './deepLinks';

// "100%" cannot be decoded, so it is matched as it stands and loses the sign when the path is
// cleaned. A repeated query name gives a list, and a name without a value gives null.
test.each([
  ['varnellife://notifications/15', 'notificationDetail', { notificationId: 15 }],
  ['varnellife://varnellife/products/7?tab=2&x=true', 'productDetail', { productId: 7, query: { tab: 2, x: true } }],
  ['varnellife://locator/Karachi City', 'locatorListing', { city: 'Karachi-City' }],
  ['varnellife://locator/Karachi%20City', 'locatorListing', { city: 'Karachi-City' }],
  ['varnellife://locator/100%', 'locatorListing', { city: '100' }],
  ['varnellife://', 'preference', {}],
  ['varnellife://home?a=1&a=b+c&d', 'home', { query: { a: [1, 'b c'], d: null } }],
])('%s opens %s', (url, routeName, params) => {
  expect(urlExtractor(url)).toEqual({ routeName, params });
});

// A path lacking its id, an unknown page and a text without ":/" all give null rather than an
// exception.
test.each(['varnellife://products/', 'varnellife://nowhere', 'https://host.example/products/12', 'nonsense', ''])(
  '%s opens nothing',
  (url) => expect(urlExtractor(url)).toBeNull(),
);

test('an address shows only what its path names', () => {
  const params = { productId: 7, password: 'secret' };
  expect(pathOf({ name: 'productDetail', params })).toBe('/products/7');
  expect(pathOf({ name: 'emailLogin', params })).toBe('/email-login');
});
