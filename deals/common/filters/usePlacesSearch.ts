/*
 * Turns typed text into place suggestions, and a chosen suggestion into an `Area` with a position.
 * Both kinds of request go through `run`, which shares one timer and one turn counter, so that a
 * late answer can't overwrite a newer one. The hook returns the state together with operations
 * that stay the same functions between renders.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { number, text } from '../../../platform/read';
import { useLatest } from '../../../platform/useLatest';
import { GoogleMapsService, type PlaceDetails, type Prediction } from '../../shell/googleMaps';
import type { CurrentLocation } from '../../shell/location';
import type { Area } from './query';

const PAUSE_MS = 1000;
/** In metres around the city. */
const RADIUS = 100_000;

type State = { loading: boolean; error: boolean; places?: Prediction[] };
const idle: State = { loading: false, error: false };

/**
 * Finding nothing is a valid answer and gives an empty list. Any other status throws, which `run`
 * turns into the error state.
 */
const check = (status: string | undefined) => {
  if (status !== 'OK' && status !== 'ZERO_RESULTS') throw new Error(`The map service answered ${status}`);
};

async function findPlaces(input: string, { latitude, longitude, latLng }: CurrentLocation): Promise<Prediction[]> {
  // The separate coordinates go before `latLng`. The pair [24.8, 67] is sent as "24.8,67"; without
  // a point the search has no bounds.
  const point = latitude && longitude ? [latitude, longitude] : latLng;
  const { status, predictions } = await GoogleMapsService.placesAutocomplete({
    input: input.trim(),
    ...(point?.length && { location: point.join(), radius: RADIUS, strictbounds: true }),
  });
  check(status);
  return predictions ?? [];
}

async function findArea({ place_id = '', description }: Prediction): Promise<Area> {
  const { status, result } = await GoogleMapsService.placeDetailById<PlaceDetails>(place_id);
  check(status);
  const latitude = number(result?.geometry?.location?.lat);
  const longitude = number(result?.geometry?.location?.lng);
  // An area is used to order by distance, so one without both coordinates would be of no use.
  if (latitude === undefined || longitude === undefined) throw new Error('The place has no position');
  return { description: text(result?.formatted_address) ?? description ?? '', latitude, longitude };
}

/** Finds places near a city by what is typed. Whatever is asked for ends what was asked before. */
export function usePlacesSearch(currentLocation: CurrentLocation) {
  const [state, setState] = useState(idle);
  // The operations are made once, so they read the city through this ref to get the present one.
  const city = useLatest(currentLocation);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const turn = useRef(0);

  const operations = useMemo(() => {
    const stop = () => {
      clearTimeout(timer.current);
      // A request under way can't be called back, but a higher turn makes its answer stale.
      turn.current += 1;
    };
    const run = async <T>(work: () => Promise<T>, outcome: (result: T) => State): Promise<T | undefined> => {
      stop();
      // If a second request starts while turn 1 is open, the counter stands at 2. The answer to
      // turn 1 then changes no state, and its caller gets undefined.
      const own = turn.current;
      const end = (next: State) => {
        const isNewest = own === turn.current;
        if (isNewest) setState(next);
        return isNewest;
      };
      setState({ ...idle, loading: true });
      try {
        const result = await work();
        if (end(outcome(result))) return result;
      } catch {
        end({ ...idle, error: true });
      }
    };
    const searchNow = (query: string) =>
      run(
        () => findPlaces(query, city.current),
        (places) => ({ ...idle, places }),
      );
    return {
      stop,
      /** Waits for a pause in typing. */
      search: (query: string) => {
        stop();
        timer.current = setTimeout(searchNow, PAUSE_MS, query);
      },
      searchNow,
      getDetail: (place: Prediction) =>
        run(
          () => findArea(place),
          () => idle,
        ),
      // `stop` leaves the state alone, so `loading` must be reset here for a request that was cut
      // off.
      clear: () => {
        stop();
        setState(idle);
      },
    };
  }, []);
  // After unmounting, neither a waiting search nor a late answer may act.
  useEffect(() => operations.stop, [operations]);
  return { ...state, ...operations };
}
