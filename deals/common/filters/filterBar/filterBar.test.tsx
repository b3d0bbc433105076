/*
 * Renders `ListingFilterBar` with a store and the translations, and checks which chips a query
 * gives and which callback each press reaches. `show` mounts the bar and returns its mocks, and
 * `removable` reads the chips back from the screen. The last table checks `startCase` by itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LanguageProvider } from '../../../kit/language/LanguageProvider';
import { translationMessages } from '../../../kit/language/messages';
import { configureStore } from '../../../shell/store';
import { defaultFilters, type Filters } from '../query';
import { startCase } from './chipContent';
import { ListingFilterBar } from './ListingFilterBar';

const actions = () => ({ onPress: jest.fn(), onSortPress: jest.fn(), onCancel: jest.fn(), onSingleCancel: jest.fn() });

/**
 * The count defaults to the number of filters passed in, so naming one filter is enough to bring
 * up the applied bar; a test passes 0 to keep the two buttons.
 */
function show(filters: Filters, filtersCount = Object.keys(filters).length) {
  const on = actions();
  render(
    <Provider store={configureStore()}>
      <LanguageProvider messages={translationMessages}>
        {() => (
          <ListingFilterBar
            query={{ ...defaultFilters, ...filters }}
            defaultFilters={defaultFilters}
            filtersCount={filtersCount}
            {...on}
          />
        )}
      </LanguageProvider>
    </Provider>,
  );
  return on;
}

/**
 * Reads the chips in screen order from the labels of their "x" buttons. "Clear all filters" does
 * not match the pattern and stays out.
 */
const removable = () =>
  screen.queryAllByLabelText(/^Remove /).map((one) => one.props.accessibilityLabel.replace('Remove ', ''));

// The search text comes first even when another filter precedes it. `dv` has no chip of its own:
// it fills the range of UPTO and goes unseen with BOGO. `sortType`, `card` and `sortOrder` give no
// chip either.
test.each<[Filters, string[]]>([
  [{ openNow: true, query: 'pizza', sortType: 'rating' }, ['Searching:pizza', 'Open Now']],
  [{ df: 'UPTO', dv: '10-50' }, ['Discount Range (10 - 50%)']],
  [{ df: 'BOGO', dv: '10-50' }, ['Buy One Get One Free']],
  [{ activeAmenityIds: [3, 4], card: 'Gold', sortOrder: 'desc' }, ['With (2) Facilities']],
  [{ address: { description: 'Clifton', latitude: 1, longitude: 2 } }, ['Nearest to: Clifton']],
  [{ prv: '1000-5000', selfDeal: true }, ['With Brand Offers', '1000 - 5000']],
])('%j shows %j', (filters, chips) => {
  show(filters);
  expect(removable()).toEqual(chips);
});

// After the second `show`, `screen` looks at the newer rendering, so the later presses reach the
// mocks in `on`. The cancel callback gets the filter's key, not its label.
test('an order alone keeps the two buttons; a chip takes its own filter off', () => {
  const order = show({ sortType: 'distance' }, 0);
  fireEvent.press(screen.getByText('Nearby'));
  fireEvent.press(screen.getByText('Filters'));
  expect([order.onSortPress, order.onPress].map((one) => one.mock.calls.length)).toEqual([1, 1]);
  const on = show({ openNow: true });
  fireEvent.press(screen.getByLabelText('Remove Open Now'));
  expect(on.onSingleCancel).toHaveBeenCalledWith('openNow');
  fireEvent.press(screen.getByLabelText('Clear all filters'));
  expect(on.onCancel).toHaveBeenCalled();
});

test.each([
  ['northNazimabad', 'North Nazimabad'],
  ['main-boulevard_2', 'Main Boulevard 2'],
])('%s reads %s', (name, read) => expect(startCase(name)).toBe(read));
