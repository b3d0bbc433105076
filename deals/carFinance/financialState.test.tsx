/*
 * Takes one journey through useUserFinancialState on a configured store: it is filled, moved to
 * another car and ended by submitSuccess. Each step builds on the state left by the one before, so
 * their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '../shell/store';
import { submitSuccess } from './applications/submitted';
import { userFinancialState, useUserFinancialState } from './financialState';

test('a journey grows, takes another car without what belonged to the one before, and ends with its application', () => {
  const store = configureStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useUserFinancialState(), { wrapper });
  // A function, since result.current is replaced when the hook renders again; a value kept from
  // earlier would show the old journey.
  const journey = () => result.current;
  act(() => void journey().beginCar({ carId: 3, carVariantId: 31, carPrice: 2_000_000 }));
  act(() => void journey().setState({ monthlyIncome: 90_000, customerDeposit: 500_000, calculatorConfigs: { a: 1 } }));
  expect(journey()).toMatchObject({ carPrice: 2_000_000, monthlyIncome: 90_000, calculatorConfigs: { a: 1 } });

  act(() => void journey().beginCar({ carName: 'Old one', carPrice: 700_000 }));
  expect(journey()).toMatchObject({ carName: 'Old one', carPrice: 700_000, monthlyIncome: 90_000 });
  expect([journey().carId, journey().customerDeposit, journey().calculatorConfigs]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);

  // The key itself must be gone. `in` tells that apart from a key that holds undefined, which is
  // what beginCar leaves behind.
  act(() => void journey().setState({ tenure: 3 }, ['monthlyIncome']));
  expect('monthlyIncome' in journey()).toBe(false);

  // With tenure 4 the state no longer equals this payload, so the journey stays. Set back to 3 it
  // is another object with equal contents, which is enough for it to be emptied.
  const sent = userFinancialState.select(store.getState()).state;
  act(() => void journey().setState({ tenure: 4 }));
  act(() => void store.dispatch(submitSuccess(sent)));
  expect(journey().tenure).toBe(4); // another plan was made meanwhile
  act(() => void journey().setState({ tenure: 3 }));
  act(() => void store.dispatch(submitSuccess(sent)));
  expect(journey().tenure).toBeUndefined();
});
