/*
 * Builds the listing screen in three variants, of which the `entityListing` template picks one.
 * Each variant calls `useListing` once and hands the same `listing` to its header, filter bar,
 * body and sheet, so what one part changes reaches the others through that object. The filter bar
 * calls `openFilters` or `openSort`, and the sheet then passes the choice to `applyFilter`. The
 * variants differ in their frame, their header and the height of the view switch.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { DovrinFilterBar } from '../../common/filters/filterBar/DovrinFilterBar';
import { ListingFilterBar } from '../../common/filters/filterBar/ListingFilterBar';
import { defaultFilters } from '../../common/filters/query';
import { CityTitle } from '../../kit/CityTitle';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { SearchButton } from '../../kit/SearchButton';
import { templateLoader, useTemplate } from '../../kit/templateLoader';
import { themed } from '../../kit/theme';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { CategoryHeader } from './CategoryHeader';
import { CompactHeader, EntityListingHeader } from './EntityListingHeader';
import { ListingBody } from './ListingBody';
import { ListingSheet } from './ListingSheet';
import type { EntityListingParams } from './listingState';
import { type Listing, useListing } from './useListing';

type Props = ScreenProps<EntityListingParams>;

const texts = messagesOf('app.screens.LocatorScreen', { city: '{city}, {country}' });

/**
 * One set of props for whichever filter bar is drawn. The bar gets `value`, the same that the
 * sheet shows, and not `applied`, by which the places are loaded.
 */
const barProps = (listing: Listing) => ({
  query: listing.value,
  defaultFilters,
  filtersCount: listing.filtersCount,
  onPress: listing.openFilters,
  onSortPress: listing.openSort,
  onCancel: listing.clearFilters,
  onSingleCancel: listing.removeFilter,
});

function DefaultEntityListing(props: Props) {
  const styles = useStyles();
  const listing = useListing(props);
  return (
    <View testID="entityListingScreen" style={styles.screen}>
      <EntityListingHeader listing={listing} />
      <ListingFilterBar {...barProps(listing)} />
      <ListingBody listing={listing} toggle={{ map: 180, list: 36 }} />
      <ListingSheet listing={listing} />
    </View>
  );
}

/** The listing under a header that names the city. */
function CompactEntityListing(props: Props) {
  const styles = useStyles();
  const listing = useListing(props);
  const { city, country } = listing.currentLocation;
  return (
    <Screen
      testID="locatorScreen"
      navigation={props.navigation}
      headerThreshold={0}
      elevatedHeader={false}
      useScroll={false}
      contentContainerStyle={styles.framed}
      title={({ style }) => (
        <CityTitle
          text={{ ...texts.city, values: { city, country } }}
          style={style}
          onPress={() => listing.navigate('locations')}
        />
      )}
      headerRight={<SearchButton onPress={listing.search} />}
    >
      <CompactHeader listing={listing} />
      <ListingFilterBar {...barProps(listing)} />
      <ListingBody listing={listing} toggle={{ map: 180, list: 36 }} />
      <ListingSheet listing={listing} isCompact />
    </Screen>
  );
}

/**
 * Goes by the `screen` template, while the screen around it goes by `entityListing`. The two are
 * looked up separately, so this listing can stand with either bar.
 */
const DovrinListingFilterBar = templateLoader<ReturnType<typeof barProps>>(
  'screen',
  { dovrin: DovrinFilterBar },
  ListingFilterBar,
);

/** The category as the heading of a plain screen. */
function DovrinEntityListing(props: Props) {
  const styles = useStyles();
  const listing = useListing(props);
  // Has to test the same template as `DovrinListingFilterBar`. With `DovrinFilterBar` in place the
  // body keeps no room for a floating bar: with two filters applied, the switch on the map stands
  // at 180 and not at 180 + 60 = 240, before the bottom spacing is added.
  const isPlain = useTemplate('screen') === 'dovrin';
  return (
    <Screen
      testID="entityListingScreen"
      navigation={props.navigation}
      headerThreshold={0}
      useScroll={false}
      contentContainerStyle={styles.framed}
      headerRight={<SearchButton isRound onPress={() => goTo(props.navigation, 'search')} />}
    >
      <CategoryHeader
        categories={listing.categories}
        activeCategoryIndex={listing.activeIndex}
        handleIndexChange={listing.showCategory}
      />
      <DovrinListingFilterBar {...barProps(listing)} />
      <ListingBody listing={listing} toggle={{ map: 180, list: 72 }} hasFloatingBar={!isPlain} />
      <ListingSheet listing={listing} />
    </Screen>
  );
}

/** The places of a city by category, in the variant that the configuration names. */
export const EntityListingScreen = templateLoader<Props>(
  'entityListing',
  { compact: CompactEntityListing, dovrin: DovrinEntityListing },
  DefaultEntityListing,
);

/**
 * `framed` pushes the content down by the height of the header that `Screen` draws. `screen` needs
 * no such padding, since its header is the first child of the same column.
 */
const useStyles = themed((colors) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  framed: { flex: 1, paddingTop: Metrics.headerHeight, paddingBottom: 0 },
}));
