/*
 * Loads the amenities of a place and shows them in a section under a heading. The place's count
 * serves both as the limit of the request and as the total handed to the inner widget, which gets
 * a limit of 4.
 */
import { messagesOf } from '../../../platform/messages';
import { WidgetSection } from '../../kit/WidgetSection';
import { useEntityAmenities } from '../../listing/entityAmenities';
import type { CurrentLocation } from '../../shell/location';
import type { EntityRecord } from '../entity/record';
import { AmenitiesWidget } from './AmenitiesWidget';

const messages = messagesOf('app.screens.EntityDetailScreen', { amenitiesHeading: 'Facilities' });

type Props = { entity: EntityRecord; count: number; currentLocation: CurrentLocation };

/** What a place has for its guests. */
export function FacilitiesWidget({ entity: { entityId, name }, count, currentLocation }: Props) {
  const { data, fetching } = useEntityAmenities({ entityId, entityName: name, currentLocation, limit: count });
  // The section goes away only once loading has ended with nothing. Until then it stays and shows
  // its loading state, which also ends as soon as there are rows.
  if (!fetching && !data.length) return null;
  return (
    <WidgetSection heading={messages.amenitiesHeading}>
      <AmenitiesWidget data={data} fetching={fetching && !data.length} limit={4} totalCount={count} />
    </WidgetSection>
  );
}
