import { countFilters, openListing, visitListing } from './listingState';

const defaults = { sortType: 'trending', query: '', iprv: '0-50000', iai: -1 };

test('a listing opened again shows what it is opened with, and keeps its other filters', () => {
  const search = { query: 'tv', categoryId: '_all', sortType: 'trending', source: 'SEARCH' };
  const opened = openListing({ categoryId: 3, categoryName: 'Kitchen', initialPage: 3, iai: 7 }, defaults);
  expect(opened).toEqual({ categoryId: '3', categoryName: 'Kitchen', filters: { iai: 7 } });
  const searched = visitListing(opened, search, defaults);
  expect(searched).toMatchObject({ categoryId: '_all', filters: { query: 'tv', iai: 7, source: 'SEARCH' } });
  expect(countFilters(searched.filters)).toBe(2);

  const cleared = visitListing(searched, { query: '' }, defaults);
  expect(cleared.filters).not.toHaveProperty('query');
  expect(visitListing(cleared, search, defaults).filters.query).toBe('tv');
});

test('what a link may have written does no harm', () => {
  const params = { iprv: 'cheap', sortType: 'sideways', query: null, showFilter: true };
  expect(openListing(params, defaults)).toEqual({ categoryId: '_all', categoryName: 'All', filters: {} });
});
