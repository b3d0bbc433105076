/*
 * Loads the facilities of a place page by page into a store that the hook and the render-prop
 * component share. The store calls load with the caller's parameters and the paging, and the
 * answer's rows go through readAmenity.
 */
import { number, record, text } from '../../../../platform/read';
import { createPages, renderProp } from '../../../../platform/store';
import { pageRows } from '../../../shell/answers';
import { getDefaultParams, locationParams } from '../../../shell/defaultParams';
import type { CurrentLocation } from '../../../shell/location';
import { request } from '../../../shell/request';

/** A facility of a place. */
export type AmenityRecord = { amenityId: number; amenityName: string; image?: string };

function readAmenity(value: unknown): AmenityRecord | undefined {
  const row = record(value);
  const amenityId = number(row.amenityId);
  // Tested against undefined, so an id of 0 is kept; a row without a readable id yields no record.
  if (amenityId === undefined) return;
  return { amenityId, amenityName: text(row.amenityName) ?? '', image: text(row.image) };
}

type Params = {
  entityId: number | string;
  entityName: string;
  currentLocation: CurrentLocation;
  limit?: number;
};

/** The facilities of each place. Whoever asks first says how many come at once. */
const entityAmenities = createPages<Params, AmenityRecord>({
  name: 'EntityAmenities',
  limit: 6,
  // The id alone makes the key: callers that differ in entityName, location or limit share the
  // same pages, and 7 and "7" are one place.
  keyOf: ({ entityId }) => String(entityId),
  asksOnce: true,
  load: async ({ entityId, entityName, currentLocation, limit, offset }) => {
    const answer = await request<unknown>({
      url: 'O9ogdPVuAx9MTIuQw8vIkbjFZ7j1mG0',
      method: 'POST',
      body: {
        ...getDefaultParams(),
        ...locationParams(currentLocation),
        entityId,
        entity: entityName,
        limit,
        offset,
      },
    });
    return pageRows(answer, readAmenity);
  },
});

export const useEntityAmenities = (params: Params) => entityAmenities.usePages(params);
export const EntityAmenities = renderProp(useEntityAmenities);
