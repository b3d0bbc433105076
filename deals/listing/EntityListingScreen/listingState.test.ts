import type { Fields } from '../../../platform/read';
import { applyFilter, categoryIndex, openListing, pageIndex, visitListing } from './listingState';

const categories = ['_all', 4, 5].map((id) => ({ id, name: String(id) }));
const places = (state: ReturnType<typeof openListing>) => [
  categoryIndex(state, categories),
  pageIndex(state, categories),
];

test.each<[Fields | undefined, [active: number, page: number]]>([
  [undefined, [0, 0]],
  [{ categoryId: 5, initialPage: 2 }, [2, 2]],
  [{ categoryId: 5 }, [2, 0]], // a link
  [{ categoryId: 7, initialPage: '9' }, [0, 2]],
])('%j opens category and page %j', (params, expected) => {
  expect(places(openListing(params))).toEqual(expected);
});

test('a further visit turns to its category and keeps the filters that it doesn’t name', () => {
  const open = openListing({ categoryId: 5, initialPage: 2, openNow: 'true', query: 'tea', source: 'SHORTCUT' });
  const next = visitListing(open, { categoryId: 4, query: 'pizza', sortType: 'trending', city: 'karachi' });
  expect(places(next)).toEqual([1, 1]);
  expect(next.filters).toEqual({ openNow: true, query: 'pizza' });
  expect(visitListing(next, { showSort: true })).toEqual({ ...next, sheet: 'sort' });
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
