/*
 * Runs the search for the city of the device in steps: begin switches it on, the position is read
 * and then looked up as a city. The outcome switches it off again. A city goes to onFound, an
 * error into failure.
 */
import { useEffect, useState } from 'react';
import type { City } from '../../../shell/cities';
import type { LocationError } from '../../../shell/location';
import { useGeolocation } from '../geolocation';
import { useGeolocationCity } from '../geolocationCity';

/** Finds the city in which the device is, once the customer wants that. */
export function useDetection(onFound: (city: City) => void) {
  const [isOn, setIsOn] = useState(false);
  const [failure, setFailure] = useState<LocationError>();
  const { data, fetching, error, reload } = useGeolocation({ askPermission: isOn });
  // Null holds the lookup back until the position has arrived without an error.
  const found = useGeolocationCity(isOn && !fetching && !error ? data : null);
  const isDone = isOn && !found.fetching && Boolean(found.data || found.error);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the end of the search
  useEffect(() => {
    // Switching off makes isDone false, which runs the effect once more; it stops here.
    if (!isDone) return;
    setIsOn(false);
    if (found.data) onFound(found.data);
    else setFailure(found.error as LocationError);
  }, [isDone]);
  return {
    isOn,
    failure,
    begin: () => {
      setFailure(undefined);
      setIsOn(true);
    },
    end: () => setIsOn(false),
    device: { data, error, fetching: fetching || found.fetching, isEnabled: false, fetch: reload },
  };
}
