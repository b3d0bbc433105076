/*
 * Runs the data hooks of the home against a test server and checks what they keep and how many
 * requests they send. Most tests follow one pattern: start the server, switch a path to a bad
 * answer for a number of times, use a hook, and wait for its state. Dispatching RESET stands for a
 * change of city. The wallet test replaces the global fetch instead, as its service is reached
 * that way.
 */
import { act, waitFor } from '@testing-library/react-native';
import { codes } from '../../sandbox/deals/data/campaigns';
import { useReferrals } from '../common/banners/referrals';
import { useAssociations } from '../common/cards/associations';
import { useUserWallet } from '../common/cards/userWallet';
import { useRecentDeals } from '../common/deals/recentDeals';
import { branchOf, readDeal } from '../common/deals/record';
import { setConfigs } from '../shell/configs';
import { RESET } from '../shell/location';
import { fetchGeolocationSuccess } from '../shell/location/domain';
import { karachi, startDetail } from '../shell/testing';
import { useCampaigns } from './campaigns';
import { useSlider } from './slider';

/**
 * The hooks take the place from the store: the requests below carry Karachi although this is
 * empty.
 */
const city = {};
const member = { currentLocation: karachi, userId: 'new-member' };

describe('campaigns', () => {
  async function start() {
    const server = await startDetail();
    const { result } = server.use(useCampaigns, member);
    // Redeeming changes campaigns in the loaded list, so the list must be there first.
    await waitFor(() => expect(result.current.fetched).toBe(true));
    const find = (id: number) => result.current.data.find((one) => one.campaignId === id);
    return { ...server, result, find };
  }

  test('only a good outcome gives a voucher, and a new attempt forgets the last', async () => {
    const { result, find, switch: turn } = await start();
    // With void, act gets undefined back and not the dispatched action.
    const redeem = (voucherCode: string) => act(() => void result.current.redeem({ campaignId: 41, voucherCode }));
    // The service says ALREADY_CREATED, but the list shows no voucher of this customer for 41, so
    // the refusal stands.
    redeem(codes.taken);
    await waitFor(() => expect(find(41)).toMatchObject({ success: false, status: 'ALREADY_CREATED' }));
    // A refusal that carries a code but no status: the code must not be kept, and the status
    // becomes UNKNOWN_ERROR.
    await turn({
      path: 'deals/redeemCampaign',
      mode: 'answer',
      answer: { success: false, voucherCode: 'X' },
      times: 1,
    });
    redeem('X');
    // There is no waiting here, because the reducer clears the last outcome as soon as the attempt
    // is dispatched.
    expect(find(41)).toMatchObject({ success: undefined, status: undefined });
    await waitFor(() => expect(find(41)?.status).toBe('UNKNOWN_ERROR'));
    // Now the request itself fails. The lookup that follows finds no voucher, so the failure is
    // passed on and stored as OTHER.
    await turn({ path: 'deals/redeemCampaign', mode: 'fail', times: 1 });
    redeem(codes.valid);
    await waitFor(() => expect(find(41)).toMatchObject({ status: 'OTHER', error: expect.anything() }));
    expect(find(41)?.voucherCode).toBeUndefined();
    redeem(codes.valid);
    await waitFor(() => expect(find(41)).toMatchObject({ success: true, voucherCode: codes.valid, error: undefined }));
    // The success for 41 has left its neighbour alone.
    expect(find(43)?.voucherCode).toBeUndefined();
  });

  test('a voucher whose answer was lost is the customer’s all the same', async () => {
    const { result, find, switch: turn } = await start();
    // Here the service grants the voucher and only the answer goes missing. The attempt fails, the
    // list of campaigns is fetched, and the voucher found there makes it a success.
    await turn({ path: 'deals/redeemCampaign', mode: 'lost', times: 1 });
    act(() => void result.current.redeem({ campaignId: 41, voucherCode: codes.valid }));
    await waitFor(() => expect(find(41)).toMatchObject({ success: true, voucherCode: codes.valid, error: undefined }));
  });

  test('two are redeemed side by side', async () => {
    const { result, find } = await start();
    // Both start before either is answered. If a new attempt replaced the running one, 41 would
    // never get its status.
    act(() => {
      result.current.redeem({ campaignId: 41, voucherCode: codes.unknown });
      result.current.redeem({ campaignId: 43, voucherCode: codes.taken });
    });
    await waitFor(() => expect([find(41)?.status, find(43)?.status]).toEqual(['INVALID_CODE', 'ALREADY_CREATED']));
  });

  test('they are asked for once a city, even in vain', async () => {
    const { requests, switch: turn, use, store } = await startDetail();
    await turn({ path: 'deals/campaigns', mode: 'http500', times: 1 });
    const { result } = use(useCampaigns, member);
    await waitFor(() => expect(result.current.error).toBeTruthy());
    // A second user of the hook finds fetched set by the failure and sends nothing.
    use(useCampaigns, member);
    expect(requests('deals/campaigns')).toHaveLength(1);
    act(() => void store.dispatch({ type: RESET }));
    await waitFor(() => expect(result.current.data.length).toBeGreaterThan(0));
    // Two hooks are in use by now, yet the reset leads to one more request and not two.
    expect(requests('deals/campaigns')).toHaveLength(2);
  });
});

test('new offers are kept apart by what narrows them, page by page', async () => {
  const { use, requests } = await startDetail();
  const all = use(useRecentDeals, { ...city, type: 'associated' as const }).result;
  // In the request these become atlIds [7], discountFlag and discountFlagValue; without a query,
  // atlIds is absent altogether.
  const query = { associationTypeId: 7, df: 'UPTO', dv: '10-40' };
  const narrowed = use(useRecentDeals, { ...city, type: 'associated' as const, query }).result;
  await waitFor(() => expect([all.current.fetching, narrowed.current.fetching]).toEqual([false, false]));
  act(() => all.current.fetchMore());
  await waitFor(() => expect(all.current.data).toHaveLength(20));
  // The requests are in the order sent: the full list, the narrowed one, then the second page of
  // the full list. Pages hold 10, so that page starts at offset 10 and brings the list to 20.
  const [first, second, third] = requests('deals/recentDeals').map(({ body }) => body);
  expect(first).toMatchObject({ offset: '0', limit: '10', city: 'Karachi' });
  expect(first).not.toHaveProperty('atlIds');
  expect(second).toMatchObject({ atlIds: [7], discountFlag: 'UPTO', discountFlagValue: '10-40' });
  expect(third).toMatchObject({ offset: '10' });
});

// The keys are branch ids. A single branch is named, while several or none lead to '_all'.
test.each([
  [{ 42: 'Clifton' }, '42'],
  [{ 42: 'Clifton', 43: 'Saddar' }, '_all'],
  [null, '_all'],
])('a deal of the branches %j leads to branch %s', (targetBranches, branch) => {
  const deal = readDeal({ dealId: 1, targetBranches });
  expect(deal && branchOf(deal)).toBe(branch);
});

test('each slot has banners of its own; one that failed is left alone until the city changes', async () => {
  const { use, requests, switch: turn, store } = await startDetail();
  const home = { ...city, screen: 'home' as const, name: 'exploreBanners' };
  const shown = use(useReferrals, home).result;
  await waitFor(() => expect(shown.current.data.length).toBeGreaterThan(0));
  const body = requests('deals/referrals')[0]?.body;
  expect(body).toMatchObject({ screen: 'home', name: 'exploreBanners', limit: '100', country: 'Pakistan' });
  expect(body).not.toHaveProperty('entityId');

  await turn({ path: 'deals/referrals', mode: 'http500', times: 1 });
  // Another screen, name and entity make another slot, so its failure does not touch the banners
  // loaded above.
  const shop = { ...city, screen: 'entityDetail' as const, name: 'entityShop', entityId: 1001 };
  const failed = use(useReferrals, shop).result;
  await waitFor(() => expect(failed.current.error).toBeTruthy());
  use(useReferrals, shop);
  // One request was for the home and one for the shop that failed; the second use of the shop
  // added none.
  expect(requests('deals/referrals')).toHaveLength(2);
  act(() => void store.dispatch({ type: RESET }));
  await waitFor(() => expect(failed.current.data.length).toBeGreaterThan(0));
});

test('card programmes are found by either id; a failure passes with the next answer', async () => {
  const { use, switch: turn, requests } = await startDetail();
  // An answer with a total but no list counts as a failure.
  await turn({ path: 'deals/associations', mode: 'answer', answer: { total: 3 }, times: 1 });
  const all = use(useAssociations, city).result;
  await waitFor(() => expect(all.current.error).toBeTruthy());
  act(() => all.current.reload());
  // The error is gone as soon as the reload starts, before its answer.
  expect(all.current.error).toBe(false);
  await waitFor(() => expect(all.current.data.length).toBeGreaterThan(2));
  const [first, second] = all.current.data;
  const ids = (options: object) => use(useAssociations, { ...city, ...options }).result.current.data;
  // The id is given as text here and still finds its programme.
  expect(ids({ associationId: String(first?.associationId) })).toEqual([first]);
  expect(ids({ associationTypeId: second?.typeId })).toEqual([second]);
  // The failed load and the reload are the two; looking up a programme by id uses the list already
  // loaded.
  expect(requests('deals/associations')).toHaveLength(2);
});

test('the banners of a city outlive a move within it', async () => {
  const { use, requests, store } = await startDetail();
  const { result } = use(useSlider, city);
  await waitFor(() => expect(result.current.data.length).toBeGreaterThan(0));
  // A new position alone does not end the state as RESET does, so the banners stay and are not
  // asked for again.
  act(() => void store.dispatch(fetchGeolocationSuccess({ latitude: 24.9, longitude: 67.1 })));
  expect(result.current.data.length).toBeGreaterThan(0);
  expect(requests('deals/slider')).toHaveLength(1);
});

test('the wallet is loaded once for all cards, and changes when the service has agreed', async () => {
  const { use } = await startDetail();
  setConfigs({ notificationDomain_v2: 'http://devices' });
  // Keeps the last part of each path with its body, in the order sent.
  const sent: [path: string, body: unknown][] = [];
  // Names put in here are answered with status 500 from then on.
  let unanswered: string[] = [];
  global.fetch = jest.fn(async (url: string, { body }: { body: string }) => {
    const name = new URL(url).pathname.split('/').pop() ?? '';
    sent.push([name, JSON.parse(body)]);
    return unanswered.includes(name)
      ? new Response('{}', { status: 500 })
      : Response.json({ data: { cardIds: [301, '301'] } });
  }) as never;
  const card = { association: { associationId: 301 } };
  const away = use(useUserWallet, { ...card, isAuthenticated: false });
  const shown = [card, { association: { associationId: 302 } }].map((one) =>
    use(useUserWallet, { ...one, isAuthenticated: true }),
  );
  await waitFor(() => expect(shown.map(({ result }) => result.current.isSelected)).toEqual([true, false]));
  // Two cards are shown, but the wallet was fetched once.
  expect(sent).toEqual([['get', {}]]);

  const toggle = (associationId: number) => act(() => away.result.current.toggleSelect({ associationId }));
  // The second toggle does not wait for the first. The wallet holds 301 both as number and as
  // text, so one removal has to take out both.
  toggle(301);
  toggle(302);
  expect(away.result.current.submitting).toBe(true);
  await waitFor(() => expect(away.result.current.data).toEqual([302])); // every copy of 301 is gone
  expect(sent.slice(1)).toEqual([
    ['delete', { cardIds: [301] }],
    ['save', { cardIds: [302] }],
  ]);
  // With get failing as well, nothing can tell whether the card was removed, so 302 stays and the
  // error is kept.
  unanswered = ['delete', 'get'];
  toggle(302);
  await waitFor(() => expect(away.result.current).toMatchObject({ submitting: false, error: expect.anything() }));
  expect(away.result.current.data).toEqual([302]);
  unanswered = ['delete']; // the answer is lost, but the service no longer lists the card
  toggle(302);
  // The fetched list still names 301, yet the wallet ends up empty: that list settles only whether
  // 302 is gone and does not replace the data.
  await waitFor(() => expect(away.result.current).toMatchObject({ submitting: false, error: false, data: [] }));
});
