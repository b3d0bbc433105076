/*
 * Sends requests through a test client and checks which branches, branch kinds and ride prices
 * come back. The first two tables ask for a chain or the partner bank in several cities, and the
 * last test calls the ride partner's address directly. Each case starts a client of its own.
 */
import { startClient } from './testing';

const BRANCHES = 'taxxaafkrtfjsypawcbikicjkjp_pgohpmjfrrkgnohmmg3';
const KINDS = 'O9ogdPVuAx9MTIuQw8vIkbjFZ7j1mG0';
const inCity = (city: string) => ({ city, country: 'Pakistan' });
/**
 * This chain has 23 branches in Karachi, the number that the cases below count on.
 */
const chain = { ...inCity('Karachi'), entityId: 2007 };
/**
 * The high limit puts all of the bank's branches on one page, so that their names can be counted.
 */
const bank = { ...inCity('Karachi'), entityId: 'me', limit: 1000 };

type Row = { id: number; name: string; distance?: string; branchOpenNow: string; amenityCount: number };
type List = { branches: Row[]; totalBranches: number };

// Each row holds a title, the request, what to read from the list and the value expected. An
// offset of 20 leaves 3 of 23 branches on the page while the total stays 23. A limit of 30 fetches
// them all, and a set of 23 then proves that no id or name comes twice.
test.each<[string, object, (list: List) => unknown, unknown]>([
  ['the last page of a chain', { ...chain, offset: 20 }, (one) => [one.branches.length, one.totalBranches], [3, 23]],
  ['a chain’s ids', { ...chain, limit: 30 }, (one) => new Set(one.branches.map(({ id }) => id)).size, 23],
  ['a chain’s names', { ...chain, limit: 30 }, (one) => new Set(one.branches.map(({ name }) => name)).size, 23],
  ['one branch', { ...chain, branchId: 3 }, (one) => one.branches.map(({ id }) => id), [3]],
  [
    'the open ones',
    { ...chain, openNow: true, limit: 30 },
    (one) => one.totalBranches < 23 && one.branches.every(({ branchOpenNow }) => branchOpenNow === 'true'),
    true,
  ],
  ['no distance without a position', chain, (one) => one.branches.some(({ distance }) => distance), false],
  ['the bank', bank, (one) => new Set(one.branches.map(({ name }) => name)).size, 60],
  ['the bank in Lahore', { ...bank, ...inCity('Lahore') }, (one) => one.totalBranches, 12],
  ['the bank where it is not', { ...bank, ...inCity('Rahim Yar Khan') }, (one) => one.totalBranches, 0],
  ['branches with a cash machine', { ...bank, amenityIds: [98, 39] }, (one) => one.totalBranches < 38, true],
])('the list gives %s', async (_, body, read, expected) => {
  const { main } = startClient();
  expect(read((await main(BRANCHES, body)).answer)).toEqual(expected);
});

// The first flag stands for kind 98, a branch, and the second for kind 39, a cash machine.
test.each([
  ['Karachi', [true, true]],
  ['Multan', [true, false]],
  ['Hyderabad', [false, true]],
  ['Rahim Yar Khan', [false, false]],
])('in %s the bank has branches and cash machines: %j', async (city, expected) => {
  const { main } = startClient();
  const kinds: number[] = (await main(KINDS, { ...inCity(city), limit: 20 })).answer.map(
    (one: { amenityId: number }) => one.amenityId,
  );
  expect([kinds.includes(98), kinds.includes(39)]).toEqual(expected);
});

test('the ride partner asks for its token, and drives in some cities alone', async () => {
  const { fetch } = startClient();
  const prices = async (start: string, token = 'sandbox-rides') => {
    // The destination stays the same, so only the start and the token decide the outcome.
    const way = `${start}&end_latitude=24.8&end_longitude=67.05`;
    const response = await fetch(`http://localhost/brisko/rides/v1.2/estimates/price?${way}`, {
      headers: { Authorization: `TOKEN ${token}` },
    });
    const { prices: list, message } = await response.json();
    // An empty list counts as 0; the message is read only when there is no list at all.
    return list?.length ?? message;
  };
  expect(await prices('start_latitude=24.86&start_longitude=67')).toBe(4);
  expect(await prices('start_latitude=25.39&start_longitude=68.35')).toBe(0);
  // This start lies more than six degrees of latitude from the destination, so a message about a
  // limit is expected instead of prices.
  expect(await prices('start_latitude=31.5&start_longitude=74.3')).toMatch(/exceeds/);
  expect(await prices('start_latitude=24.86&start_longitude=67', 'x')).toMatch(/credentials/);
});
