/*
 * Previews a branch's facilities as a section of a larger screen. The amenities in the record and
 * their total go to useBranchAmenities, and AmenitiesWidget gets the result with a limit of four.
 */
import { messagesOf } from '../../../platform/messages';
import type { LabelText } from '../../kit/Label';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { AmenitiesWidget } from '../entities/AmenitiesWidget';
import { useBranchAmenities } from './branchAmenities';
import type { BranchRecord } from './record';

const messages = messagesOf('app.screens.EntityDetailScreen', { amenitiesHeading: 'Facilities' });

type Props = {
  branch: BranchRecord;
  entityId: number | string;
  entityName: string;
  onPress: () => void;
  heading?: LabelText;
};

const SHOWN = 4;

/** The first facilities of a branch, which lead to all of them. */
export function BranchFacilities({
  branch,
  entityId,
  entityName,
  onPress,
  heading = messages.amenitiesHeading,
}: Props) {
  const { id, amenities, amenityCount: totalCount = 0 } = branch;
  const { data } = useBranchAmenities({
    ...{ id, entityId, entityName, totalCount },
    initialData: amenities,
  });
  // This return stands after the hook, which React needs called on each render. A missing or zero
  // count hides the section even if there are amenities, and so does an empty list with a higher
  // count.
  if (!totalCount || !data.length) return null;
  return (
    <WidgetSectionDefault heading={heading}>
      <AmenitiesWidget
        data={data.map(({ key, image }) => ({ amenityId: key, amenityName: key, image }))}
        limit={SHOWN}
        totalCount={totalCount}
        onPress={onPress}
      />
    </WidgetSectionDefault>
  );
}
