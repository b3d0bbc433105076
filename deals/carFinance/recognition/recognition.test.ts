/*
 * Runs the hook against a configured store with global.fetch replaced, and checks that a reset
 * cuts off the answer to the photo before it.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setConfigs } from '../../shell/configs';
import { configureStore } from '../../shell/store';
import { useCarRecognition } from '.';

test('an answer about an earlier photo never shows under a later one', async () => {
  setConfigs({ MERROW_DOMAIN: 'https://photos.example' });
  // Collects one resolver per request in the order sent, so the test decides when each photo is
  // answered: answers[0] belongs to 'first', answers[1] to 'second'.
  const answers: ((name: string) => void)[] = [];
  global.fetch = jest.fn(
    () =>
      new Promise((resolve) => {
        answers.push((name) => resolve(Response.json({ predictions: [{ id: 1, name, label: name }] })));
      }),
  ) as typeof fetch;
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store: configureStore(), children });
  const { result } = renderHook(useCarRecognition, { wrapper });
  const send = (uri: string) =>
    act(() => {
      result.current.fetch({ image: { uri, type: 'image/jpg', name: 'a.jpg', file: new Blob(['x']) } });
    });

  send('first');
  // The request must be out before the reset, or there would be no pending answer to discard.
  await waitFor(() => expect(answers).toHaveLength(1));
  act(() => void result.current.reset());
  expect(result.current.localImageUrl).toBeUndefined();
  send('second');
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () => answers[0]?.('Old'));
  // Had the late answer got through, fetching would be false by now and data would hold 'Old'.
  expect(result.current).toMatchObject({ fetching: true, localImageUrl: 'second' });
  await act(async () => answers[1]?.('New'));
  await waitFor(() => expect(result.current.data?.map(({ name }) => name)).toEqual(['New']));
});
