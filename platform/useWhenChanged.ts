import { useState } from 'react';

/**
 * Sets other state of the same component when a value is another one than at the last drawing, before anything of the new
 * one shows. The first value is no change.
 */
export function useWhenChanged(value: unknown, set: () => void): void {
  const [last, setLast] = useState(value);
  if (value === last) return;
  setLast(value);
  set();
}
