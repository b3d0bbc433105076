/*
 * Checks the car finance services through the test client: their configuration, the pictures, the
 * search filters and the suggestions for a budget. The expected numbers are counted from the
 * catalogue's data, so a new variant or another price there can change them.
 */
import { toWire } from '../../../deals/shell/bodyKeys';
import { CAR_CLIENT } from '../data/configuration';
import { startClient } from '../testing';
import { FRAMES } from './data';

const cars = (path: string, body: object) => startClient().post(`cars/sdk-api/v1/${path}`, body);

test('car finance has a configuration of its own', async () => {
  const { post } = startClient();
  // The same endpoint answers for both ids; only the car client's answer may name a car finance
  // domain.
  const ask = async (id: string) => (await post('main/ohmhs0d1yfpqs66lgjqqyztexpl', toWire({ id }))).answer;
  expect(await ask(CAR_CLIENT)).toMatchObject({ carFinanceDomain: 'http://localhost/brisko/cars' });
  expect((await ask('sandbox')).carFinanceDomain).toBeUndefined();
});

test('every picture that the catalogue names is there', async () => {
  const { fetch, post } = startClient();
  // The limit of 100 is well above the 18 variants, so one page names all ten models.
  const all = (await post('cars/sdk-api/v1/manufacturer/car/variant/search', { limit: 100, filters: {} })).answer;
  const carIds = [...new Set<number>(all.records.map((one: { carId: number }) => one.carId))];
  const sets = await Promise.all(
    carIds.map(async (carId) => (await post('cars/sdk-api/v1/manufacturer/car/rich-content', { carId })).answer),
  );
  // A model without pictures answers with an empty object and adds nothing here.
  const lists = sets.flatMap((set) => Object.values<{ pathUrl: string }[]>(set));
  const addresses = [...new Set(lists.flat().map((one) => one.pathUrl))];
  // Collecting the addresses makes a failure show which pictures are missing.
  const missing = [];
  for (const address of addresses) if ((await fetch(address)).status !== 200) missing.push(address);
  expect(missing).toEqual([]);
  expect(sets.some((set) => set['360']?.length === FRAMES)).toBe(true);
});

// Variant 1012 is the second one of model 101. From 9,000,000 up, the automatic ones cost
// 9,400,000, 9,850,000 and 9,990,000.
test.each([
  [{ queryCompleteName: 'lume' }, 3],
  [{ carIds: [101], ids: [1012] }, 1],
  [{ gtePrice: 9_000_000, transmissionType: 'automatic' }, 3],
  [{ lteEngineDisplacement: 700, gteEngineDisplacement: 600 }, 5], // two small ones and the electric ones
  [{ queryCompleteName: 'no such car' }, 0],
])('new cars for %j', async (filters, total) => {
  expect((await cars('manufacturer/car/variant/search', { filters })).answer.total).toBe(total);
});

test('cars are suggested that the budget pays for', async () => {
  const budget = { tenure: 5, customerDeposit: 1_067_000, monthlyInstallment: 50_000 };
  const { records } = (await cars('calculator/suggest/car/plan', { ...budget, limit: 100 })).answer;
  // The dearest one that the deposit and the largest loan pay for.
  expect(Math.max(...records.map((one: { carVariantPrice: number }) => one.carVariantPrice))).toBe(3_000_000);
  // With 1000 a month nothing is suggested, not even the variant for 1,000,000, which costs less
  // than the deposit.
  expect((await cars('calculator/suggest/car/plan', { ...budget, monthlyInstallment: 1000 })).answer.total).toBe(0);
});
