import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setConfigs } from '../../shell/configs';
import { configureStore } from '../../shell/store';
import type { LoanApplication } from './loanApplication';
import { useSubmit } from './submission';
import { applicationTracking } from './tracking';

test('an application without an answer is looked for among those that have arrived', async () => {
  setConfigs({ carFinanceDomain: 'https://cars.example' });
  const arrived = [{ id: 1 }];
  global.fetch = jest.fn(async (url) => {
    if (!String(url).endsWith('/submit')) return Response.json({ records: arrived });
    arrived.push({ id: 2 });
    throw new TypeError('Failed to fetch');
  }) as typeof fetch;
  const store = configureStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const openList = async () => {
    const { result, unmount } = renderHook(() => applicationTracking.useRecord({ userIdentifier: 7 }), { wrapper });
    await act(async () => {});
    const { data } = result.current;
    unmount();
    return data?.length;
  };
  expect(await openList()).toBe(1);
  const { result } = renderHook(useSubmit, { wrapper });
  await act(() => expect(result.current({} as LoanApplication)).rejects.toThrow());
  expect(await openList()).toBe(2);
});
