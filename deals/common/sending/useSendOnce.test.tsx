import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import { showAlert } from '../../../platform/alert';
import { RequestFailure } from '../../../platform/faults';
import { setInitialProps } from '../../shell/initialProps';
import { useSendOnce } from './useSendOnce';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
const alerts = jest.mocked(showAlert).mock.calls;

const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext.Provider value={{ isFocused: () => true } as never}>
    <IntlProvider locale="en" onError={() => {}}>
      {children}
    </IntlProvider>
  </NavigationContext.Provider>
);
const header = { id: 'header', defaultMessage: 'Redeem' };
const refused = { id: 'refused', defaultMessage: 'Refused' };

const open = (request: string, onSent = jest.fn()) =>
  renderHook(() => useSendOnce({ request, header, refused, onSent }), { wrapper }).result;

beforeEach(() => {
  alerts.length = 0;
  setInitialProps({ userId: 'sana' });
});

test.each([
  ['refused', new RequestFailure('refused', 400), 'Refused', 0],
  ['lost at a gateway', new RequestFailure('refused', 502), /No answer came/, 1],
  ['without an answer', new RequestFailure('offline'), /No answer came/, 1],
])('a request %s is told, and repeated without a question only when nothing can have arrived', async (...given) => {
  const [name, failure, told, questions] = given;
  const first = open(name);
  act(() => void first.current.submit(() => Promise.reject(failure)));
  await waitFor(() => expect(first.current.failure?.defaultMessage).toMatch(told));

  const send = jest.fn(async () => {});
  const again = open(name);
  act(() => void again.current.submit(send));
  if (questions) {
    await waitFor(() => expect(alerts).toHaveLength(1));
    expect(send).not.toHaveBeenCalled();
    act(() => alerts[0]?.[2]?.[1]?.onPress?.());
  }
  await waitFor(() => expect(again.current.isSent).toBe(true));
  expect(send).toHaveBeenCalledTimes(1);
});

test('two presses send once, and who has gone on is told by a dialog, but no other customer', async () => {
  const answers: (() => void)[] = [];
  const send = jest.fn(() => new Promise<void>((resolve) => answers.push(resolve)));
  for (const [user, told] of [
    ['sana', 1],
    ['rehman', 0],
  ] as const) {
    alerts.length = 0;
    setInitialProps({ userId: 'sana' });
    const { result, unmount } = renderHook(() => useSendOnce({ request: user, header, refused }), { wrapper });
    const { submit } = result.current;
    act(() => {
      void submit(send);
      void submit(send);
    });
    await waitFor(() => expect(answers).toHaveLength(1));
    unmount();
    setInitialProps({ userId: user });
    answers.pop()?.();
    await act(async () => {});
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(alerts.map(([title]) => title)).toEqual(Array(told).fill('Redeem'));
  }
  expect(send).toHaveBeenCalledTimes(2);
});
