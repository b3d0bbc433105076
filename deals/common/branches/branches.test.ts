/*
 * Checks the plain functions beneath the branch components: how hours are worded, how incomplete
 * records are read and how ride links are built. Nothing is rendered and no server is asked.
 */
import { readHours } from './hours';
import { readBranch, readListedBranch } from './record';
import { getLinks } from './rides/links';

// The two special cases match the exact text only. The last row shows the result: "Closed" is no
// special case, so it is passed on as an ordinary line.
test.each([
  [undefined, 'closed'],
  ['', 'closed'],
  ['12:00AM-12:00AM', 'closed'],
  ['12:00AM-11:59PM', 'allDay'],
  ['09:00AM-05:00PM', { lines: '09:00AM - 05:00PM' }],
  ['09:00AM-01:00PM~02:00PM-06:00PM', { lines: '09:00AM - 01:00PM\n02:00PM - 06:00PM' }],
  ['Closed', { lines: 'Closed' }],
])('the hours %j read %j', (ranges, read) => {
  expect(readHours(ranges)).toEqual(read);
});

// Numbers sent as text are converted, and gaps get an empty text or 0. toEqual ignores undefined
// properties, so the missing amenityCount need not be listed.
test('a record is read as far as it goes', () => {
  const days = { Monday: '09:00AM-05:00PM', Sunday: null };
  expect(readBranch({ id: '7', name: null, latitude: '24.8', everyDayTimngs: days, amenities: null })).toEqual({
    id: 7,
    name: '',
    address: '',
    latitude: 24.8,
    longitude: 0,
    everyDayTimngs: { Monday: '09:00AM-05:00PM', Sunday: '' },
    amenities: {},
  });
  expect(readBranch({ name: 'Saddar' })).toBeUndefined();
  expect([readListedBranch({ id: 1 }), readListedBranch({ id: 1, address: 'Mall Road' })?.address]).toEqual([
    undefined,
    'Mall Road',
  ]);
});

const home = { latitude: 24.8, longitude: 67.1, nickname: 'Your Location' };
/**
 * Holds characters with a meaning in a query. The expected text encodes "&", "#" and "+", but
 * keeps the comma and "=".
 */
const shop = { latitude: 24.9, longitude: 67, nickname: 'Tea & Co - Saddar #2', formatted_address: '3+4 Café Rd, S=1' };
const pickup = 'pickup[latitude]=24.8&pickup[longitude]=67.1&pickup[nickname]=Your%20Location';
const dropOff =
  'dropoff[latitude]=24.9&dropoff[longitude]=67&dropoff[nickname]=Tea%20%26%20Co%20-%20Saddar%20%232&dropoff[formatted_address]=3%2B4%20Caf%C3%A9%20Rd,%20S=1';

// The third column is only the middle of the query. In the last case my_location replaces the
// pickup's coordinates, although pickupLocation is passed there too.
test.each([
  ['a trip', { dropoffLocation: shop }, `${pickup}&${dropOff}`],
  ['a trip without a goal', {}, pickup],
  [
    'a trip from here',
    { useCurrentLocation: true, brandingText: 'Go', partnerDeeplink: 'deals://x' },
    'pickup=my_location&link_text=Go&partner_deeplink=deals://x',
  ],
])('the links of %s', (_, more, middle) => {
  const links = getLinks({ clientId: 'c1', pickupLocation: home, ...more }, [{ product_id: 'a' }, { product_id: 'b' }]);
  const query = `?clientId=c1&action=setPickup&${middle}&product_id=`;
  expect(links).toEqual(
    ['a', 'b'].map((id) => ({
      product_id: id,
      deepLink: `uber://${query}${id}`,
      universalLink: `https://m.uber.com/ul/${query}${id}`,
    })),
  );
});
