import { useState } from 'react';
import type { EntityRecord } from '../../common/entities/record';

/** A place in a list, which is the first one again when another list takes its turn. */
export function useListPlace(data: EntityRecord[]) {
  const [place, setPlace] = useState(0);
  const first = data[0]?.entityId;
  const [shownFirst, setShownFirst] = useState(first);
  if (first !== shownFirst) {
    setShownFirst(first);
    setPlace(0);
  }
  return [place, setPlace] as const;
}
