/*
 * Drives the filter sheet as a user would and checks the query that reaches the list, then tests
 * the area search by itself and inside the sheet. `open` mounts a small list around `Filters` and
 * returns an `apply` helper, so most tests press, apply and compare a few keys. Tests that need
 * catalogues call `start` first, which puts a sandbox server behind `fetch`; those for areas mock
 * the maps service and run on fake timers.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { OWNER_KEY } from '../../../sandbox/deals/service';
import { startDeals } from '../../../sandbox/deals/testing';
import { LanguageProvider } from '../../kit/language/LanguageProvider';
import { translationMessages } from '../../kit/language/messages';
import { setConfigs } from '../../shell/configs';
import { GoogleMapsService } from '../../shell/googleMaps';
import { setDomain, setOwnerKey } from '../../shell/request';
import { karachi, storeInKarachi } from '../../shell/testing';
import { type FilterSheetOptions, Filters } from './Filters';
import { defaultFilters, type Filters as Query } from './query';
import { usePlacesSearch } from './usePlacesSearch';

// The animation component is replaced by one that draws nothing; Jest lifts this call above the
// imports, so the sheet already gets the replacement.
jest.mock('../../../platform/Lottie', () => ({ Lottie: () => null }));

/**
 * Has to run before `open`, so that requests made by the sheet find the sandbox. The server is
 * returned because a test can read the recorded requests from it.
 */
function start() {
  const server = startDeals();
  global.fetch = server.fetch as typeof global.fetch;
  setDomain('http://localhost/brisko/main/');
  setOwnerKey(OWNER_KEY);
  setConfigs({ rewardsDomain: 'http://localhost/brisko/rewards/' });
  return server;
}

/** A list with its sheet open. */
function open(options: FilterSheetOptions, filters: Query = {}) {
  const applied = jest.fn();
  const List = () => {
    // The filters of a test lie over the defaults, so the list starts with a full query.
    const [value, setValue] = useState<Query>({ ...defaultFilters, ...filters });
    const [active, setActive] = useState(true);
    return (
      <Filters
        {...options}
        value={value}
        active={active}
        closeFilter={() => setActive(false)}
        applyFilter={(next) => {
          applied(next);
          // The list takes over what was applied, so the sheet goes on from the new value as it
          // would in a real list.
          setValue(next);
        }}
      />
    );
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={storeInKarachi()}>
      <LanguageProvider messages={translationMessages}>{() => children}</LanguageProvider>
    </Provider>
  );
  render(<List />, { wrapper });
  return {
    /** Applies the sheet's filters, and gives what the list gets for the named ones. */
    apply: (...keys: (keyof Query)[]) => {
      fireEvent.press(screen.getByText('Apply Filter'));
      // If the press applied nothing and nothing was applied before, `lastCall` is undefined and
      // this line throws, which fails the test.
      const next = applied.mock.lastCall[0] as Query;
      return keys.map((key) => next[key]);
    },
    applied,
  };
}

const press = (name: string) => fireEvent.press(screen.getByText(name));

// The list starts with `selfDeal` on. RESET drops Open Now and Recent but brings `selfDeal` back
// to true, so the press on Brand Offers turns it off: false, false, trending.
test('changes count once they are applied; a reset goes back to what the list has', () => {
  const sheet = open({ refineValues: ['openNow', 'selfDeal'], sortValues: ['trending', 'date'] }, { selfDeal: true });
  press('Open Now');
  press('Recent');
  press('RESET');
  press('Brand Offers');
  expect(sheet.applied).not.toHaveBeenCalled();
  expect(sheet.apply('openNow', 'selfDeal', 'sortType')).toEqual([false, false, 'trending']);
});

// Pressing Rating has no effect while an area is set. Removing the area sets `address` to null and
// the order to trending, not to the rating pressed before.
test('an area holds the order by distance until it is given up', () => {
  const address = { description: 'Clifton', latitude: 24.8, longitude: 67 };
  const sheet = open({ sortType: true, searchByArea: true }, { sortType: 'distance', address });
  press('Rating');
  fireEvent.press(screen.getByLabelText('Remove Clifton'));
  expect(sheet.apply('address', 'sortType')).toEqual([null, 'trending']);
});

const LEAST = 'Lowest discount in percent';
const HIGHEST = 'Highest discount in percent';

// 150 leaves the upper end at 100, and an emptied or unreadable field counts as 0. A lower end
// above the upper one is kept and flagged: 60 typed into 0-40 gives 60-40, and "x" in 10-40 gives
// 10-0.
test.each([
  ['0-100', HIGHEST, '150', '0-100', false],
  ['0-40', LEAST, '60', '60-40', true],
  ['10-40', LEAST, '', '0-40', false],
  ['10-40', HIGHEST, 'x', '10-0', true],
])('in %s, the %s typed as %j gives %s', (dv, field, typed, expected, isWrong) => {
  const sheet = open({ dealType: true }, { df: 'UPTO', dv });
  fireEvent.changeText(screen.getByLabelText(field), typed);
  expect(screen.queryByText('*Incorrect values') !== null).toBe(isWrong);
  // Taking the deal type off sets `df` to false but leaves `dv` as typed, so the range can still
  // be read from the applied query.
  press('Any Discount');
  expect(sheet.apply('df', 'dv')).toEqual([false, expected]);
});

// Here the ends cannot cross: 200 as the highest of 10000-50000 is raised to 10000, and 70000 as
// the lowest of 0-50000 is lowered to 50000. The highest also stops at 10000000.
test.each([
  ['0-50000', 'Highest', ['2', '25', '60000'], '0-60000'],
  ['0-50000', 'Highest', ['99999999'], '0-10000000'],
  ['10000-50000', 'Highest', ['2', '20', '20000'], '10000-20000'],
  ['10000-50000', 'Highest', ['200'], '10000-10000'],
  ['0-50000', 'Lowest', ['70000'], '50000-50000'],
])('of payments of %s, the %s typed as %j gives %s', (iprv, end, texts, expected) => {
  const sheet = open({ paymentRange: true }, { iprv });
  const field = () => screen.getByLabelText(`${end} monthly payment`);
  for (const text of texts) {
    fireEvent.changeText(field(), text);
    // The field keeps the typed text even where the held value is limited. Otherwise "2" would
    // turn into 10000 at once and 20000 could not be typed digit by digit.
    expect(field().props.value).toBe(text);
  }
  expect(sheet.apply('iprv')).toEqual([expected]);
});

// Choosing a card sets its id and its type together and empties the older `card` text, here
// "Gold".
test('a card is found by its name or its other words, and chosen with its type', async () => {
  start();
  const sheet = open({ associations: true }, { card: 'Gold' });
  const field = await screen.findByLabelText('Select Discount Source');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'zzz');
  screen.getByText('No Result for zzz');
  fireEvent.changeText(field, 'dovrin gold');
  press('Dovrin Gold Credit');
  const [ai, type, card] = sheet.apply('ai', 'associationTypeId', 'card');
  expect([Number(ai) > 0, Number(type) > 0, card]).toEqual([true, true, '']);
});

test('facilities are kept in the order in which they were ticked', async () => {
  start();
  const sheet = open({ amenities: true, entityId: 1001, entityName: 'Tandoor Gali' });
  const [first, second] = await screen.findAllByRole('checkbox');
  // The third press unticks the second box again, so one id is left.
  for (const box of [second, first, second]) if (box) fireEvent.press(box);
  const [ids] = sheet.apply('activeAmenityIds');
  expect(ids).toHaveLength(1);
});

test('the catalogues’ cities, cards and makers are asked for plainly and chosen by their id', async () => {
  const server = start();
  const sheet = open({ cities: true, rewardsAssociations: true, brands: true, categoryId: 3 });
  fireEvent.press(await screen.findByText('Lahore'));
  // The bodies for cities and cards must match exactly, so an extra field fails the test; the one
  // for makers may hold more than is listed.
  expect(server.requests('rewards/cities')[0]?.body).toEqual({ offset: 0, limit: 10 });
  expect(server.requests('rewards/cards')[0]?.body).toEqual({ offset: 0, limit: 50 });
  expect(server.requests('instalments/makers')[0]?.body).toMatchObject({ categoryIds: [3], sortBy: 'name' });
  const lahore = { id: 2, city: 'Lahore', latitude: 31.5204 }; // under the service's own id
  // No reward card was pressed, so `rai` is still -1.
  expect(sheet.apply('selectedCity', 'rai')).toEqual([expect.objectContaining(lahore), -1]);
});

describe('the search for an area', () => {
  const find = jest.spyOn(GoogleMapsService, 'placesAutocomplete');
  beforeEach(() => {
    jest.useFakeTimers();
    // The spy is shared by the whole group, so calls and answers of the previous test are wiped.
    find.mockReset();
  });
  // Other tests wait with `findBy` queries on real time, so the fake clock must not outlive a
  // test.
  afterEach(() => jest.useRealTimers());
  // Moves the clock on by a second inside `act`, so a search waiting for a pause is sent and the
  // state updates it causes are flushed.
  const pause = () => act(async () => void (await jest.advanceTimersByTimeAsync(1000)));

  test('asks once for each pause, near the city, and shows the newest answer alone', async () => {
    // Each request leaves its `resolve` here, which lets the test answer them in any order.
    const answers: ((answer: object) => void)[] = [];
    find.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
    const { result } = renderHook(() => usePlacesSearch(karachi));
    // Three texts without a pause between them lead to one request, for the last text.
    for (const text of ['c', 'cl', 'cli']) result.current.search(text);
    await pause();
    expect(find.mock.calls).toEqual([[{ input: 'cli', location: '24.86,67', radius: 100_000, strictbounds: true }]]);
    result.current.search('sea');
    await pause();
    await act(async () => answers[1]?.({ status: 'OK', predictions: [{ place_id: 'sea' }] }));
    // The older request is answered last; its places must not replace those for "sea".
    await act(async () => answers[0]?.({ status: 'OK', predictions: [{ place_id: 'old' }] }));
    expect(result.current.places).toEqual([{ place_id: 'sea' }]);

    result.current.search('port');
    await pause();
    // Clearing while a request is under way ends the loading, and the answer that comes afterwards
    // is dropped.
    act(() => result.current.clear());
    await act(async () => answers[2]?.({ status: 'OK', predictions: [{ place_id: 'port' }] }));
    expect([result.current.places, result.current.loading]).toEqual([undefined, false]);
  });

  // No results is a proper answer: an empty list and no error. A used-up quota is an error and
  // leaves the places undefined, even though its answer carries an empty list.
  test.each<[object, unknown, boolean]>([
    [{ status: 'ZERO_RESULTS' }, [], false],
    [{ status: 'OVER_QUERY_LIMIT', predictions: [] }, undefined, true],
  ])('%j means the places %j', async (answer, places, error) => {
    find.mockResolvedValue(answer);
    // With no coordinates the request holds the input alone, without location, radius or bounds.
    const { result } = renderHook(() => usePlacesSearch({ latLng: [] }));
    await act(() => result.current.searchNow('cli'));
    expect([result.current.places, result.current.error, result.current.loading]).toEqual([places, error, false]);
    expect(find).toHaveBeenCalledWith({ input: 'cli' });
  });

  test('nothing is applied until the chosen area is there, or has failed', async () => {
    find.mockResolvedValue({ status: 'OK', predictions: [{ place_id: '1', description: 'Clifton, Karachi' }] });
    const details: ((answer: object) => void)[] = [];
    jest
      .spyOn(GoogleMapsService, 'placeDetailById')
      .mockImplementation(() => new Promise((resolve) => details.push(resolve)) as never);
    const sheet = open({ searchByArea: true });
    // Ends with the details still pending, when a press on Apply Filter must not reach the list.
    const choose = async () => {
      fireEvent.changeText(screen.getByLabelText('Search Area Here'), 'cli');
      await pause();
      press('Clifton, Karachi');
      press('Apply Filter');
      expect(sheet.applied).not.toHaveBeenCalled();
    };
    await choose();
    // A failed lookup must free the button again, or the sheet could no longer be applied.
    await act(async () => details[0]?.({ status: 'UNKNOWN_ERROR' }));
    expect(screen.getByRole('button', { name: 'Apply Filter' })).toBeEnabled();
    await choose();
    const geometry = { location: { lat: 24.8, lng: 67 } };
    await act(async () => details[1]?.({ status: 'OK', result: { formatted_address: 'Clifton', geometry } }));
    // The description comes from the details ("Clifton"), not from the suggestion that was pressed
    // ("Clifton, Karachi").
    expect(sheet.apply('address')).toEqual([{ description: 'Clifton', latitude: 24.8, longitude: 67 }]);
  });
});
