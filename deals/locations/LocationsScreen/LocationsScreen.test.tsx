/*
 * Tests what the locations screen does by itself when it opens after an earlier search for a city.
 * Each test puts an outcome into the store before rendering, because the screen reads the pending
 * choice and the earlier error on mount.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { setInitialProps } from '../../shell/initialProps';
import { location } from '../../shell/location';
import { pendingChoice } from '../../shell/location/pendingChoice';
import { karachi, startDetail } from '../../shell/testing';
import { LocationsScreen } from './LocationsScreen';

/** The screen, opened after the store has heard of an outcome. */
async function open(outcome: string, payload: unknown, canGoBack: boolean) {
  const { store, wrapper } = await startDetail();
  setInitialProps({ type: 'deals' });
  location.register(store);
  store.dispatch({ type: `app/Location/${outcome}`, payload });
  // Only `reset` is observed. `isFocused` has to be true, or the screen would refuse to go home.
  const navigation = { reset: jest.fn(), canGoBack: () => canGoBack, isFocused: () => true };
  render(
    <IntlProvider locale="en" onError={() => {}}>
      <LocationsScreen navigation={navigation as never} route={{ name: 'locations' }} />
    </IntlProvider>,
    { wrapper },
  );
  // Waits until the cities have loaded, so that the tests look at a settled screen.
  await waitFor(() => expect(screen.getAllByText('Lahore').length).toBeGreaterThan(0));
  return navigation;
}

test.each([
  ['built anew for the city just found, it goes on', false, 1],
  ['opened from another screen after a search that failed, it stays', true, 0],
])('%s', async (_, canGoBack, times) => {
  // Has to come before rendering, as the screen looks for a pending choice just once.
  pendingChoice.begin();
  const navigation = await open('SET_CITY_SUCCESS', karachi, canGoBack);
  expect(navigation.reset).toHaveBeenCalledTimes(times);
  // The choice ends in both cases, whether the screen leaves or stays.
  expect(pendingChoice.isOn()).toBe(false);
});

test('a position refused on an earlier visit is told, and not asked for again', async () => {
  await open('SET_CITY_FAILURE', 'DENIED', true);
  screen.getByText(/^We need to access device location/);
  // Queried rather than got, because `getByText` would throw on the absence that is expected here.
  expect(screen.queryByText('Go Back')).toBeNull();
});
