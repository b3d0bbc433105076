/*
 * Mounts the hooks that load places, card deals and brand offers and checks what they return as
 * well as what they send. The hook tests start with startDetail, which gives a way to mount a
 * hook, the requests made to a path, a switch for how a path answers, and the store. Counting
 * requests matters as much as reading results, since two hooks that share one answer differ from
 * two that ask separately only in that count. The small helpers for branches, texts and redemption
 * counts are called directly with plain values.
 */
import { act, waitFor } from '@testing-library/react-native';
import { useAssociatedDeals } from '../common/deals/associatedDeals';
import { withRedemption } from '../common/deals/associatedDeals/redeemed';
import { readDeal } from '../common/deals/record';
import { useSelfDeals } from '../common/deals/selfDeals';
import { useEntity } from '../common/entities/entity';
import { firstBranchOf, listed } from '../common/entities/record';
import { usePlace } from '../common/entities/usePlace';
import { VERIFY_SUCCESS } from '../shell/dealRedemptionActions';
import { RESET } from '../shell/location';
import { karachi, startDetail } from '../shell/testing';

const city = { currentLocation: karachi };

test('a place is asked for once in a city, and again after a failure', async () => {
  const { use, requests, switch: turn, store } = await startDetail();
  // With times set to 1 just the first request fails; the next one gets the ordinary answer, which
  // is what the second hook shows.
  await turn({ path: 'deals/entity', mode: 'http500', times: 1 });
  const place = { ...city, entityId: 1001, entityName: 'Saffron' };
  const first = use(useEntity, place).result;
  // The very first render must already say that it is fetching, so that a screen doesn't take the
  // missing data for an empty place.
  expect(first.current).toMatchObject({ fetching: true, data: undefined });
  await waitFor(() => expect(first.current.error).toBeTruthy());
  const second = use(useEntity, { ...place, launcher: 'Slider' }).result;
  await waitFor(() => expect(second.current.data?.name).toBe('Saffron Angan'));
  // The id comes as text here and as a number above. The launchers below still number two, so 1001
  // and '1001' must lead to the same held place.
  use(useEntity, { ...place, entityId: '1001' });
  expect(requests('deals/entity').map(({ headers }) => headers.launcher)).toEqual(['normal', 'Slider']);
  expect(requests('deals/entity')[1]?.body).toMatchObject({ entity: 'Saffron', entityId: '1001', category: 'All' });

  // A reset empties what is held, and the hooks still mounted ask again. Three of them are mounted
  // for this place, yet the count goes from 2 to just 3, so they share the new request.
  act(() => void store.dispatch({ type: RESET }));
  await waitFor(() => expect(first.current.data?.entityId).toBe(1001));
  expect(requests('deals/entity')).toHaveLength(3);
});

test('a list of a place ends with as many as the place has', async () => {
  const { use } = await startDetail();
  const { result } = use(usePlace, { entityId: 1001 });
  await waitFor(() => expect(result.current.place).toBeDefined());
  // Two rows held and one skipped make 3 rows received. An unknown total or one of 4 leaves more
  // to fetch, while totals of 3 and 2 are reached, so fetchMore goes away.
  const list = { data: ['a', 'b'], skipped: 1, fetching: false, error: false, fetchMore: () => {} };
  const goesOn = (total?: number) => Boolean(result.current.after(list, total).fetchMore);
  expect([undefined, 4, 3, 2].map(goesOn)).toEqual([true, true, false, false]);
});

test("the customer's card deals and those of all cards, with the deal in view apart", async () => {
  const { use, requests } = await startDetail();
  const own = use(useAssociatedDeals, { ...city, entityId: 1012 }).result;
  const all = use(useAssociatedDeals, { ...city, entityId: 1012, dataType: 'unauthenticated' }).result;
  // The same place as for the first hook, with its id as text and one deal singled out. It adds no
  // request: three hooks make two requests, one with an authorization header and one without.
  const detail = use(useAssociatedDeals, { ...city, entityId: '1012', detailId: '10120' }).result;
  await waitFor(() => expect([own, all, detail].every(({ current }) => !current.fetching)).toBe(true));
  expect(own.current.detailItem).toBeUndefined();
  expect(all.current.data.length).toBeGreaterThan(own.current.data.length);
  expect(detail.current.detailItem?.originalDealId).toBe(10120);
  // The deal in view is handed out as detailItem and taken from data, so the list is one shorter
  // than the customer's own list.
  expect(detail.current.data).toHaveLength(own.current.data.length - 1);
  expect(requests('deals/cardDeals').map(({ headers }) => 'authorization' in headers)).toEqual([true, false]);

  const counted = use(useAssociatedDeals, { ...city, entityId: 1012, myAssociatedOnly: true }).result;
  // A deal without a redeemableCount is taken as 0 here and would fail the check, so such deals
  // have to be left out of the counted list.
  expect(counted.current.data.every(({ redeemableCount = 0 }) => redeemableCount > 0)).toBe(true);
});

// Branches may be a number, a text, a text with commas or an array. The first entry that reads as
// a number wins, so ['x', '8'] gives 8; with nothing to read, as in [] or null, nearestbranchId 3
// steps in.
test.each([
  [7, 7],
  ['7', 7],
  ['7, 8', 7],
  [[7], 7],
  [['x', '8'], 8],
  [[], 3],
  [null, 3],
])('the first of the branches %j is %d', (branches, id) => {
  expect(firstBranchOf({ branches, nearestbranchId: 3 })).toBe(id);
});

test('an id names the deal that redemptions know by it, whatever else is listed under the same number', async () => {
  const { use, switch: turn } = await startDetail();
  // The number 7 stands in both rows, as dealId of Tea and as originalDealId of Cake. The
  // originalDealId takes precedence, so the id 7 must find Cake although Tea comes first.
  const answer = [
    { dealId: 7, originalDealId: 1, title: 'Tea' },
    { dealId: 8, originalDealId: 7, title: 'Cake' },
  ];
  await turn({ path: 'deals/cardDeals', mode: 'answer', answer });
  const { result, rerender } = use(useAssociatedDeals, { ...city, entityId: 5, detailId: 7 });
  await waitFor(() => expect(result.current.detailItem?.title).toBe('Cake'));
  // No row has 8 as originalDealId, so the search falls back to dealId and finds Cake again. The
  // check doesn't wait, so the deal must come from the list already held.
  rerender({ ...city, entityId: 5, detailId: 8 });
  expect(result.current.detailItem?.title).toBe('Cake');
});

test('a redemption is counted wherever its deal is held', async () => {
  const { use, store } = await startDetail();
  // Three lists of one place, which differ by kind of customer or by branch, so that one
  // redemption has to reach more than one held list.
  const lists = [{}, { dataType: 'unauthenticated' }, { branchId: 99999 }].map(
    (more) => use(useAssociatedDeals, { ...city, entityId: 1001, detailId: 10010, ...more }).result,
  );
  const other = use(useAssociatedDeals, { ...city, entityId: 1002, detailId: 10020 }).result;
  await waitFor(() => expect([...lists, other].every(({ current }) => !current.fetching)).toBe(true));
  // The ids are texts in the payload but numbers in the hooks above; the match must not depend on
  // that.
  act(() => void store.dispatch({ type: VERIFY_SUCCESS, payload: { dealId: '10010', entityId: '1001' } }));
  const counts = [...lists, other].map(({ current }) => current.detailItem?.redeemedCount);
  // The first two lists hold the deal and go to 1. The list of branch 99999 yields no count, and
  // the deal of place 1002 stays at 0, as the redemption names place 1001.
  expect(counts).toEqual([1, 1, undefined, 0]);
  // The count stands in three places of a deal, and they have to move together.
  expect(lists[0]?.current.detailItem).toMatchObject({
    redemptionDetails: { redeemedCount: 1 },
    metaData: { redeemedCount: 1 },
  });
});

test('one more use is counted among the settings only where there is a count', () => {
  // readDeal can return undefined by its type; the cast is for these rows, which carry an id.
  const deal = (id: number, more: object) =>
    readDeal({ dealId: id, ...more }) as NonNullable<ReturnType<typeof readDeal>>;
  // For deal 2 the null count starts at 1 and the text '3' in metaData becomes the number 4. The
  // empty redemptionDetails gets no count, and deal 1 stays as it was.
  const deals = [
    deal(1, {}),
    deal(2, { redeemedCount: null, metaData: { redeemedCount: '3' }, redemptionDetails: {} }),
  ];
  expect(withRedemption(deals, 2)).toEqual([
    deals[0],
    { ...deals[1], redeemedCount: 1, metaData: { redeemedCount: 4 } },
  ]);
});

test('brand offers: each stands once, and a list without the one in view is loaded anew, once', async () => {
  const { use, requests } = await startDetail();
  const place = { ...city, entityId: 1002, entityName: 'Tandoor Gali' };
  const strip = use(useSelfDeals, { ...place, limit: 1 }).result;
  await waitFor(() => expect(strip.current.data).toHaveLength(1));
  expect(requests('deals/brandOffers')[0]?.body).toMatchObject({
    targetEntityId: '1002',
    targetBranchId: '_all',
    associatedDeals: false,
  });
  // The strip was loaded with a limit of 1 and lacks this deal, so the detail hook has to ask
  // again and says that it is fetching from its first render.
  const third = 5_010_027;
  const detail = use(useSelfDeals, { ...place, dealId: String(third) }).result;
  expect(detail.current.fetching).toBe(true);
  await waitFor(() => expect(detail.current.detailItem?.dealId).toBe(third));
  expect(detail.current.data).toHaveLength(2);

  // A deal that no answer contains must not be asked for endlessly. One more request is made, then
  // the hook rests without an item and without an error: 1 for the strip, 1 for the third deal and
  // 1 here make 3.
  const expired = use(useSelfDeals, { ...place, dealId: 9 }).result;
  await waitFor(() => expect(expired.current.fetching).toBe(false));
  expect(expired.current).toMatchObject({ detailItem: undefined, error: false });
  expect(requests('deals/brandOffers')).toHaveLength(3);
});

test('a text of numbers or addresses gives each of them once', () => {
  // The texts are split at commas and trimmed, and empty pieces and undefined are dropped. The
  // repeated '+92 1' keeps its first position.
  expect(listed('+92 1, +92 2,,', undefined, '+92 1,+92 3')).toEqual(['+92 1', '+92 2', '+92 3']);
});
