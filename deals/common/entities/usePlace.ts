import type { Paged } from '../../kit/PagedList';
import { type EntityRecord, useEntity } from './entity';

/** How a link or another screen names a place. */
export type PlaceParams = { entityId?: number | string; entityName?: string; launcher?: string };

/** The place that a screen is about, and what of it can only be asked for once the place is known. */
export function usePlace({ entityId, entityName, launcher }: PlaceParams) {
  const entity = useEntity({ entityId, entityName, launcher });
  const place: EntityRecord | undefined = entity.data;
  const error = entityId ? entity.error : true;
  const waiting = { data: [], fetching: !error, error, retry: entityId ? entity.reload : undefined };
  return {
    place,
    error: place ? undefined : error,
    /** Missing where the screen was opened without the place's id. */
    retry: waiting.retry,
    /**
     * A list that belongs to the place: it waits for the place, and fails with it. Load the list with the id of
     * `place`. With `total`, the number of items that the place tells, no page is asked for after the last.
     */
    after<Item>(list: Paged<Item> & { skipped?: number }, total = Number.POSITIVE_INFINITY): Paged<Item> {
      if (!place) return waiting;
      const { data, skipped = 0 } = list;
      return data.length + skipped < total ? list : { ...list, fetchMore: undefined };
    },
  };
}
