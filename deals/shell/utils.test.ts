import {
  abbreviateNumber,
  allClosed,
  convertToUrlString,
  isEntityOnline,
  mergeDeepArray,
  nameFromLink,
  pushInArray,
} from './utils';

test.each([
  [5, '5'],
  [7, '7'],
  [99, '99'],
  [100, '0.1k'],
  [999, '1k'],
  [1450, '1.5k'],
  [99_999, '100k'],
  [123_456, '0.12m'],
  [1_500_000, '1.5m'],
  [0, '0'],
])('%d is abbreviated as %s', (value, text) => expect(abbreviateNumber(value)).toBe(text));

test('a name from a link reads as a name, also when it is a number', () => {
  expect(['Saffron-Angan', 1947, undefined].map(nameFromLink)).toEqual(['Saffron Angan', '1947', '']);
});

test('names in links hold neither blanks nor slashes', () => {
  expect(['Rahim Yar Khan', 'A/B City', 'Köln', '', null].map(convertToUrlString)).toEqual([
    'rahim-yar-khan',
    'ab-city',
    'k%C3%B6ln',
    '',
    '',
  ]);
});

test('a place is closed when no day is open', () => {
  const closed = { monday: 'Closed', tuesday: '12:00AM-12:00AM' };
  expect([allClosed(), allClosed({}), allClosed(closed)]).toEqual([true, true, true]);
  expect(allClosed({ ...closed, wednesday: '9:00AM-6:00PM' })).toBe(false);
  expect([isEntityOnline({ onlineServiceAvailable: true, totalBranches: 3 })]).toEqual([false]);
});

test('lists merge by a key', () => {
  const incoming = [{ id: 2, b: 2 }, { id: 3 }];
  expect(mergeDeepArray<object & { id: number }>([{ id: 1 }, { id: 2 }], incoming, 'id')).toEqual([
    { id: 1 },
    { id: 2, b: 2 },
    { id: 3 },
  ]);
  const preferences = [{ key: 'a', value: 1 }];
  pushInArray(preferences, { key: 'a', value: 2 }, 'key');
  expect(pushInArray(preferences, { key: 'b', value: 3 }, 'key')).toEqual([
    { key: 'a', value: 2 },
    { key: 'b', value: 3 },
  ]);
});
