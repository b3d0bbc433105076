/*
 * Checks which route and parameters `urlExtractor` reads from a link, and that the table it
 * searches follows the type of the running start.
 */
import './routes';
import { setInitialProps } from '../initialProps';
import { urlExtractor } from './deepLinks';

// Query values override those of the path, so `entityId` 15 replaces 12. '007' becomes 7, while
// '12abc' is no number and stays text. 'gallery' is taken for a city because `/:city` precedes
// `/gallery` in the table.
test.each([
  [
    'brisko://karachi/detail/12/some-place',
    'entityDetail',
    { city: 'karachi', entityId: 12, entityName: 'some-place' },
  ],
  [
    'brisko://lahore/detail/007/Cafe No. 1 (Gulberg)',
    'entityDetail',
    { city: 'lahore', entityId: 7, entityName: 'Cafe-No-1-Gulberg' },
  ],
  [
    'brisko://karachi/detail/12/x?entityId=15&ids=1&ids=2&note=a+b',
    'entityDetail',
    { city: 'karachi', entityId: 15, entityName: 'x', ids: ['1', '2'], note: 'a b' },
  ],
  ['brisko://gallery', 'home', { city: 'gallery' }],
  ['brisko://locations', 'locations', {}],
  ['brisko:/lahore/deal/redeem', 'dealRedemption', { city: 'lahore' }],
  ['brisko://12abc/search', 'search', { city: '12abc' }],
])('%s leads to %s', (link, routeName, params) => {
  setInitialProps({ type: 'deals' });
  expect(urlExtractor(link)).toEqual({ routeName, params });
});

// 'karachi/search' lacks the ':/' that an address follows; null throws inside and is caught there.
test.each(['', '/', 'karachi/search', 'brisko://', 'brisko://lahore!/search', 'brisko://a/b/c/d/e/f/g/h', null])(
  '%s leads nowhere',
  (link) => {
    setInitialProps({ type: 'deals' });
    expect(urlExtractor(link as string)).toBeUndefined();
  },
);

test('links belong to the kind of start', () => {
  setInitialProps({ type: 'rewards' });
  expect(urlExtractor('brisko://product/5')).toEqual({ routeName: 'productDetail', params: { productId: 5 } });
  setInitialProps({ type: 'foodOrdering' });
  expect(urlExtractor('brisko://lahore')).toBeUndefined();
});
