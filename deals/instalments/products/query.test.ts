/*
 * Checks how filters become a list key and a request body, and which plan set a card gets.
 */
import type { Filters } from '../../common/filters/query';
import { plansFor } from '../productPlans/plans';
import { generateKey, instalmentBody, instalmentQuery } from './query';

/**
 * The part of the body that is sent even when no filter is chosen. The rows below add to it or
 * override it.
 */
const always = { sortOrder: 'asc', sortBy: 'trending', monthlyPaymentRange: { min: 0, max: 50000 }, query: '' };

// In the first key the empty search text and the null values are missing, and 0-50000 stands twice
// because the query holds it as both iprv and paymentRange. Category 12 adds "12" before the last
// part.
test.each<[string, number | string, Filters, string, object]>([
  ['all', '_all', {}, 'trending|asc|0-50000|-1|_all|0-50000', always],
  ['a category', 12, {}, 'trending|asc|0-50000|-1|_all|12|0-50000', { ...always, categoryIds: [12] }],
  [
    'all filters at once',
    '_all',
    { sortType: 'name', iprv: '5000-20000', query: 'tv', iai: 7, brandId: 3 },
    'name|asc|5000-20000|tv|7|3|7|3|5000-20000',
    {
      ...always,
      ...{ sortBy: 'name', monthlyPaymentRange: { min: 5000, max: 20000 }, query: 'tv' },
      ...{ cardIds: [7], manufacturerIds: [3] },
    },
  ],
  [
    'a city',
    '_all',
    { selectedCity: { city: 'Lahore' } },
    'trending|asc|0-50000|-1|_all|Lahore|0-50000',
    { ...always, city: 'Lahore' },
  ],
])('a list of %s has a place of its own and asks for nothing else', (_, categoryId, filters, key, body) => {
  const query = instalmentQuery(categoryId, filters);
  expect(generateKey(query)).toBe(key);
  expect(instalmentBody(query)).toEqual(body);
});

/**
 * The id -1 marks the plans for any card. The first row puts them ahead of the card's own, to show
 * that the order of the sets doesn't matter.
 */
const [ofSeven, ofAny] = [7, -1].map((cardId) => ({ cardId, plans: [] }));
test.each([
  [7, [ofAny, ofSeven], ofSeven],
  [9, [ofSeven, ofAny], ofAny],
  [9, [ofSeven], undefined],
])('card %i gets its own plans, else those for any card', (cardId, sets, expected) => {
  expect(plansFor(sets as never, cardId)).toBe(expected);
});
