/*
 * Tests the ways in which a customer finds a car: choosing brand and model, the colour swatches,
 * the search filters and the field for a used car. The first three are checked by plain function
 * calls. The field is rendered inside a store, messages and navigation, with fetch replaced and
 * the clock faked, so that its delays can be stepped through.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { LanguageProvider } from '../kit/language/LanguageProvider';
import { withRemoteMessages } from '../kit/language/messages';
import { setConfigs } from '../shell/configs';
import { configureStore } from '../shell/store';
import { placeOf, swatchesOf } from './CarDetailScreen/swatches';
import { getFilters } from './CarSearchScreen/filters';
import { select } from './CarSelectionScreen/selection';
import { readBounds } from './RecommendationFilterScreen/bounds';
import { UsedCarSelect } from './UsedCarDetailsScreen/UsedCarSelect';
import { noCar, type UsedCarRecord } from './usedCars';

// toBe asks for the same object: choosing the brand that is already chosen must hand back the
// state untouched, with its model, variant and price.
test('who chooses another brand or model begins below it anew', () => {
  const whole = { brandId: 1, modelId: 2, variantId: 3, price: 4 };
  expect(select(whole, { type: 'SELECT_BRAND', id: 1 })).toBe(whole);
  expect(select(whole, { type: 'SELECT_BRAND', id: 9 })).toEqual({ brandId: 9 });
  expect(select(whole, { type: 'SELECT_MODEL', id: 9 })).toEqual({ brandId: 1, modelId: 9 });
});

// imageIndex counts among all pictures, not just the coloured ones: red is the first swatch but
// the second picture, hence 1. A missing place and one past the end, here 2 with two pictures,
// both fall back to 0.
test('a colour leads to its own picture, also after one without a colour', () => {
  const red = { name: 'Red', value: '#f00' };
  const pictures = [{ pathUrl: 'a' }, { pathUrl: 'b', color: red }];
  expect(swatchesOf(pictures)).toEqual([{ ...red, imageIndex: 1 }]);
  expect([undefined, 1, 2].map((place) => placeOf(place, pictures))).toEqual([0, 1, 0]);
});

// A minimum of 0 and an empty transmission count as not set, which leaves ltePrice alone. In
// readBounds a given bound replaces just its own default: a maximum of 9 leaves the minimum at
// 500,000.
test('a search is narrowed by what is set alone', () => {
  expect(getFilters({ price: { min: 0, max: 9 }, transmission: '' })).toEqual({ ltePrice: 9 });
  expect(readBounds({ carPrice: { max: 9 } })).toMatchObject({
    price: { min: 500_000, max: 9 },
    engineSize: { min: 600, max: 5000 },
  });
});

describe('the only used car that fits', () => {
  const onSelect = jest.fn();
  const gt = { id: 3, completeName: 'Sella GT' };

  // Holds the selection as a page would, so that the field gets back what it has chosen, while
  // onSelect records the calls.
  function Form() {
    const [car, setCar] = useState<UsedCarRecord>(noCar);
    const choose = (next: UsedCarRecord) => {
      onSelect(next);
      setCar(next);
    };
    return <UsedCarSelect selectedItem={car} onSelect={choose} />;
  }
  /** Lets time pass in steps, for what is drawn on the way starts further timers. */
  const pass = async (ms: number) => {
    for (let passed = 0; passed < ms; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
  };
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Name of your car'), text);

  beforeEach(async () => {
    jest.useFakeTimers();
    // The mock is shared by the tests of this group, so calls left from one would be counted in
    // the next.
    onSelect.mockClear();
    setConfigs({ carFinanceDomain: 'https://cars.example', templates: { screen: 'dovrin' } });
    // Reads the search text from the request's body: 'gt' finds the one car, any other text finds
    // none.
    global.fetch = jest.fn(async (_, init) => {
      const { filters } = JSON.parse(String((init as RequestInit).body));
      return Response.json(filters.queryCompleteName === 'gt' ? [gt] : []);
    }) as typeof fetch;
    render(
      <Provider store={configureStore()}>
        <LanguageProvider messages={withRemoteMessages({})}>
          {() => (
            <NavigationContainer>
              <Form />
            </NavigationContainer>
          )}
        </LanguageProvider>
      </Provider>,
    );
    await pass(600); // until the first list shows
  });
  afterEach(() => jest.useRealTimers());

  test('is chosen after two seconds', async () => {
    type('gt');
    // The choice has to fall between 2400 and 2600 ms after the typing. The comparison of all
    // calls also shows that it is made just once.
    await pass(2400);
    expect(onSelect).not.toHaveBeenCalled();
    await pass(200);
    expect(onSelect.mock.calls).toEqual([[gt]]);
  });

  test('is not chosen for who types on, and given up by who changes its name', async () => {
    type('gt');
    // At 1500 ms the choice is still pending, and typing on must cancel it for good, however long
    // the wait after it.
    await pass(1500);
    type('gt 2');
    await pass(5000);
    expect(onSelect).not.toHaveBeenCalled();
    // 3000 ms are enough for the car to be chosen, so the change of name that follows has a choice
    // to give up.
    type('gt');
    await pass(3000);
    type('Sella G');
    expect(onSelect.mock.calls).toEqual([[gt], [noCar]]); // at once: the customer may go on
  });

  test('is not chosen once the page is left', async () => {
    type('gt');
    await pass(1000);
    // Leaves while the choice is pending. The 5000 ms after it go well beyond the moment at which
    // it would have been made.
    screen.unmount();
    await pass(5000);
    expect(onSelect).not.toHaveBeenCalled();
  });
});
