import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { getCurrentPosition, isLocationEnabled } from '../../../../platform/device/geolocation';
import { createRecord } from '../../../../platform/store';
import { useLatest } from '../../../../platform/useLatest';
import type { Position } from '../../../shell/deviceLocation/steadyPosition';
import { getLocationPermission } from '../../../shell/permissions';

type Options = {
  /** Lets the system ask the customer for the permission, and to switch the location service on. */
  askPermission?: boolean;
};

/** Milliseconds that a position may take. */
const TIMEOUT = 15_000;

async function getGeolocation({ askPermission = false }: Options): Promise<Position> {
  const permission = await getLocationPermission(askPermission);
  if (permission !== 'AUTHORIZED') throw permission;
  if (!askPermission && !(await isLocationEnabled())) throw new Error('Location turned off');
  const { coords } = await getCurrentPosition({
    enableHighAccuracy: true,
    timeout: TIMEOUT,
    maximumAge: 10_000,
    showLocationDialog: askPermission,
  });
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/** Where the device is. Every screen asks anew, and the position known so far stays until the answer is there. */
const geolocation = createRecord<Position | null, Options>({
  name: 'Geolocation',
  empty: null,
  keepsData: true,
  keyOf: () => '',
  isNeeded: () => true,
  load: getGeolocation,
});

/**
 * The device's position, which all screens share. Each time `askPermission` is set, the customer is asked only once.
 */
export function useGeolocation({ askPermission = false }: Options = {}) {
  const { data, fetching, error, reload } = geolocation.useRecord({ askPermission });
  const hasAsked = useRef(askPermission);
  useEffect(() => {
    if (!askPermission) hasAsked.current = false;
    else if (error && !fetching && !hasAsked.current) {
      hasAsked.current = true;
      reload();
    }
  }, [askPermission, fetching, error, reload]);
  return { data, fetching, error, reload };
}

/**
 * Finds the position anew when the app comes to the front. It never asks the customer then: their answer to the
 * system's question brings the app to the front too, and they would be asked for ever.
 */
export function useFreshGeolocation() {
  const state = useGeolocation();
  const latest = useLatest(state);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (next) => {
      if (next === 'active' && !latest.current.fetching) latest.current.reload();
    });
    return () => listener.remove();
  }, []);
  return state;
}
