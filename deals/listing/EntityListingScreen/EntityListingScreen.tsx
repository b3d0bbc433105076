import { StyleSheet, View } from 'react-native';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { NoResult } from '../../kit/NoResult';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { SORT_TRENDING } from '../query';
import { CategoryPager } from './CategoryPager';
import { Placeholders } from './EntityList';
import { EntityListingHeader } from './EntityListingHeader';
import type { EntityListingParams } from './listingState';
import { messages } from './messages';
import { type Listing, useListing } from './useListing';

function DefaultListing(props: ScreenProps<EntityListingParams>) {
  const styles = useStyles();
  const listing = useListing(props);
  return (
    <View testID="entityListingScreen" style={styles.screen}>
      <EntityListingHeader listing={listing} />
      <ListingBody listing={listing} />
    </View>
  );
}

/** The places themselves, or what has to come before them. */
export function ListingBody({ listing }: { listing: Listing }) {
  const { categories, device, needsDevice, applyFilter, showView } = listing;
  if (needsDevice)
    return (
      <View style={styles.middle}>
        <LocationEnabler
          {...device}
          onBackPress={() => {
            applyFilter({ sortType: SORT_TRENDING });
            showView('list');
          }}
        />
      </View>
    );
  if (categories.fetching && !categories.data.length) return <Placeholders />;
  if (!categories.data.length)
    return <NoResult message={messages.error} actionLabel={messages.tryAgain} actionPress={categories.reload} />;
  return <CategoryPager listing={listing} />;
}

export const EntityListingScreen = DefaultListing;

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
const useStyles = themed((colors) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
