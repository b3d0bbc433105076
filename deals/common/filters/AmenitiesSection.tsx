/*
 * Draws a check box for each amenity of a place and hands the whole new list of chosen ids to
 * `setFilter`. It keeps no choice of its own: the ticks follow `activeAmenityIds`, so a press
 * shows only once the parent passes the changed list back.
 */
import equal from 'fast-deep-equal';
import { memo } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { CheckBox } from '../../kit/CheckBox';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import { useEntityAmenities } from '../amenities/entityAmenities';
import { FilterSection } from './FilterSection';
import type { Filters } from './query';

const messages = messagesOf('app.components.Filter.Amenities', { amenities: 'With Facilities' });

type Props = {
  entityId: number | string;
  entityName: string;
  activeAmenityIds?: (number | string)[];
  setFilter: (changes: Filters) => void;
};

/** Facilities that the branches of a place have to have. */
export const AmenitiesSection = memo(function AmenitiesSection({
  activeAmenityIds: active = [],
  setFilter,
  ...place
}: Props) {
  const styles = useStyles();
  const { data } = useEntityAmenities({ ...place, limit: 100 });
  // Without amenities the heading goes too, so the sheet has no empty section.
  if (!data.length) return null;
  return (
    <FilterSection heading={messages.amenities}>
      <View style={styles.rows}>
        {data.map(({ amenityId, amenityName, image }) => {
          // The ids are compared strictly, so an active "7" does not tick amenity 7.
          const isActive = active.includes(amenityId);
          // A new array each time, as the one in the props belongs to the parent. From [3, 7],
          // pressing 7 gives [3] and pressing 9 gives [3, 7, 9].
          const next = isActive ? active.filter((id) => id !== amenityId) : [...active, amenityId];
          return (
            <CheckBox
              key={amenityId}
              active={isActive}
              label={amenityName}
              onPress={() => setFilter({ activeAmenityIds: next })}
              right={image ? <Image uri={image} style={styles.image} /> : null}
            />
          );
        })}
      </View>
    </FilterSection>
  );
}, equal);

const useStyles = themed(() => ({
  rows: { paddingHorizontal: Metrics.space2x },
  image: { width: 24, height: 24 },
}));
