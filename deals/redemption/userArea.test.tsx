/*
 * Runs the hooks and views around a customer's redemptions against a fake service whose answers
 * are switched for each path. The hook tests start from startDetail, which gives them a store, a
 * way to mount hooks and a record of the requests sent. An answer set with `times: 1` is used up
 * by the first request, so that a retry meets the usual one. Counting requests shows what is
 * loaded again and what is not.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { useContactUsForm } from '../common/contact';
import { setConfigs } from '../shell/configs';
import { dealsOutdated, VERIFY_SUCCESS } from '../shell/dealRedemptionActions';
import { setInitialProps } from '../shell/initialProps';
import { karachi, startDetail } from '../shell/testing';
import { dealRedemptionPromo } from './DealRedemptionOnlineScreen/promo';
import { websiteAddress } from './DealRedemptionOnlineScreen/website';
import { externalLogger } from './DealRedemptionVouchScreen/api';
import { sentRedemptions } from './dealRedemption/sent';
import { RedemptionListItem } from './UserRedemptionListingScreen/RedemptionListItem';
import { useUserRedemptions } from './userRedemptions';

const HISTORY = 'redemption/history';
beforeAll(() => setConfigs({ redemptionPromoDomain: 'http://localhost/brisko/promo' }));

test('past redemptions come in pages, up to as many as there are, and anew after each further one', async () => {
  const { use, requests, switch: turn, store } = await startDetail();
  const records = Array.from({ length: 10 }, (_, index) => ({ title: `Tea ${index}`, actualPrice: '1500' }));
  // The page has ten rows, one of them null. Nine remain to be shown, while `counts: 20` says that
  // one more page is to come.
  await turn({ path: HISTORY, mode: 'answer', answer: { data: [null, ...records.slice(1)], counts: 20 } });
  const { result } = use(useUserRedemptions, {});
  await waitFor(() => expect(result.current.data).toHaveLength(9));
  act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current).toMatchObject({ fetching: false, hasMore: false }));
  expect(result.current.data[9]).toMatchObject({ actualPrice: 1500 });
  // Both pages are loaded, so this call must send nothing. The second offset is 10 and not 9: it
  // goes by the rows of a page, not by those that could be read.
  act(() => result.current.fetchMore());
  expect(requests(HISTORY).map(({ body }) => (body as { offset: number }).offset)).toEqual([0, 10]);

  // A new redemption makes the loaded pages outdated, and the list shrinks back to its first page.
  // With the hook mounted afterwards, that makes four requests: two pages, the reload and the new
  // mount.
  act(() => void store.dispatch({ type: VERIFY_SUCCESS, payload: { dealId: 1, entityId: 2 } }));
  await waitFor(() => expect(result.current.data).toHaveLength(9));
  use(useUserRedemptions, {});
  await waitFor(() => expect(requests(HISTORY)).toHaveLength(4));
});

test('an answer that tells nothing of the redemptions is no empty list, and ends no doubt', async () => {
  setInitialProps({ type: 'deals', userId: 'in-doubt' });
  const { use, switch: turn } = await startDetail();
  // An outcome with neither receipt nor error leaves the redemption in doubt as soon as this
  // promise is settled.
  await sentRedemptions.follow({ deal: '1|2' }, Promise.resolve({ action: dealsOutdated() }));
  await turn({ path: HISTORY, mode: 'answer', answer: { msg: 'Try later' }, times: 1 });
  const { result } = use(useUserRedemptions, {});
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(sentRedemptions.find('1|2')).toBeTruthy();
  const listAgain = () => {
    act(() => result.current.reload());
    return waitFor(() => expect(result.current).toMatchObject({ fetching: false, error: false }));
  };
  await listAgain(); // the service may still be booking the redemption
  expect(sentRedemptions.find('1|2')).toBeTruthy();
  // 70,000 ms is the longest request plus the time for booking, counted from sending. The clock
  // has to be moved before the list is asked for, because look() picks the doubts to settle at
  // that moment, not when the answer arrives.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 70_000);
  await listAgain();
  clock.mockRestore();
  expect(sentRedemptions.find('1|2')).toBe(undefined);
});

const at = '2021-03-04 18:30:00';

// Savings need both prices. 1750.438 is shown as 1,750.44, and 2,000.50 less that gives 250.06, so
// the three amounts add up. A discounted price of 0 counts as missing, and a date that can't be
// read is left out.
test.each([
  [
    { actualPrice: 2000, discountedPrice: 1500, redemptionDate: at },
    ['Mar 4, 2021, 06:30 PM', 'Savings', 'PKR 500', 'Discounted Price', 'PKR 1,500', 'Actual Price', 'PKR 2,000'],
  ],
  [
    { actualPrice: 2000.5, discountedPrice: 1750.438 },
    ['Savings', 'PKR 250.06', 'Discounted Price', 'PKR 1,750.44', 'Actual Price', 'PKR 2,000.50'],
  ],
  [{ actualPrice: 2000, discountedPrice: 0 }, ['Actual Price', 'PKR 2,000']],
  [{ discountedPrice: 1500, redemptionDate: 'soon' }, ['Discounted Price', 'PKR 1,500']],
  [{}, []],
])('of %j is shown %j', (data, shown) => {
  render(
    <IntlProvider locale="en" onError={() => {}}>
      <RedemptionListItem data={{ title: 'Tea', ...data }} />
    </IntlProvider>,
  );
  // A text's children can be one string or nested pieces, so they are flattened and joined before
  // comparing. The filter then drops the title and texts without a capital letter.
  const texts = screen.getAllByText(/./).map(({ props }) => String([props.children].flat().join('')));
  expect(texts.filter((text) => text !== 'Tea' && /[A-Z]/.test(text))).toEqual(shown);
});

// The code is percent-encoded and put before the fragment, joined with `?` or `&` depending on the
// query already there. An address without a scheme, or a missing code, leaves the address as it
// is.
test.each([
  ['https://a.example', 'A&B', 'https://a.example?onlinePromoCode=A%26B'],
  ['https://a.example/x?y=1#z', 'A B', 'https://a.example/x?y=1&onlinePromoCode=A%20B#z'],
  ['https://a.example?', 'A', 'https://a.example?onlinePromoCode=A'],
  ['a.example', 'A', 'a.example'],
  ['https://a.example', undefined, 'https://a.example'],
])('%s with the code %s is opened as %s', (address, code, opened) => {
  expect(websiteAddress(address, code)).toBe(opened);
});

test('a code is assigned once a visit; an answer without one has failed, and leaving drops what is on its way', async () => {
  setInitialProps({ type: 'deals', userId: 'new-member', enableRedemption: true });
  const { use, requests, switch: turn, store, settled } = await startDetail();
  const deal = { dealId: 30060, targetEntityId: 3006, location: { ...karachi, latitude: 1 } };
  await turn({ path: 'promo/assign', mode: 'answer', answer: { data: {} }, times: 1 });
  const { result, rerender } = use(dealRedemptionPromo.useRecord, deal);
  await waitFor(() => expect(result.current.error).toBeTruthy());
  // A customer who moves about changes the location, which must not ask for another code: the
  // count stays at one until reload() is called.
  rerender({ ...deal, location: { ...karachi, latitude: 2 } });
  expect(requests('promo/assign')).toHaveLength(1);
  act(() => result.current.reload());
  await waitFor(() => expect(result.current.data).toMatch(/^GO-/));
  expect(requests('promo/assign')[1]?.body).toMatchObject({ dealId: 30060, entityId: 3006, city: 'Karachi' });

  act(() => result.current.reload());
  // The reset comes while the reload is still on its way. Once all requests have settled the data
  // is still null, so the late answer was not stored.
  act(() => void store.dispatch(dealRedemptionPromo.reset()));
  await act(settled);
  expect(result.current.data).toBeNull();
});

test('what is used at the partner’s is noted once for each deal, and only a clear yes counts', async () => {
  const { use, requests, switch: turn } = await startDetail();
  await turn({ path: 'promo/log', mode: 'answer', answer: { success: false }, times: 1 });
  const details = { dealId: 5, partnerUserId: 'u', city: 'Karachi' };
  const { result, rerender } = use(externalLogger.useEntry, details);
  await waitFor(() => expect(result.current.error).toBeTruthy());
  act(() => result.current.reload());
  await waitFor(() => expect(result.current.data).toBe(true));
  // Another city for the same deal sends nothing, while another deal starts again from false. The
  // three requests are the refused one, its repeat and the one for deal 6.
  rerender({ ...details, city: 'Lahore' });
  rerender({ ...details, dealId: 6 });
  expect(result.current.data).toBe(false);
  await waitFor(() => expect(result.current.data).toBe(true));
  expect(requests('promo/log')).toHaveLength(3);
});

test('a mail is one screen’s own, and no second one goes out meanwhile', async () => {
  const { use, requests, settled, switch: turn } = await startDetail();
  const mail = { message: 'Hi', subject: 'Hello' };
  const first = use(useContactUsForm, {});
  act(() => first.result.current.submitForm(mail));
  // The first mail is still on its way, so this call is dropped and one request is recorded.
  act(() => first.result.current.submitForm(mail));
  first.unmount();
  const second = use(useContactUsForm, {}).result;
  await act(settled);
  // The first screen's mail has gone out by now, yet the second screen shows none of its state,
  // neither sent nor submitting.
  expect(second.current).toMatchObject({ contactSend: false, submitting: false, error: false });
  expect(requests('deals/mail').map(({ body }) => body)).toEqual([{ ...mail, entityId: 'me' }]);

  await turn({ path: 'deals/mail', mode: 'http500', times: 1 });
  act(() => second.current.submitForm(mail));
  await waitFor(() => expect(second.current).toMatchObject({ error: true, contactSend: false }));
  // A failed mail doesn't block the next one, and its success clears the error.
  act(() => second.current.submitForm(mail));
  await waitFor(() => expect(second.current).toMatchObject({ error: false, contactSend: true }));
});
