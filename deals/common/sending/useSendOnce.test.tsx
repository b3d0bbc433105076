import NetInfo from '@react-native-community/netinfo';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import { showAlert } from '../../../platform/dialog/alert';
import { RequestFailure } from '../../../platform/faults';
import { list, text } from '../../../platform/read';
import { endCustomer } from '../../../platform/roots';
import { type InitialProps, setInitialProps } from '../../shell/initialProps';
import { LocalStorage } from '../../shell/localStorage';
import { useSendOnce } from './useSendOnce';

jest.mock('../../../platform/dialog/alert', () => ({ showAlert: jest.fn() }));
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
const lost = new RequestFailure('offline');
const no = new RequestFailure('refused', 409);

const open = (request: string, phone?: string) =>
  renderHook(() => useSendOnce({ request, phone, header, refused, onSent: jest.fn() }), { wrapper }).result;

beforeEach(() => {
  alerts.length = 0;
  setInitialProps({ userId: 'sana' });
});

test.each([
  ['refused', new RequestFailure('refused', 400), 'Refused', 0],
  ['lost at a gateway', new RequestFailure('refused', 502), /No answer came/, 1],
  ['without an answer', lost, /No answer came/, 1],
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

test('a request refused after one without an answer is not told as if neither had arrived', async () => {
  const { current } = open('refused as a second one');
  await act(() => current.submit(() => Promise.reject(lost)));
  const again = open('refused as a second one');
  await act(() => again.current.submit(() => Promise.reject(no)));
  await act(async () => alerts[0]?.[2]?.[1]?.onPress?.());
  await waitFor(() => expect(again.current.failure?.defaultMessage).toMatch(/your last one may have arrived/));
});

test('a connection that goes while the customer is asked does not undo the first request', async () => {
  const { current } = open('asked offline');
  await act(() => current.submit(() => Promise.reject(lost)));
  const again = open('asked offline');
  const send = jest.fn(async () => {});
  await act(() => again.current.submit(send));
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false, type: 'none' } as never);
  await act(async () => alerts[0]?.[2]?.[1]?.onPress?.());
  await waitFor(() => expect(again.current.failure?.defaultMessage).toMatch(/your last one may have arrived/));
  expect(send).not.toHaveBeenCalled();
});

test.each([
  ['lost', 'has arrived', lost, null, /No answer came/, 1],
  ['refused', 'has arrived', no, null, /your last one may have arrived/, 0],
  ['refused', 'was refused', no, no, 'Refused', 0],
] as const)('a request that is %s after a later one %s is told', async (...given) => {
  const [end, laterEnd, failure, laterFailure, told, questions] = given;
  const request = `${end}, later ${laterEnd}`;
  const ends: (() => void)[] = [];
  const first = open(request);
  act(() => void first.current.submit(() => new Promise((_, fail) => ends.push(() => fail(failure)))));
  await waitFor(() => expect(ends).toHaveLength(1));
  const again = open(request);
  await act(() => again.current.submit(() => (laterFailure ? Promise.reject(laterFailure) : Promise.resolve())));
  await act(async () => alerts[0]?.[2]?.[1]?.onPress?.());
  await waitFor(() => expect(again.current.isSending).toBe(false));
  const press = async () => {
    alerts.length = 0;
    const next = open(request);
    await act(() => next.current.submit(async () => {}));
    return alerts.length;
  };
  expect(await press()).toBe(1); // the first is still under way
  await act(async () => ends[0]?.());
  await waitFor(() => expect(first.current.failure?.defaultMessage).toMatch(told));
  expect(await press()).toBe(questions);
});

test('two presses send once, and who has gone on is told by a dialog, but no other customer', async () => {
  const answers: (() => void)[] = [];
  const send = jest.fn(() => new Promise<void>((resolve) => answers.push(resolve)));
  for (const [user, told, leave] of [
    ['sana', 1, () => {}],
    ['rehman', 0, () => {}],
    ['sana', 0, endCustomer], // signed out of the host, where the next one hasn't opened the deals area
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
    leave();
    answers.pop()?.();
    await act(async () => {});
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(alerts.map(([title]) => title)).toEqual(Array(told).fill('Redeem'));
  }
  expect(send).toHaveBeenCalledTimes(3);
});

test.each<[string, InitialProps, string, InitialProps, string, number]>([
  ['another member', { userId: 'a' }, '', { userId: 'b' }, '', 0],
  ['another buyer of a car', { user: { id: 1 } }, '', { user: { id: 2 } }, '', 0],
  ['a guest after a member', { userId: 'c' }, '0300-1111111', {}, '0300-1111111', 0],
  ['a guest who has signed in', {}, '0300-5555555', { userId: 'd' }, '03005555555', 1],
  ['another guest', {}, '0300-2222222', {}, '0300-3333333', 0],
  ['the same guest', {}, '0300-4444444', {}, '03004444444', 1],
])('what was sent without an answer is asked about for %s only if it was theirs', async (...given) => {
  const [name, before, phoneBefore, next, phone, questions] = given;
  setInitialProps(before);
  const first = open(`for ${name}`, phoneBefore);
  act(() => void first.current.submit(() => Promise.reject(lost)));
  await waitFor(() => expect(first.current.failure).toBeDefined());

  setInitialProps(next);
  const send = jest.fn(async () => {});
  const second = open(`for ${name}`, phone);
  act(() => void second.current.submit(send));
  await waitFor(() => expect(alerts.length + send.mock.calls.length).toBe(1));
  expect(alerts).toHaveLength(questions);
});

test('a question that is still open for the next customer sends nothing', async () => {
  const { current } = open('left open');
  await act(() => current.submit(() => Promise.reject(lost)));
  const send = jest.fn(async () => {});
  const again = open('left open');
  await act(() => again.current.submit(send));
  setInitialProps({ userId: 'rehman' });
  await act(async () => alerts[0]?.[2]?.[1]?.onPress?.());
  expect(send).not.toHaveBeenCalled();
});

test('tabs of a browser keep what each has sent', async () => {
  await LocalStorage.setItem('brk/requestsInDoubt', []);
  const { current } = open('here');
  await act(() => current.submit(() => Promise.reject(lost)));
  await LocalStorage.update('brk/requestsInDoubt', (kept) => [...list(kept, text), 'sana|there']);
  const { current: third } = open('third');
  await act(() => third.submit(() => Promise.reject(lost)));
  expect(await LocalStorage.getItem('brk/requestsInDoubt')).toEqual(['sana|here', 'sana|there', 'sana|third']);
  const { current: there } = open('there');
  await act(() => there.submit(async () => {}));
  expect(alerts).toHaveLength(1);
});
