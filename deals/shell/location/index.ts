import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import type { City } from '../cities';
import * as actions from './domain';

export {
  type CurrentLocation,
  type LocationError,
  location,
  RESET,
  UNKNOWN_CITY,
} from './domain';

/** The city in which everything is shown. */
export const useCurrentLocation = () => actions.location.useSlice().data;

/** The current city of a type, with the ways to change it. */
export function useLocation(type: string) {
  const state = actions.location.useSlice();
  const dispatch = useDispatch();
  const operations = useMemo(
    () => ({
      setCity: (city: City) => {
        dispatch(actions.setCity(type, city));
      },
      /** Asks for the device's position alone. */
      fetchGeolocation: (options: object = {}) => {
        dispatch(actions.fetchGeolocation({ ...options, type }));
      },
      /** Makes the city in which the device is the current one. */
      setCityFromGeolocation: () => {
        dispatch(actions.fetchGeolocation({ type, setCity: true }));
      },
    }),
    [dispatch, type],
  );
  return useMemo(() => ({ ...state, ...operations }), [state, operations]);
}

/**
 * The current city of a type, loaded at the start: the one in the link that started the SDK, else the one chosen last.
 */
export function useStartingLocation(type: string, cityUrl?: string) {
  const dispatch = useDispatch();
  const current = useLocation(type);
  actions.location.useRequest(() => {
    dispatch(cityUrl ? actions.updateLocal({ type, city: cityUrl }) : actions.fetchLocal({ type }));
  });
  return current;
}
