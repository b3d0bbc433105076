/*
 * Checks both catalogues and the application for instalments through a client started anew in each
 * test. The table sends one body per row and compares what its reader draws from the products with
 * the expected value.
 */
import { startClient } from './testing';

type Product = { id: number; name: string; points: { cardId: number; points: number }[] };

const REWARDS = 'rewards/api/v1/products/_all';
const INSTALMENTS = 'main/installment-api/v1/product/_all';

test.each<[string, string, object, (rows: Product[]) => unknown, unknown]>([
  [
    'only what a card’s points buy, the cheapest first',
    REWARDS,
    { cardIds: [8], sortBy: 'points', sortOrder: 'asc' },
    (rows) => {
      const costs = rows.map((one) => one.points.find(({ cardId }) => cardId === 8)?.points ?? Number.NaN);
      // At least four rows are asked for, so an empty answer cannot pass. A product without points
      // for card 8 becomes NaN, which fails the comparison with its neighbour.
      return costs.length > 3 && costs.every((cost, at) => at === 0 || cost >= (costs[at - 1] ?? 0));
    },
    true,
  ],
  ['what lies in a range of points', REWARDS, { pointsRange: { min: 0, max: 10 } }, (rows) => rows.length, 0],
  ['25 products by instalments', INSTALMENTS, {}, (rows) => rows.length, 25],
  [
    'by the beginnings of words',
    INSTALMENTS,
    { query: 'vis tv' },
    (rows) => rows.map((one) => one.name).sort(),
    ['Luma Vista 43', 'Luma Vista 55'],
  ],
  [
    'what can be paid in small parts',
    INSTALMENTS,
    { monthlyPaymentRange: { min: 0, max: 1000 } },
    (rows) => rows.map((one) => one.name),
    ['Zephra Drift Fan', 'Noorsa Glide Iron'],
  ],
])('the catalogue gives %s', async (_, path, body, read, expected) => {
  // The high limit keeps paging from cutting the lists that are counted.
  const { answer } = await startClient().post(path, { limit: 100, ...body });
  expect(read(answer.data.products)).toEqual(expected);
});

test('an application needs a plan that the card has, and everything about the customer', async () => {
  const { post } = startClient();
  // The spread comes last and replaces whole fields, so a user with only a name loses email, phone
  // and cnic too.
  const apply = async (more: object) => {
    const user = { name: 'Sana', email: 'sana@example.com', phone: '0300-1234567', cnic: '4210100000089' };
    const body = { productId: 8001, cardId: 5, tenure: 12, user, ...more };
    return (await post('main/installment-api/v1/product/apply', body)).http;
  };
  expect(await apply({})).toBe(200);
  expect(await apply({ tenure: 7 })).toBe(400);
  expect(await apply({ user: { name: 'Sana' } })).toBe(400);
});
