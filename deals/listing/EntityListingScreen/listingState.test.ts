import type { Fields } from '../../../platform/read';
import { categoryIndex } from '../../common/categories';
import { applyFilter, openListing, visitListing, withoutFilter } from './listingState';

const categories = ['_all', 4, 5].map((id) => ({ id, name: String(id) }));
const page = (state: ReturnType<typeof openListing>) => categoryIndex(state.categoryId, categories);

test.each<[Fields | undefined, number]>([
  [undefined, 0],
  [{ categoryId: 5, initialPage: 2 }, 2],
  [{ categoryId: '5' }, 2], // a link brings the id as a text
  [{ categoryId: 5, initialPage: 1 }, 2], // the home's row had another order
  [{ categoryId: 7, initialPage: '9' }, 0],
])('%j opens page %j', (params, expected) => {
  expect(page(openListing(params))).toBe(expected);
});

test('a further visit turns to its category and keeps the filters that it doesn’t name', () => {
  const open = openListing({ categoryId: 5, initialPage: 2, openNow: 'true', query: 'tea', source: 'SHORTCUT' });
  const next = visitListing(open, { categoryId: 4, query: 'pizza', sortType: 'trending', city: 'karachi' });
  expect(page(next)).toBe(1);
  expect(next.filters).toEqual({ openNow: true, query: 'pizza' });
  expect(visitListing(next, { showSort: true })).toEqual({ ...next, sheet: 'sort' });
});

test('what no request can send is no filter', () => {
  const link = { utm_source: 'mail', tagIds: '4,15', openNow: 'true', ai: 3, df: 'UPTO', dv: '10-40' };
  expect(openListing(link).filters).toEqual({ openNow: true, ai: 3, df: 'UPTO', dv: '10-40' });
});

test.each([
  [{ openNow: false }, { ai: 3, query: 'tea' }],
  [{ ai: 0, query: '' }, { openNow: true }],
  [{ sortType: 'trending', sortOrder: 'desc' } as const, { openNow: true, ai: 3, query: 'tea', sortOrder: 'desc' }],
])('%j leaves %j', (changes, filters) => {
  const state = openListing({ openNow: true, ai: 3, query: 'tea' });
  expect(applyFilter(state, changes).filters).toEqual(filters);
});

test('the camera is by distance, whatever is taken off', () => {
  const state = openListing({ viewType: 'camera', query: 'tea', sortType: 'rating' });
  expect(applyFilter(state, { query: '', sortType: undefined }).filters).toEqual({ sortType: 'distance' });
});

const area = { description: 'Clifton', latitude: 24.8, longitude: 67 };

test.each<[Fields, object]>([
  [
    { sortType: 'discountPercentage', query: 'tea' },
    { sortType: 'discountPercentage', query: 'tea' },
  ],
  [
    { sortType: 'trending', query: 'tea' },
    { address: area, sortType: 'distance', query: 'tea' },
  ],
  [{ sortType: 'trending', query: '' }, {}],
  [{ openNow: true }, { address: area, sortType: 'distance', openNow: true }],
])('a list near an area that is opened with %j has the filters %j', (params, filters) => {
  const near = applyFilter(openListing(), { address: area, sortType: 'rating' });
  expect(visitListing(near, params).filters).toEqual(filters);
});

test.each([
  ['address', {}],
  ['query', {}],
  ['openNow', { sortType: 'distance' }],
])('without %s the order by distance is %j', (key, left) => {
  const set = { address: { address: area }, query: { query: 'tea' }, openNow: { openNow: true } }[key];
  const state = applyFilter(openListing(), { ...set, sortType: 'distance' });
  expect(withoutFilter(state, key).filters).toEqual(left);
});
