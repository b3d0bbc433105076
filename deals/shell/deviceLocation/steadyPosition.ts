import { useRef } from 'react';

export type Position = { latitude: number; longitude: number };

const METRES_OF_DEGREE = 111_320;
const STEP = 300;

const metresBetween = (a: Position, b: Position) =>
  METRES_OF_DEGREE *
  Math.hypot(a.latitude - b.latitude, (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180));

/** A position that stays the same until the device has moved so far that distances read differently. */
export function useSteadyPosition(position: Position | null): Position | null {
  const steady = useRef(position);
  if (!steady.current || (position && metresBetween(position, steady.current) > STEP)) steady.current = position;
  return steady.current;
}
