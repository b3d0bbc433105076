/*
 * Tests the two position hooks together against a mocked device. Both read one shared record, so
 * the calls to getLocationAccess add up across them, and the steps of the test build on each other
 * in order.
 */
import { act, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { getCurrentPosition, getLocationAccess } from '../../../../platform/device/geolocation';
import { startDetail } from '../../../shell/testing';
import { useFreshGeolocation, useGeolocation } from '.';

jest.mock('../../../../platform/device/geolocation', () => ({
  getLocationAccess: jest.fn(async () => 'prompt'),
  getCurrentPosition: jest.fn(async () => ({ coords: { latitude: 24.86, longitude: 67 } })),
  isLocationEnabled: async () => true,
}));
const access = jest.mocked(getLocationAccess);

// mockClear forgets the recorded calls but keeps the implementation, so access still answers
// 'prompt'.
beforeEach(() => access.mockClear());

test('the customer is asked once for a wish of theirs, and never when the app comes to the front', async () => {
  const come = jest.spyOn(AppState, 'addEventListener');
  const { use } = await startDetail();
  const { result: app } = use(useFreshGeolocation, {});
  await waitFor(() => expect(app.current.error).toBe('PROMPT'));
  const { result, rerender } = use(useGeolocation, { askPermission: false });
  await waitFor(() => expect(result.current.fetching).toBe(false));
  // One call for each hook that mounted, both without leave to ask the customer.
  expect(access.mock.calls).toEqual([[false], [false]]);

  access.mockResolvedValue('denied');
  rerender({ askPermission: true });
  await waitFor(() => expect(result.current.error).toBe('DENIED'));
  // The listener registered last is called by hand, as if the app had come to the front.
  const [, listener] = come.mock.calls.at(-1) ?? [];
  act(() => listener?.('active'));
  await waitFor(() => expect(access).toHaveBeenCalledTimes(4));
  // The third call follows the switch of askPermission to true; the fourth, from the listener, is
  // silent again.
  expect(access.mock.calls.map(([ask]) => ask)).toEqual([false, false, true, false]);

  access.mockResolvedValue('granted');
  act(() => result.current.reload());
  await waitFor(() => expect(result.current.data).toEqual({ latitude: 24.86, longitude: 67 }));
  jest.mocked(getCurrentPosition).mockRejectedValueOnce(new Error('No position in time'));
  act(() => result.current.reload());
  // The old position has to stay both during the reload and after its failure.
  expect(result.current).toMatchObject({ fetching: true, data: { latitude: 24.86 } });
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(result.current.data).toEqual({ latitude: 24.86, longitude: 67 });
});
