import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { ThemeProvider } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { configureAppStore } from '../../shell/store';
import type { PinVerificationParams } from '../pinVerification';
import { PinInput } from './PinInput';
import PinVerificationScreen from './PinVerificationScreen';
import { ResendCountdown } from './ResendCountdown';

test('a PIN is typed over another one and reported with its last character', () => {
  const onPinCompleted = jest.fn();
  render(<PinInput label="pin" pinLength={3} onPinCompleted={onPinCompleted} />);
  const cell = (number: number) => screen.getByLabelText(`pin ${number}`);
  const shown = () => [1, 2, 3].map((number) => cell(number).props.value).join('|');

  fireEvent.changeText(cell(1), '12'); // pasted: the first character stays
  fireEvent.changeText(cell(2), '2');
  expect(onPinCompleted).toHaveBeenLastCalledWith('');
  fireEvent.changeText(cell(3), '۳');
  expect(onPinCompleted).toHaveBeenLastCalledWith('123');

  fireEvent(cell(1), 'focus');
  expect(shown()).toBe('|2|3');
  fireEvent.changeText(cell(1), '7');
  expect(shown()).toBe('7||3'); // before the focus is told
  fireEvent.changeText(cell(2), '9');
  expect(onPinCompleted).toHaveBeenLastCalledWith('');
  fireEvent.changeText(cell(3), '8');
  expect(onPinCompleted).toHaveBeenLastCalledWith('798');
  fireEvent(cell(3), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect(shown()).toBe('7|9|');
});

test('counts from 120 to 0 and completes a second later, also when timers stood still', () => {
  jest.useFakeTimers();
  const onComplete = jest.fn();
  const countdown = (
    <IntlProvider locale="en">
      <ResendCountdown seconds={120} onComplete={onComplete} />
    </IntlProvider>
  );
  const { unmount } = render(countdown);
  act(() => jest.advanceTimersByTime(120_000));
  screen.getByText(/ 0 Seconds/);
  expect(onComplete).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(onComplete).toHaveBeenCalledTimes(1);
  unmount();

  render(countdown);
  jest.setSystemTime(Date.now() + 300_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(onComplete).toHaveBeenCalledTimes(2);

  render(countdown);
  act(() => jest.advanceTimersByTime(10_000));
  jest.setSystemTime(Date.now() - 86_400_000); // set back a day
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText(/ 109 Seconds/);
  jest.useRealTimers();
});

/** Shows the screen for an account; its requests are answered by hand. */
function open(params: Partial<PinVerificationParams> = {}) {
  const answers: ((answer: Response) => void)[] = [];
  global.fetch = () => new Promise((resolve) => answers.push(resolve));
  const store = configureAppStore();
  const navigation = { isFocused: () => true, canGoBack: () => true } as unknown as ScreenProps['navigation'];
  const of = (id: string) => (
    <Provider store={store}>
      <IntlProvider locale="en">
        <ThemeProvider>
          <PinVerificationScreen
            navigation={navigation}
            route={{ name: 'pinVerification', params: { id, noAutoGenerate: true, ...params } }}
          />
        </ThemeProvider>
      </IntlProvider>
    </Provider>
  );
  const enter = async () => {
    for (const cell of screen.getAllByLabelText(/ \d$/)) fireEvent.changeText(cell, '1');
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Submit' })));
  };
  const answer = async (at: number, response: Response) => {
    await waitFor(() => expect(answers.length).toBeGreaterThan(at));
    await act(async () => answers[at]?.(response));
  };
  render(of('one@x.example'));
  return { enter, answer, change: (id: string) => screen.rerender(of(id)) };
}
const saying = (status: string) => new Response(JSON.stringify({ status }));

test('a new PIN can be asked for at once when none was sent or the answer to one was lost, not after a wrong one', async () => {
  const resend = () => screen.getByRole('button', { name: 'Resend' });
  const { enter, answer } = open({ noAutoGenerate: false });
  await answer(0, saying('N'));
  screen.getByText('Pin not generated please try again!');
  expect(screen.queryByText(/We have sent you|Seconds/)).toBeNull();

  fireEvent.press(resend());
  await answer(1, saying('Y'));
  expect(screen.getAllByText(/We have sent you|Seconds/)).toHaveLength(2);
  await enter();
  await answer(2, saying('N'));
  expect(resend()).toBeDisabled();
  await enter();
  await answer(3, new Response('', { status: 500 }));
  expect(resend()).toBeEnabled();
});

test('a PIN that turns out right for one account does not let in another', async () => {
  const onVerifySuccess = jest.fn();
  const { enter, answer, change } = open({ onVerifySuccess });
  await enter();
  change('other@x.example');
  await enter();
  await answer(0, saying('Y'));
  expect(onVerifySuccess).not.toHaveBeenCalled();
  await answer(1, saying('Y'));
  expect(onVerifySuccess).toHaveBeenCalledTimes(1);
});
