/*
 * Tests a submission domain through its hooks on a real store, with a sender whose promises the
 * test settles itself. Each call leaves a function in `answers`, so `answers[0]` settles the first
 * request and `answers[1]` the second, whenever the test wants. That lets it look at the state
 * while a request still runs. One test is about who is told an outcome, the other about an answer
 * that comes after a reset.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineSlices, createRegisteredStore } from './registry';
import { createSubmission, useOwnOutcome } from './submission';

test('of the screens that share a domain only the one that sent is told, and it sends once at a time', async () => {
  const answers: ((answer: string) => void)[] = [];
  const send = jest.fn(
    ({ text }: { text: string }) =>
      new Promise<string>((resolve, reject) => {
        // The word "no" stands for a failure. Any other answer comes back behind the text that was
        // sent, which shows whose request it belongs to: "a" and "yes" give "a yes".
        answers.push((answer) => (answer === 'no' ? reject(answer) : resolve(`${text} ${answer}`)));
      }),
  );
  const { useSubmission } = createSubmission('Test', 'test', send);
  // Stands for a screen: it reads the shared domain and sends through `useOwnOutcome`, which
  // remembers whether this screen is waiting.
  const useScreen = ({ onSuccess, onFailure }: Record<'onSuccess' | 'onFailure', jest.Mock>) => {
    const domain = useSubmission();
    const ask = useOwnOutcome(domain, { onSuccess, onFailure });
    return (text: string) => ask(() => domain.submit({ text }));
  };
  const store = createRegisteredStore((reducers = {}) => combineSlices(reducers));
  // Both screens are rendered in this wrapper and so share one store. With a store each, the one
  // beneath could not hear of the other's request at all.
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store as never}>{children}</Provider>;
  const front = { onSuccess: jest.fn(), onFailure: jest.fn() };
  const beneath = { onSuccess: jest.fn(), onFailure: jest.fn() };
  renderHook(() => useScreen(beneath), { wrapper });
  const { result } = renderHook(() => useScreen(front), { wrapper });

  // Both calls come before the screen draws again, so `submitting` can't hold back the second. The
  // ref inside `useOwnOutcome` does, and "b" is dropped, not queued.
  act(() => {
    result.current('a');
    result.current('b');
  });
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => answers[0]?.('yes'));
  await waitFor(() => expect(front.onSuccess).toHaveBeenCalledWith('a yes'));

  // The first outcome has freed the screen, so "c" is sent. As "b" never reached `send`, its
  // answer is the second in the list.
  act(() => result.current('c'));
  await act(async () => answers[1]?.('no'));
  await waitFor(() => expect(front.onFailure).toHaveBeenCalledWith('no'));
  // Still the one call from "a": a failure must not tell the earlier success again.
  expect(front.onSuccess).toHaveBeenCalledTimes(1);
  expect(beneath.onSuccess).not.toHaveBeenCalled();
  expect(beneath.onFailure).not.toHaveBeenCalled();
});

test('the answer to a request that was given up is not taken for that of the next', async () => {
  const answers: ((answer: string) => void)[] = [];
  const { useSubmission } = createSubmission(
    'Given',
    'given',
    (_: object) => new Promise<string>((r) => answers.push(r)),
  );
  const store = createRegisteredStore((reducers = {}) => combineSlices(reducers));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store as never}>{children}</Provider>;
  const { result } = renderHook(useSubmission, { wrapper });
  // Submit, reset, submit: two requests are now open, and the domain has given up the first.
  act(() => void result.current.submit({}));
  act(() => void result.current.reset());
  act(() => void result.current.submit({}));
  await act(async () => answers[0]?.('first'));
  // The late first answer leaves the second request running. Had it been taken, `success` would be
  // "first" and `submitting` false.
  expect(result.current).toMatchObject({ submitting: true, success: false });
  await act(async () => answers[1]?.('second'));
  expect(result.current).toMatchObject({ submitting: false, success: 'second' });
});
