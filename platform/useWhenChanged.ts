import { useState } from 'react';

/**
 * Calls `set`, which may set other state of the same component, when the value differs from that of the last drawing.
 * This happens before the new value shows anywhere. The first value is no change.
 */
export function useWhenChanged(value: unknown, set: () => void): void {
  const [last, setLast] = useState(value);
  if (Object.is(value, last)) return; // also an amount that can't be read, NaN
  setLast(value);
  set();
}
