import { number, record, text } from '../../../../platform/read';
import { pageRows } from '../../../shell/answers';
import { createCityPages, post } from '../../../shell/domain';

/** A facility of a place. */
export type AmenityRecord = { amenityId: number; amenityName: string; image?: string };

export function readAmenity(value: unknown): AmenityRecord | undefined {
  const row = record(value);
  const [amenityId, amenityName] = [number(row.amenityId), text(row.amenityName)];
  if (amenityId === undefined || !amenityName) return;
  return { amenityId, amenityName, image: text(row.image) };
}

type Params = {
  entityId: number | string;
  entityName: string;
  limit?: number;
};

/**
 * The facilities of each place. All components share one list, whose first page is as long as the first of them asks.
 */
const entityAmenities = createCityPages<Params, AmenityRecord>({
  name: 'EntityAmenities',
  limit: 6,
  keyOf: ({ entityId }) => String(entityId),
  asksOnce: true,
  load: async ({ entityId, entityName, place, limit, offset }) => {
    const body = { ...place, entityId, entity: entityName, limit, offset };
    const answer = await post('O9ogdPVuAx9MTIuQw8vIkbjFZ7j1mG0', body);
    return pageRows(answer, readAmenity);
  },
});

export const useEntityAmenities = entityAmenities.usePages;
