import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { isMotionReduced } from '../../../platform/screen/reducedMotion';
import { LanguageProvider } from '../../kit/language/LanguageProvider';
import { translationMessages } from '../../kit/language/messages';
import { configureStore } from '../../shell/store';
import { SendingOverlay } from './SendingOverlay';

jest.mock('../../../platform/screen/reducedMotion', () => ({ isMotionReduced: jest.fn() }));

// With less movement animations take no time: a plane that still hovered would repeat its way without end.
test.each([false, true])('a sent mail is told before the form closes, with less movement: %s', (isReduced) => {
  jest.mocked(isMotionReduced).mockReturnValue(isReduced);
  jest.useFakeTimers();
  const end = jest.fn();
  const store = configureStore();
  const overlay = (isSent: boolean) => (
    <Provider store={store}>
      <LanguageProvider messages={translationMessages}>
        {() => <SendingOverlay submitting={!isSent} contactSend={isSent} prompt onEnd={end} />}
      </LanguageProvider>
    </Provider>
  );
  render(overlay(false));
  act(() => jest.advanceTimersByTime(20_000));
  screen.getByText('Sending your message');
  screen.rerender(overlay(true));
  act(() => jest.advanceTimersByTime(2000));
  screen.getByText('Your message was sent');
  expect(end).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(10_000));
  expect(end).toHaveBeenCalledTimes(1);
});
