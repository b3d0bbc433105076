import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { openUrl } from '../../../platform/links';
import { openRoot } from '../../../platform/roots';
import { ThemeProvider } from '../../kit/theme';
import { configureAppStore } from '../../shell/store';
import { useDealsLauncher } from '.';

jest.mock('../../../platform/roots', () => ({ openRoot: jest.fn() }));
jest.mock('../../../platform/links', () => ({ ...jest.requireActual('../../../platform/links'), openUrl: jest.fn() }));

test.each([
  ['REDEMPTION', 1],
  ['LOGIN', 0],
  [undefined, 0],
])('deals that end with %s lead on %d times', async (type, count) => {
  const closed = Promise.resolve({ type });
  jest.mocked(openUrl).mockClear();
  jest.mocked(openRoot).mockClear().mockReturnValue(closed);
  const store = configureAppStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ThemeProvider>{children}</ThemeProvider>
    </Provider>
  );
  renderHook(useDealsLauncher, { wrapper }).result.current.startDeals();
  await waitFor(() => expect(openRoot).toHaveBeenCalledTimes(1));
  await closed;
  await Promise.resolve();
  expect(openUrl).toHaveBeenCalledTimes(count);
});
