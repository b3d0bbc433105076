/*
 * Runs the hook with the app's store and a fake `fetch` that hands out prepared answers. It is one
 * story in steps: a failed load, a reload, a move within the city and a reset. Later steps rely on
 * the answers and the call count that earlier ones leave.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { RESET } from '../../shell/location';
import { setDomain } from '../../shell/request';
import { configureStore } from '../../shell/store';
import { useCategories } from '.';

const karachi = { city: 'Karachi', country: 'Pakistan', latLng: [] as number[] };
const answers: unknown[] = [];
/**
 * Each call takes the next answer from the queue, so the answers must stand in the order of the
 * requests.
 */
const fetch = jest.fn(async (_url: string, _init?: RequestInit) => Response.json(answers.shift()));

test('the categories of a city are asked for once, wherever in it the customer is', async () => {
  global.fetch = fetch as unknown as typeof global.fetch;
  setDomain('http://main/');
  const store = configureStore();
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
  const show = (latLng: number[] = []) =>
    renderHook(useCategories, { wrapper, initialProps: { currentLocation: { ...karachi, latLng } } });

  // The first answer isn't a list and causes the error. The second has one usable row beside a
  // null and a row without a name. The third is for the load after the reset.
  answers.push({ msg: 'no' }, [{ id: '4', name: 'Food', entities: 3, dealCount: null }, null, { id: 5 }], []);
  const first = show();
  expect(first.result.current).toMatchObject({ fetching: true, data: [] });
  await waitFor(() => expect(first.result.current.error).toBeTruthy());
  act(() => first.result.current.reload());
  const names = () => first.result.current.data.map(({ id, name }) => `${id} ${name}`);
  // `_all` is in none of the answers; the hook's data put it in front.
  await waitFor(() => expect(names()).toEqual(['_all All', '4 Food']));
  first.rerender({ currentLocation: { ...karachi, latLng: [24.8, 67] } });
  show([24.9, 67.1]);
  // The two calls are the failed load and its reload. Neither the new position nor the second hook
  // adds one.
  expect(fetch).toHaveBeenCalledTimes(2);

  act(() => void store.dispatch({ type: RESET }));
  // After the reset even `_all` is gone, which tells data not loaded from the loaded but empty
  // list below.
  await waitFor(() => expect(names()).toEqual([]));
  show();
  await waitFor(() => expect(names()).toEqual(['_all All']));
});
