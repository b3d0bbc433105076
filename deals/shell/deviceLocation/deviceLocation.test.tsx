/*
 * Runs the location hook for two screens on one real store, with the device's geolocation and the
 * network replaced. The steps build on each other: a first position, a city added to it, a refused
 * permission and a recovery. Call counts show when the device was asked again.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { getCurrentPosition, getLocationAccess } from '../../../platform/device/geolocation';
import { setDomain } from '../request';
import { configureStore } from '../store';
import { useDeviceLocation } from '.';

jest.mock('../../../platform/device/geolocation');

/**
 * What a request sends that the customer did not ask for: it must not bring up the system's
 * dialog.
 */
const passive = { timeout: 30_000, enableHighAccuracy: true, maximumAge: 10_000, showLocationDialog: false };

test('screens share a position and ask again only for what they lack', async () => {
  const fetch = jest.fn(async (_url: string, _init: RequestInit) => Response.json({ city: 'Karachi' }));
  global.fetch = fetch as unknown as typeof global.fetch;
  setDomain('http://main/');
  jest.mocked(getLocationAccess).mockResolvedValue('granted');
  jest.mocked(getCurrentPosition).mockResolvedValue({ coords: { latitude: 24.8, longitude: 67 } });
  const store = configureStore();
  // Both hooks get the same store, which is what lets them share a position.
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const open = (options?: Parameters<typeof useDeviceLocation>[0]) =>
    renderHook(() => useDeviceLocation(options), { wrapper }).result;

  const first = open();
  await waitFor(() => expect(first.current.data).toEqual({ latitude: 24.8, longitude: 67 }));
  expect(getCurrentPosition).toHaveBeenLastCalledWith(passive);
  expect(open().current.isEnabled).toBe(true);
  // The second screen finds a latitude in the store and asks for nothing.
  expect(getCurrentPosition).toHaveBeenCalledTimes(1);

  const second = open({ getCity: true });
  await waitFor(() => expect(second.current.city).toEqual({ city: 'Karachi' }));
  expect(fetch.mock.calls[0]?.[1].body).toBe('{"lat":24.8,"long":67}');
  // The position was known but its city was not, so the whole request ran again, position
  // included.
  expect(getCurrentPosition).toHaveBeenCalledTimes(2);

  jest.mocked(getLocationAccess).mockResolvedValue('blocked');
  await act(async () => first.current.fetch());
  await waitFor(() => expect(second.current.error).toBe('RESTRICTED'));
  // A failure only clears `isEnabled` and sets the error; the last position and city stay for the
  // screens to use.
  expect(second.current).toMatchObject({ isEnabled: false, data: { latitude: 24.8 }, city: { city: 'Karachi' } });

  jest.mocked(getLocationAccess).mockResolvedValue('granted');
  await act(async () => first.current.fetch());
  await waitFor(() => expect(first.current.isEnabled).toBe(true));
  // `fetch` from a screen counts as the customer's own request, so only the timeout is passed.
  expect(getCurrentPosition).toHaveBeenLastCalledWith({ timeout: 30_000 });
});
