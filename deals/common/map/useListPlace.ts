import { useState } from 'react';
import { useWhenChanged } from '../../../platform/useWhenChanged';

/** A place in a list, which is the first one again when another list takes its turn; `list` tells the lists apart. */
export function useListPlace(list: unknown) {
  const [place, setPlace] = useState(0);
  useWhenChanged(list, () => setPlace(0));
  return [place, setPlace] as const;
}
