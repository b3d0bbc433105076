import { messagesOf } from '../../../platform/messages';
import type { AssociationRecord } from '../../common/cards/associations';
import { Button } from '../../kit/Button';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useAssociationAmenities } from '../associationAmenities';

export const messages = {
  ...messagesOf('app.containers.AssociationDetailScreen', {
    header: '{typeName}',
    detailsHeading: 'Details',
    additionalInfoHeading: 'Additional Info',
    amenitiesHeading: 'Features',
    noAmenities: 'No amenities available',
    failed: 'This membership could not be loaded.',
    amenitiesFailed: 'The features could not be loaded.',
  }),
  ...messagesOf('app.components.AssociationDetailScreen', {
    seeMore: 'See More...',
    deals: 'Deals',
    apply: 'Apply',
  }),
};

export type DetailProps = Pick<ScreenProps, 'navigation'> & {
  association: AssociationRecord;
  entityId: number | string;
  entityName: string;
};

export const titleOf = ({ typeName = '' }: AssociationRecord) => ({ ...messages.header, values: { typeName } });

/** The room that the buttons at the foot of the screen take from what scrolls under them. */
export const FOOT = 70;

/** The benefits of a card. Those that its record holds show at once. */
export const useFeatures = (
  { associationId = 0, amenities, amenityCount = 0 }: AssociationRecord,
  entityId: number | string | null,
  entityName: string,
) =>
  useAssociationAmenities({
    id: associationId,
    entityId,
    entityName,
    initialData: amenities,
    totalCount: amenityCount,
  });

/** Leads to the places that give something to holders of the card. */
export function DealsButton({ navigation, association }: Pick<DetailProps, 'navigation' | 'association'>) {
  const { associationId: ai, typeId: associationTypeId } = association;
  return (
    <Button
      secondary
      flex
      label={messages.deals}
      onPress={() => goTo(navigation, 'entityListing', { ai, associationTypeId, source: 'ASSOCIATION_DETAILS' })}
    />
  );
}
