import { FlatList, type FlatListProps } from 'react-native';
import { AmenityItem } from './AmenityItem';
import type { Amenity } from './record';

/** Facilities or features, one below the other. */
export const AmenityList = (props: Omit<FlatListProps<Amenity>, 'keyExtractor' | 'renderItem'>) => (
  <FlatList
    {...props}
    keyExtractor={({ key }) => key}
    renderItem={({ item }) => <AmenityItem amenity={item} />}
    initialNumToRender={1}
    maxToRenderPerBatch={4}
  />
);
