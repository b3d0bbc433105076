/*
 * Checks the home from three sides: which shortcut tiles a configuration yields, where a carousel
 * comes to rest, and what the whole screen shows and opens for a guest and a member. The screen
 * tests go through open, which starts a test server, sets the start properties, configuration and
 * city, and renders the screen with a mocked navigation. Configurations are global, so they are
 * put back after each test.
 */
import '../../shell/navigation/routes';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import * as links from '../../../platform/links';
import { slideAt } from '../../kit/Carousel';
import { type Configuration, getConfigs, setConfigs } from '../../shell/configs';
import { type InitialProps, setInitialProps } from '../../shell/initialProps';
import { location } from '../../shell/location';
import { startDetail } from '../../shell/testing';
import { ExploreScreen } from './ExploreScreen';
import { getShortcuts } from './shortcuts';

/**
 * The default list is read while the module loads, before a test has changed it.
 */
const initial = { shortcutLinks: getConfigs('shortcutLinks'), shortcutConfigs: undefined, disabledFeatures: [] };
afterEach(() => setConfigs(initial));

const listing = (params: object) => ({ routeName: 'entityListing', params: expect.objectContaining(params) });
// The tiles come from filtering the built-in table, so a name given twice yields one tile and the
// order of the names has no effect. 'mine' is not in that table and is dropped, although there is
// a change for it. A change replaces whole fields: nearBy keeps its icon but gets a new route, and
// null takes the route of topRated away.
test.each<[string, Configuration, object[]]>([
  [
    'four without a configuration',
    {},
    [
      { id: 'openNow', route: listing({ openNow: true, categoryId: '_all' }) },
      { id: 'brandOffers', route: listing({ selfDeal: true }) },
      { id: 'maxDiscount', route: listing({ sortType: 'discountPercentage' }) },
      { id: 'nearBy', route: listing({ sortType: 'distance' }) },
    ],
  ],
  [
    'those named, in their own order',
    { shortcutLinks: ['trending', 'openNow', 'openNow'] },
    [{ id: 'openNow' }, { id: 'trending' }],
  ],
  [
    'changed field by field, unknown ones left out',
    {
      shortcutLinks: ['nearBy', 'topRated', 'mine'],
      shortcutConfigs: [
        { id: 'nearBy', route: { routeName: 'search' } },
        { id: 'topRated', route: null },
        { id: 'mine' },
      ],
    },
    [
      { id: 'nearBy', icon: 'navigation', route: { routeName: 'search' } },
      { id: 'topRated', route: null },
    ],
  ],
  ['none', { shortcutLinks: [] }, []],
])('shortcuts: %s', (_, configuration, expected) => {
  setConfigs(configuration);
  const shown = getShortcuts();
  expect(shown).toHaveLength(expected.length);
  // Only the fields named in a row are compared, so a row may give no more than the id.
  expect(shown).toMatchObject(expected);
});

// Slides are 100 wide here. Without a loop, offset 240 is nearest to place 2. With a loop, three
// slides rest at places 2 to 4 with copies around them: offset 100 is place 1, a copy of the last
// slide, and so rests at place 4 with index 2.
test.each([
  [0, 3, false, { index: 0, place: 0 }],
  [240, 3, false, { index: 2, place: 2 }],
  [200, 3, true, { index: 0, place: 2 }],
  [100, 3, true, { index: 2, place: 4 }], // a copy before the first
  [510, 3, true, { index: 0, place: 2 }], // a copy behind the last
  [0, 2, true, { index: 0, place: 2 }],
])('at %d of %d slides (loop: %s) rests %j', (offset, count, isLoop, expected) => {
  expect(slideAt(offset, 100, count, isLoop)).toEqual(expected);
});

const guest: InitialProps = { type: 'deals', enableRedemption: true };
const member: InitialProps = { ...guest, userId: 'new-member' };

async function open(props: InitialProps, configuration: Configuration = {}) {
  const server = await startDetail();
  setInitialProps(props);
  setConfigs(configuration);
  const city = { city: 'Karachi', country: 'Pakistan' };
  // The location domain is registered first, so that it is there to take the city from the action
  // that follows.
  location.register(server.store);
  server.store.dispatch({ type: 'app/Location/SET_CITY_SUCCESS', payload: city });
  const navigation = { navigate: jest.fn(), canGoBack: () => false, isFocused: () => true };
  render(
    <IntlProvider locale="en" onError={() => {}}>
      <ExploreScreen navigation={navigation as never} route={{ name: 'home' }} />
    </IntlProvider>,
    { wrapper: server.wrapper },
  );
  // The categories show that the first answers have arrived; settled then waits for the other
  // requests, so the tests can query without waiting.
  await screen.findByText('Restaurants');
  await act(() => server.settled());
  // The last call is looked up when went is called, so it tells of the latest press.
  return { ...server, went: () => navigation.navigate.mock.lastCall };
}

/**
 * The keys also serve as the names of the features that the last case below switches off, and
 * their order is the order in which expected parts must be listed.
 */
const parts = {
  slider: 'Saffron Angan',
  referrals: 'Hungry right now?',
  campaigns: 'Tea for Two',
  recentDeals: 'New Offers',
  associations: 'Our Cards',
  redeemed: 'Redeemed Deals',
  poweredByFooter: 'Powered By Brisko Zelmo',
  support: 'Contact our customer support',
};
type Part = keyof typeof parts;
test.each<[string, InitialProps, Configuration, Part[]]>([
  ['a guest', guest, {}, ['slider', 'referrals', 'recentDeals', 'associations', 'poweredByFooter']],
  [
    'a member',
    member,
    { customerSupportPhone: '+92 21 1' },
    ['slider', 'referrals', 'campaigns', 'recentDeals', 'redeemed', 'poweredByFooter', 'support'],
  ],
  ['whoever started with all of it switched off', guest, { disabledFeatures: Object.keys(parts) }, []],
])('%s sees what is for them', async (_, props, configuration, expected) => {
  const { requests } = await open(props, configuration);
  // Banners are found by label instead of text, and several may carry the same one, so the first
  // match is enough.
  const isShown = (text: string) => Boolean(screen.queryByText(text) ?? screen.queryAllByLabelText(text)[0]);
  expect((Object.keys(parts) as Part[]).filter((part) => isShown(parts[part]))).toEqual(expected);
  // A part that is not for this customer must not even send its request; one that is shown sends
  // exactly one.
  for (const part of ['slider', 'referrals', 'campaigns'] as const)
    expect(requests(`deals/${part}`)).toHaveLength(expected.includes(part) ? 1 : 0);
});

test('the home leads on', async () => {
  // The real function would hand the address to the device.
  const opened = jest.spyOn(links, 'openUrl').mockResolvedValue(undefined as never);
  const { went, requests } = await open(member);
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  press('Shopping');
  expect(went()).toEqual([
    'entityListing',
    { categoryId: 3, categoryName: 'Shopping', source: 'CATEGORY_LIST', initialPage: 3 },
    expect.anything(),
  ]);
  press('Hungry right now?');
  expect(went()?.slice(0, 2)).toEqual([
    'entityListing',
    { categoryId: 1, categoryName: 'Restaurants', openNow: 'true' },
  ]);
  press('Tea for Two');
  expect(went()?.slice(0, 2)).toEqual(['cameraRedemption', { campaignId: 43, userId: 'new-member' }]);
  press('Welcome to the club'); // whose voucher the customer holds
  expect(went()?.[1]).toMatchObject({ campaignId: 43 });
  fireEvent.press(screen.getAllByLabelText('Saffron Angan')[0] as never);
  expect(went()?.[1]).toMatchObject({ initialIndex: 0, launcher: 'Slider', data: expect.arrayContaining([]) });
  press('The weekend magazine');
  await waitFor(() => expect(opened).toHaveBeenCalledWith(expect.stringContaining('https://www.varnellife.example')));
  expect(requests('deals/categories')).toHaveLength(1);
});
