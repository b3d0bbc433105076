/*
 * Checks the path from filters to a query, and from there to its key and its request body. Both
 * results come from one query, so a filter that reaches one but not the other shows up as a
 * failure.
 */
import type { Filters } from '../../common/filters/query';
import { generateKey, rewardsBody, rewardsQuery } from './query';

/**
 * The fields expected when nothing narrows the list: null stands for no restriction.
 */
const anything = { categoryId: '_all', categoryIds: null, cardIds: null, city: null };
const anyPoints = { min: 0, max: 1_000_000 };

// Each row gives a name, a category, the filters, the expected key and the expected body.
test.each<[string, number | string, Filters, string, object]>([
  [
    'everything',
    '_all',
    {},
    '_all|trending|asc|||0|1000000',
    { ...anything, sortBy: 'trending', sortOrder: 'asc', pointsRange: anyPoints },
  ],
  [
    'a card’s products of a category, most points first',
    3,
    { sortType: 'maxPoints', rai: 7 },
    '3|maxPoints|desc|7||0|1000000',
    {
      ...{ categoryId: 3, categoryIds: [3], cardIds: [7], city: null },
      ...{ sortBy: 'points', sortOrder: 'desc', pointsRange: anyPoints },
    },
  ],
  [
    'a range of points, fewest first',
    '_all',
    { sortType: 'minPoints', prv: '500-2000' },
    '_all|minPoints|asc|||500|2000',
    { ...anything, sortBy: 'points', sortOrder: 'asc', pointsRange: { min: 500, max: 2000 } },
  ],
])('a list of %s has a place of its own and asks for nothing else', (_, categoryId, filters, key, body) => {
  const query = rewardsQuery(categoryId, filters);
  expect(generateKey(query)).toBe(key);
  expect(rewardsBody(query)).toEqual(body);
});

test('two cities of one name are not taken for each other', () => {
  // With Pakistan the key is "_all|trending|asc||Hyderabad, Pakistan|0|1000000"; just the country
  // differs for India.
  const keyIn = (country: string) =>
    generateKey(rewardsQuery('_all', { selectedCity: { city: 'Hyderabad', country } }));
  expect(keyIn('Pakistan')).not.toBe(keyIn('India'));
});
