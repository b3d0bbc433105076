import { useState } from 'react';

const none: never[] = [];

/** A selection that starts from a route's parameter and becomes each new one that the route is opened with. */
export function useGivenSelection<T>(given: T[] = none) {
  const [last, setLast] = useState(given);
  const [selection, setSelection] = useState(given);
  if (given !== last) {
    setLast(given);
    setSelection(given);
  }
  return [selection, setSelection] as const;
}
