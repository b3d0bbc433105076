import { useRef } from 'react';

/** Holds the value of the latest drawing, for what runs later: an effect, a timer or a listener that stays the same. */
export function useLatest<T>(value: T): { readonly current: T } {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
