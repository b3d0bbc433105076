/*
 * Checks which route and parameters readRootLink finds for a link, with numbers and booleans read
 * from their text, so that '034' arrives as 34.
 */
import { readRootLink } from '../shell/navigation/rootLinks';
import { carFinanceRoutes } from './routes';

test.each<[string, string, object]>([
  ['bank://car/12/034', 'CarDetail', { carId: 12, carVariantId: 34 }],
  ['bank://recommend/budget', 'BudgetCalculator', {}],
  ['bank://car-search?price=5&new=true&name=Lume', 'CarSearch', { query: { price: 5, new: true, name: 'Lume' } }],
  ['bank:/car/12/34', 'NotFound', {}], // its first part is taken for the host
  ['bank://nowhere/at/all', 'NotFound', {}],
])('%s leads to %s', (link, routeName, params) => {
  expect(readRootLink(carFinanceRoutes, link)).toEqual({ routeName, params });
});

// Without a scheme the result is undefined, whereas an unknown link that has one gives NotFound.
test('what is no link leads nowhere', () => {
  expect(readRootLink(carFinanceRoutes, '/car/12/34')).toBeUndefined();
});
