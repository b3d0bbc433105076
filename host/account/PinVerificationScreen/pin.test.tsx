import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { PinInput } from './PinInput';
import { ResendCountdown } from './ResendCountdown';

test('the cells fill, empty again when entered, and report a PIN whenever all are filled', () => {
  const onPinCompleted = jest.fn();
  render(<PinInput label="pin" pinLength={3} onPinCompleted={onPinCompleted} />);
  const cell = (number: number) => screen.getByLabelText(`pin ${number}`);
  const shown = () => [1, 2, 3].map((number) => cell(number).props.value).join('|');

  fireEvent.changeText(cell(1), '12'); // pasted: the first character stays
  fireEvent.changeText(cell(2), '2');
  expect(onPinCompleted).not.toHaveBeenCalled();
  fireEvent.changeText(cell(3), '3');
  expect(onPinCompleted).toHaveBeenLastCalledWith('123');

  fireEvent(cell(2), 'focus');
  expect(shown()).toBe('1||3');
  fireEvent.changeText(cell(2), '9');
  expect(onPinCompleted).toHaveBeenLastCalledWith('193');
  fireEvent(cell(3), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect(shown()).toBe('1|9|');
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
  jest.useRealTimers();
});
