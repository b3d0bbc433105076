/*
 * Runs the listing hook with a real store against the sandbox server, and checks what it asks for
 * and what it then holds. Each test calls start() first, which replaces the global fetch and sets
 * the domain and owner key before a hook can send a request.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { OWNER_KEY } from '../../../../sandbox/deals/service';
import { startDeals } from '../../../../sandbox/deals/testing';
import { VERIFY_SUCCESS } from '../../../shell/dealRedemptionActions';
import { setDomain, setOwnerKey } from '../../../shell/request';
import { configureStore } from '../../../shell/store';
import { appliedFilters, type Filters } from '../../filters/query';
import { useEntityListing } from '.';

const karachi = { city: 'Karachi', country: 'Pakistan', cityUrl: 'karachi', latitude: 24.86, longitude: 67 };
/**
 * An area chosen as a filter. It turns the order to distance, while the expected `lat` and `long`
 * remain those of `currentLocation`.
 */
const clifton = { description: 'Clifton', latitude: 24.81, longitude: 67.03 };

function start() {
  const server = startDeals();
  global.fetch = server.fetch as typeof global.fetch;
  setDomain('http://localhost/brisko/main/');
  setOwnerKey(OWNER_KEY);
  // One store for all lists opened after the same start(), without which they couldn't share
  // pages.
  const store = configureStore();
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
  const open = (filters: Filters, categoryId: number | string = 1, limit?: number) =>
    renderHook(useEntityListing, {
      wrapper,
      initialProps: { categoryId, category: 'Food', currentLocation: karachi, query: appliedFilters(filters), limit },
    }).result;
  return { ...server, store, open };
}

/**
 * The body without filters; a row states just what it adds or replaces.
 */
const usual = {
  categoryId: '1',
  category: 'Food',
  offset: '0',
  limit: '10',
  city: 'Karachi',
  country: 'Pakistan',
  lat: '24.86',
  long: '67',
  sortType: 'trending',
  atlId: '_all',
};

// `openNow` travels as text while `redeemableEntities` stays a boolean. `ai`, `ei` and `latitude`
// are held back, and `associationTypeId` 7 arrives as `atlId`. "BOGO" loses its value, "UPTO"
// keeps it.
test.each<[Filters, object]>([
  [{}, {}],
  [
    { openNow: true, selfDeal: false, redeemableEntities: true },
    { openNow: 'true', redeemableEntities: true },
  ],
  [
    { ai: 31, ei: 5, latitude: 1, associationTypeId: 7, card: 'Gold' } as Filters, // as a link may have it
    { atlId: '7', card: 'Gold' },
  ],
  [
    { df: 'UPTO', dv: '10-40' },
    { discountFlag: 'UPTO', discountFlagValue: '10-40' },
  ],
  [{ df: 'BOGO', dv: '10-40' }, { discountFlag: 'BOGO' }],
  [
    { query: 'pizza', sortType: 'rating', address: clifton },
    { query: 'pizza', sortType: 'distance' },
  ],
])('filters %j ask for %j', async (filters, body) => {
  const { open, requests, settled } = start();
  const result = open(filters);
  await waitFor(() => expect(result.current.fetching).toBe(false));
  await settled();
  expect(result.current.error).toBe(false);
  // toEqual fails on additional keys, so a filter that should be held back can't slip through.
  expect(requests('deals/listing')[0]?.body).toEqual({ ...usual, ...body });
});

test('lists of all sizes share what is loaded, and a redemption has it loaded anew', async () => {
  const { open, requests, store } = start();
  const list = open({}, '9', 15);
  await waitFor(() => expect(list.current.data).toHaveLength(15));
  // Joins the list above, although its id is a number and its limit the usual 10: the limit is no
  // part of the key. The first page of 15 and one more of 10 make 25, in two requests.
  const map = open({}, 9);
  act(() => map.current.fetchMore());
  await waitFor(() => expect(list.current.data).toHaveLength(25));
  // 25 different ids show that the second page began where the first ended.
  expect(new Set(list.current.data.map((one) => one.entityId)).size).toBe(25);
  expect(requests('deals/listing')).toHaveLength(2);

  act(() => void store.dispatch({ type: VERIFY_SUCCESS }));
  // Checked without waiting: the action has to empty the list at once, and the mounted hook then
  // loads it again.
  expect(list.current).toMatchObject({ fetching: true, data: [] });
  await waitFor(() => expect(list.current.data.length).toBeGreaterThan(0));
});

test('an answer of words is a failure', async () => {
  // `switch` is a reserved word and can't be a variable, so it is called on the rest object.
  const { open, ...server } = start();
  // Holds for one request, so the retry below gets a proper page of 10.
  await server.switch({ path: 'deals/listing', mode: 'no', times: 1 });
  const result = open({});
  await waitFor(() => expect(result.current.error).toBeTruthy());
  act(() => result.current.retry());
  await waitFor(() => expect(result.current.data).toHaveLength(10));
});
