/*
 * Runs the redemption hooks against a simulated service and checks that each outcome is told
 * correctly and once. Every test starts a desk for a customer of its own, may tell the service to
 * answer wrongly, slowly or not at all, and then calls verify or validateAndVerify through a
 * mounted hook. Besides the hook's state, the tests count the requests sent and the uses the
 * service recorded. Several unmount the hook midway, since a redemption outlives its screen and
 * useLateOutcome then has to report it.
 */
import NetInfo from '@react-native-community/netinfo';
import { act, waitFor } from '@testing-library/react-native';
import { useAssociatedDeals } from '../../common/deals/associatedDeals';
import { setInitialProps } from '../../shell/initialProps';
import { karachi, startDetail } from '../../shell/testing';
import { useDealRedemption, useLateOutcome, type VerifyDetails } from '.';
import { sentRedemptions } from './sent';

const REDEEM = 'redemption/redeem';
const deal = { dealId: 10010, targetEntityId: 1001, sourceEntityId: 3 };
/**
 * A second deal, to show that the state of one redemption does not leak into the screen of
 * another.
 */
const other = { dealId: 10020, targetEntityId: 1002 };

/** A customer of their own at the till of the first branch that takes the deal. */
async function start(userId: string) {
  // Redemptions are kept per customer, so a fresh user id keeps one test's unfinished or doubtful
  // redemption out of the next.
  setInitialProps({ type: 'deals', userId, enableRedemption: true });
  const desk = await startDetail();
  const { result: deals } = desk.use(useAssociatedDeals, {
    currentLocation: karachi,
    entityId: 1001,
    detailId: deal.dealId,
  });
  // The branch id is taken from the loaded deal, so the deal must have arrived first.
  await waitFor(() => expect(deals.current.detailItem).toBeTruthy());
  const [branchId] = Object.keys(deals.current.detailItem?.targetBranches ?? {});
  const details: VerifyDetails = { ...deal, branchId, pin: '2468', amount: '2000', location: karachi };
  const open = (defaults: VerifyDetails = deal) => desk.use(useDealRedemption, defaults);
  // timesUsed is a function so that each call reads the present count and not the one at the
  // start.
  return { ...desk, deals, details, open, timesUsed: () => deals.current.detailItem?.redeemedCount };
}

/**
 * Call it after verify: processing is false beforehand too, so an earlier call would return at
 * once.
 */
const settledAs = (result: { current: { processing: boolean } }) =>
  waitFor(() => expect(result.current.processing).toBe(false));

// The columns are the name, the fault of the service, changes to the details, the expected state
// and the uses recorded. A reply with a msg but no data is a refusal with a reason, while an empty
// one leaves the outcome unknown. The lost answer counts 1 because the service did redeem the deal
// and only its reply went missing.
test.each<[string, object, VerifyDetails, object, number]>([
  ['a wrong code', {}, { pin: '1' }, { error: { msg: 'This code is not valid at this branch' } }, 0],
  ['an answer that says why not', { answer: { msg: 'Closed today' } }, {}, { error: { msg: 'Closed today' } }, 0],
  ['no city', {}, { location: { city: 'Karachi' } }, { error: expect.any(Error) }, 0],
  ['an empty answer', { answer: {} }, {}, { isUnconfirmed: true, error: false }, 0],
  ['a lost answer', { mode: 'lost' }, {}, { isUnconfirmed: true, error: false }, 1],
  ['an error without a reason', { mode: 'http500' }, {}, { isUnconfirmed: true, error: false }, 0],
])('%s is no success, and told for what it is', async (name, fault, more, outcome, count) => {
  const { open, details, switch: turn, timesUsed, requests } = await start(`new-${name}`);
  // With times at 1 the fault hits the first attempt only. The row's own fields come last and can
  // replace the mode.
  if (Object.keys(fault).length) await turn({ path: REDEEM, mode: 'answer', times: 1, ...fault });
  const { result } = open();
  act(() => result.current.verify({ ...details, ...more }));
  await settledAs(result);
  expect(result.current).toMatchObject({ success: false, isUnconfirmed: false, ...outcome });
  await waitFor(() => expect(timesUsed()).toBe(count));

  // After an unconfirmed outcome a second verify must send nothing, as the deal may already be
  // used. After a failure with a known reason it sends one more request.
  const sent = requests(REDEEM).length;
  act(() => result.current.verify(details));
  expect(result.current.processing).toBe(!('isUnconfirmed' in outcome));
  await settledAs(result);
  expect(requests(REDEEM)).toHaveLength('isUnconfirmed' in outcome ? sent : sent + 1);
});

test('what a device without a network could not send is no doubt', async () => {
  const { open, details, requests } = await start('new-offline');
  // Only the next network check reports no connection. It comes before the request, so the failure
  // is certain to have redeemed nothing.
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false, type: 'none' } as never);
  const { result } = open();
  act(() => result.current.verify(details));
  await settledAs(result);
  expect(result.current).toMatchObject({ isUnconfirmed: false, error: { kind: 'offline' } });
  expect(requests(REDEEM)).toHaveLength(0);
});

test('an outcome is told once: by the screen of its deal, else wherever the customer is', async () => {
  const { open, details, use, switch: turn, timesUsed, requests } = await start('new-late');
  // The delay leaves time to close the screen and open it again before the answer arrives.
  await turn({ path: REDEEM, mode: 'slow', ms: 200 });
  const first = open();
  const { result: elsewhere } = use(useLateOutcome, {});
  // Both calls happen before a render, as in a double tap; the count further down shows that a
  // single request was sent.
  act(() => {
    first.result.current.verify(details);
    first.result.current.verify(details);
  });
  first.unmount();
  expect(open(other).result.current).toMatchObject({ processing: false, success: false });
  // Reopening the same deal picks up the running redemption. As this screen then tells the
  // outcome, nothing is left for the late one.
  const again = open();
  expect(again.result.current.processing).toBe(true);
  await waitFor(() => expect(again.result.current.success).toBe(true));
  expect(again.result.current.data).toMatchObject({ amount: 2000, discountedPrice: 1400 });
  expect(elsewhere.current.late).toBe(undefined);
  expect(requests(REDEEM)).toHaveLength(1);
  expect(timesUsed()).toBe(1);

  // The second round closes the screen for good, so the outcome goes to useLateOutcome. Once
  // onTold has run, neither it nor a reopened screen shows the result again.
  act(() => again.result.current.verify(details));
  again.unmount();
  await waitFor(() => expect(elsewhere.current.late?.receipt?.redemptionCode).toMatch(/^VR/));
  expect(timesUsed()).toBe(2);
  act(() => elsewhere.current.onTold());
  expect(elsewhere.current.late).toBe(undefined);
  expect(open().result.current).toMatchObject({ processing: false, success: false });
});

test('an answer that comes while the screen of its deal goes away is told elsewhere', async () => {
  const { details, use, switch: turn } = await start('new-leaving');
  await turn({ path: REDEEM, mode: 'slow', ms: 100 });
  const { result: elsewhere } = use(useLateOutcome, {});
  // The hook stays mounted but is no longer in front when the answer comes. It settles, yet must
  // leave the telling to useLateOutcome.
  const { result, rerender, unmount } = use(({ isInFront }) => useDealRedemption(deal, isInFront), { isInFront: true });
  act(() => result.current.verify(details));
  rerender({ isInFront: false });
  await settledAs(result);
  unmount();
  expect(elsewhere.current.late?.receipt).toBeTruthy();
  act(() => elsewhere.current.onTold());
});

test('a redemption goes on when the SDK closes, is in no list of that time, and is told to its customer alone', async () => {
  const { open, details, switch: turn, store } = await start('new-closed');
  await turn({ path: REDEEM, mode: 'slow', ms: 300 });
  const { result, unmount } = open();
  act(() => result.current.verify(details));
  // Looked up while the redemption is still running and applied only later, by act(seen). That
  // older view must not hide the redemption, which still has to show as processing afterwards.
  const seen = await sentRedemptions.look();
  unmount();
  store.stop();

  // The same deal opened by another customer must show nothing of the first one's redemption.
  const another = await start('another');
  expect(another.open().result.current.processing).toBe(false);
  // Back to the first customer, who alone may see the running redemption and its outcome.
  act(() => setInitialProps({ type: 'deals', userId: 'new-closed', enableRedemption: true }));
  const next = another.use(useLateOutcome, {}).result;
  act(seen);
  const reopened = another.open();
  expect(reopened.result.current.processing).toBe(true);
  reopened.unmount();
  await waitFor(() => expect(next.current.late?.receipt).toBeTruthy());
  act(() => next.current.onTold());
});

test('a refusal has the counts loaded anew: the deal may have been used on another device', async () => {
  const { open, details, deals, switch: turn } = await start('new-elsewhere');
  await turn({ path: REDEEM, mode: 'answer', answer: { msg: 'Used up' }, times: 1 });
  const { result, unmount } = open();
  act(() => result.current.verify(details));
  await settledAs(result);
  unmount();
  // Fetching right after the refusal shows that the deals are being reloaded, not served from what
  // was held before.
  expect(deals.current.fetching).toBe(true);
  await waitFor(() => expect(deals.current.detailItem).toBeTruthy());
});

// A missing or empty bill goes out as the string '0'. A typed '0' is a non-empty string, so it is
// parsed and goes out as the number 0.
test.each([
  [undefined, '0'],
  ['', '0'],
  ['0', 0],
  ['250.75', 250.75],
])('the bill %j is sent as %j', async (amount, sent) => {
  const { open, details, requests } = await start('new-amount');
  const { result } = open();
  // The extra latitude and longitude are decoys: the body must carry the position from latLng.
  act(() => result.current.verify({ ...details, amount, location: { ...karachi, latitude: 1, longitude: 2 } }));
  await settledAs(result);
  const { latLng } = karachi;
  expect(requests(REDEEM)[0]?.body).toMatchObject({
    ...{ amount: sent, pin: '2468', entityId: 1001, dealId: 10010, sourceEntityId: 3 },
    ...{ city: 'Karachi', country: 'Pakistan', latitude: latLng[0], longitude: latLng[1] },
  });
});

test('a deal can be looked up before it is redeemed', async () => {
  const { open, details, requests } = await start('new-validate');
  // Deal 99 is not among the place's deals, so the lookup fails and no redemption is sent. The
  // known deal then goes through lookup and redemption in one call.
  const gone = open({ ...deal, dealId: 99 }).result;
  act(() => gone.current.validateAndVerify({ ...details, dealId: 99 }));
  await settledAs(gone);
  expect(gone.current.error).toMatchObject({ message: 'Deal is expired' });
  expect(requests(REDEEM)).toHaveLength(0);

  const { result } = open();
  act(() => result.current.validateAndVerify(details));
  await waitFor(() => expect(result.current.success).toBe(true));
});
