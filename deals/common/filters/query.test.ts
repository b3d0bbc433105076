/*
 * Pins down how filters are kept, counted, read from a link and made ready for a request. The
 * cases follow the order of use: `readFilters` takes in raw parameters, `appliedFilters` drops
 * defaults, and `refineQuery` shapes the rest.
 */
import { appliedFilters, countFilters, defaultFilters, type Filters, readFilters, refineQuery } from './query';

// `UPTO` takes a range and `BOGO` doesn't, so "10-40" counts as a second filter only for the
// former.
test.each<[Filters, string[], number]>([
  [defaultFilters, [], 0],
  [{ sortType: 'distance' }, ['sortType'], 0],
  [{ openNow: true, sortType: 'rating' }, ['openNow', 'sortType'], 1],
  [{ activeAmenityIds: [], address: null, dv: '10-40' }, [], 0],
  [{ df: 'BOGO', dv: '10-40' }, ['df'], 1],
  [{ df: 'UPTO', dv: '10-40' }, ['df', 'dv'], 2],
  [{ brandId: 5, query: undefined }, ['brandId'], 1],
])('of %j count %j', (filters, applied, count) => {
  // The comparison covers the order of the names too, which is the order of the given filters.
  expect(Object.keys(appliedFilters(filters))).toEqual(applied);
  expect(countFilters(appliedFilters(filters))).toBe(count);
});

test('a link’s parameters become filters of the right kind; what is none stays out', () => {
  const params = {
    openNow: 'true',
    selfDeal: 'no',
    query: 7,
    branchName: 1947,
    sortType: 'cheapest',
    address: 'Clifton',
    df: 3,
    dv: 'much',
    prv: '5-40',
    city: null,
  };
  // `sortType`, `address` and `dv` are missing because their readers reject the values. `colour`
  // has no reader and passes unchanged.
  expect(readFilters({ ...params, colour: 'red' })).toEqual({
    openNow: true,
    selfDeal: false,
    query: '7',
    branchName: '1947',
    df: 3,
    prv: '5-40',
    colour: 'red',
  });
});

test('tag ids of a link become numbers', () => {
  expect(refineQuery({ tagIds: '4,15' })).toEqual({ sortType: 'trending', tagIds: [4, 15] });
});
