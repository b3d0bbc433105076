import { render } from '@testing-library/react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Root } from './Root';

// Stands in for the app: its styles are made when its code first runs.
jest.mock('./App', () => {
  const { metrics } = jest.requireActual('../kit/metrics');
  return { App: () => `${metrics.statusBarHeight} ${metrics.bottomSpacing}` };
});

test('styles know the system bars, also when the code was started before there was a window', () => {
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 40, bottom: 48, left: 0, right: 0 });
  expect(render(<Root />).toJSON()).toBe('40 48');
});
