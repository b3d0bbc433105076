/*
 * Runs the hook against a new Redux store for each simulated start, while the device storage lasts
 * through the whole test. The steps build on one another, and the first expects that nothing is
 * stored yet.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { LocalStorage } from '../localStorage';
import { configureStore } from '../store';
import { useLocalConfiguration } from '.';

const stored = () => LocalStorage.getItem('LOCAL_CONFIGS');

async function startAgain() {
  const store = configureStore();
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
  const { result } = renderHook(useLocalConfiguration, { wrapper });
  await waitFor(() => expect(result.current.data).toBeTruthy());
  return result;
}

test('each start after the first counts, and nobody’s fields are lost', async () => {
  const first = await startAgain();
  expect(await stored()).toMatchObject({ usageCount: 0, zelmoEyesTutorial: false });
  // Both updates come from the same render, so the second keeps the first's field only because
  // `update` reads the store's present state.
  act(() => {
    first.current.update({ zelmoEyesTutorial: true });
    first.current.update({ ratedApp: true });
  });
  expect(first.current.data).toMatchObject({ zelmoEyesTutorial: true, ratedApp: true });
  await startAgain();
  expect(await stored()).toMatchObject({ usageCount: 1, zelmoEyesTutorial: true, ratedApp: true });

  // Replaces the whole record with one lacking `usageCount`: the count becomes 0 + 1 = 1, and the
  // defaults fill the hook's data but aren't written back.
  await LocalStorage.setItem('LOCAL_CONFIGS', { carRecognition: true });
  expect((await startAgain()).current.data).toMatchObject({ usageCount: 1, zelmoEyesTutorial: false });
  expect(await stored()).toEqual({ carRecognition: true, usageCount: 1 });
});
