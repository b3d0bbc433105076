import { render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { setInitialProps } from '../../shell/initialProps';
import { location } from '../../shell/location';
import { pendingChoice } from '../../shell/location/pendingChoice';
import { karachi, startDetail } from '../../shell/testing';
import { LocationsScreen } from './LocationsScreen';

test.each([
  ['built anew for the city just found, it goes on', false, 1],
  ['opened from another screen after a search that failed, it stays', true, 0],
])('%s', async (_, canGoBack, times) => {
  const { store, wrapper } = await startDetail();
  setInitialProps({ type: 'deals' });
  location.register(store);
  store.dispatch({ type: 'app/Location/SET_CITY_SUCCESS', payload: karachi });
  pendingChoice.begin();
  const navigation = { reset: jest.fn(), canGoBack: () => canGoBack, isFocused: () => true };
  render(
    <IntlProvider locale="en" onError={() => {}}>
      <LocationsScreen navigation={navigation as never} route={{ name: 'locations' }} />
    </IntlProvider>,
    { wrapper },
  );
  await waitFor(() => expect(screen.getAllByText('Lahore').length).toBeGreaterThan(0));
  expect(navigation.reset).toHaveBeenCalledTimes(times);
  expect(pendingChoice.isOn()).toBe(false);
});
