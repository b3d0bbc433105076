import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setDomain } from '../request';
import { configureStore } from '../store';
import { BRANCHES, LOCATIONS, TypeAheadApi, type TypeAheadKind, useTypeAhead } from '.';

const karachi = { city: 'Karachi', country: 'Pakistan', latitude: 24.8, longitude: 67, latLng: [] };
const fetch = jest.fn();
const bodyOf = (call: number) => JSON.parse(fetch.mock.calls[call]?.[1].body);

beforeEach(() => {
  global.fetch = fetch as unknown as typeof global.fetch;
  fetch.mockReset();
  setDomain('http://main/');
});

test.each<[TypeAheadKind, unknown, object]>([
  ['BRANCHES', { branches: [{ name: 'a' }] }, { mnakls: '5', kisu87: '12', js6nwf: '24.8', fksyd: 'Karachi' }],
  ['ENTITIES', [{ name: 'a' }], { mnakls: '100', js6nwf: '24.8', fksyd: 'Karachi' }],
  ['LOCATIONS', { locations: [{ name: 'a' }, null] }, { mnakls: '100' }],
])('%s are searched in their own way', async (kind, answer, body) => {
  fetch.mockResolvedValue(Response.json(answer));
  expect(await TypeAheadApi[kind]({ ...karachi, query: 'a', entityId: 12 })).toEqual([{ name: 'a' }]);
  expect(bodyOf(0)).toMatchObject({ lkasx7: 'a', opmsta: '0', ...body });
  expect('fksyd' in bodyOf(0)).toBe(kind !== LOCATIONS);
});

test('a pause in typing makes one request, and a late answer to an older text is dropped', async () => {
  jest.useFakeTimers();
  const answer: ((response: Response) => void)[] = [];
  fetch.mockImplementation(() => new Promise((resolve) => answer.push(resolve)));
  const store = configureStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result, unmount } = renderHook(() => useTypeAhead({ type: BRANCHES, currentLocation: karachi }), { wrapper });
  const type = async (texts: string[], pause: number) => {
    await act(async () => {
      for (const text of texts) result.current.getData(text);
      await jest.advanceTimersByTimeAsync(pause);
    });
  };

  await type(['s', 'sa', 'sad'], 799);
  expect(fetch).not.toHaveBeenCalled();
  await type(['sadd '], 800);
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(bodyOf(0)).toMatchObject({ lkasx7: 'sadd', mnakls: '5' });
  expect(result.current).toMatchObject({ fetching: true, query: 'sadd' });

  await type([''], 800);
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ fetching: false, query: '', data: [] });

  await type(['cli'], 800);
  await act(async () => answer[0]?.(Response.json({ branches: [{ name: 'Saddar' }] })));
  expect(result.current.fetching).toBe(true);
  await act(async () => answer[1]?.(Response.json({ branches: [{ name: 'Clifton' }] })));
  expect(result.current).toMatchObject({ fetching: false, data: [{ name: 'Clifton' }] });

  await type(['gul'], 100);
  unmount();
  expect(renderHook(() => useTypeAhead({ type: BRANCHES }), { wrapper }).result.current.data).toEqual([]);
  jest.advanceTimersByTime(800);
  expect(fetch).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
