import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { openUrl } from '../../../platform/links';
import { openRoot } from '../../../platform/roots';
import { ThemeProvider } from '../../kit/theme';
import { LanguageProvider, translationMessages } from '../../shell/language';
import { configureAppStore } from '../../shell/store';
import { useDealsLauncher } from '.';

jest.mock('../../../platform/roots', () => ({ openRoot: jest.fn() }));
jest.mock('../../../platform/links', () => ({
  ...jest.requireActual('../../../platform/links'),
  openUrl: jest.fn(async () => {}),
}));

test.each([
  ['REDEMPTION', 1],
  ['LOGIN', 0],
  [undefined, 0],
])('deals that end with %s lead on %d times', async (type, count) => {
  jest.mocked(openUrl).mockClear();
  jest.mocked(openRoot).mockClear().mockResolvedValue({ type });
  const store = configureAppStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <LanguageProvider messages={translationMessages}>
        <ThemeProvider>{children}</ThemeProvider>
      </LanguageProvider>
    </Provider>
  );
  renderHook(useDealsLauncher, { wrapper }).result.current.startDeals();
  await waitFor(() => expect(openRoot).toHaveBeenCalledTimes(1));
  await new Promise((resolve) => setTimeout(resolve, 0));
  expect(openUrl).toHaveBeenCalledTimes(count);
});
