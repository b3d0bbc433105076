/*
 * Fetches the amenities of a place and shows a few of them under a heading. A press leads to the
 * amenities of the only branch, or else to the list of branches.
 */
import { messagesOf } from '../../../platform/messages';
import { useEntityAmenities } from '../../common/amenities/entityAmenities';
import { AmenitiesWidget } from '../../common/entities/AmenitiesWidget';
import type { EntityRecord } from '../../common/entities/record';
import { WidgetSection } from '../../kit/WidgetSection';
import type { WidgetProps } from '../../kit/widget';
import { goTo } from '../../shell/navigation/types';

const messages = messagesOf('app.screens.EntityDetailScreen', { amenitiesHeading: 'Facilities' });

type Props = WidgetProps & { entity: EntityRecord; count: number };

/** What a place has for its guests. */
export function FacilitiesWidget({ entity, count, navigation }: Props) {
  const { entityId, name, totalBranches, nearestbranchId: branchId, nearestBranchName: branchName } = entity;
  const { data, fetching } = useEntityAmenities({ entityId, entityName: name, limit: count });
  // Only a finished fetch without results removes the section; during the fetch the heading stays.
  if (!fetching && !data.length) return null;
  const of = { entityId, entityName: name };
  // The id is compared with undefined, so that a branch with id 0 would still count as known.
  const open = () =>
    totalBranches === 1 && branchId !== undefined
      ? goTo(navigation, 'branchAmenityListing', { ...of, branchId, branchName })
      : goTo(navigation, 'branchListing', of);
  // The loading state shows only while there is nothing yet, so fetching again keeps the amenities
  // in view. Without branches there is no press at all.
  return (
    <WidgetSection heading={messages.amenitiesHeading}>
      <AmenitiesWidget
        data={data}
        fetching={fetching && !data.length}
        limit={4}
        totalCount={count}
        onPress={totalBranches ? open : undefined}
      />
    </WidgetSection>
  );
}
