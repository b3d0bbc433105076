/*
 * Chooses what fills the screen below the filters and sets the view switch above the foot.
 * `Places` decides in order: the request for the device's location, then a view from
 * `listingViews`, then the pages of categories with their loading and failure states. A view from
 * `listingViews` gets its places through `EntityListing`, while the pager is handed the listing
 * alone. The bar height worked out in `ListingBody` both lifts the switch and reaches the view as
 * part of `foot`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntityListing } from '../../common/entities/entityListing';
import { messages } from '../../common/entities/messages';
import { SORT_TRENDING } from '../../common/filters/query';
import { LoadFailure } from '../../kit/LoadFailure';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { Metrics } from '../../kit/metrics';
import { type ViewType, ViewTypeToggle } from '../../kit/ViewTypeToggle';
import { CategoryPager } from './CategoryPager';
import { Placeholders } from './EntityList';
import { EntityListingNoData } from './EntityListingNoData';
import type { Listing } from './useListing';
import { type ListingViewProps, listingViews } from './views';

const BAR_HEIGHT = 60;

type Props = {
  listing: Listing;
  /** How high the switch of views stands over the foot, on the map and elsewhere. */
  toggle: { map: number; list: number };
  /** The applied filters float over the foot. */
  hasFloatingBar?: boolean;
};

/** The places, and the button that switches between the list and its other views. */
export function ListingBody({ listing, toggle, hasFloatingBar = true }: Props) {
  const { viewType, showView, filtersCount } = listing;
  // With no entries in `listingViews`, 'list' is the only view and the switch isn't drawn.
  const [views] = useState(() => ['list', ...Object.keys(listingViews)] as ViewType[]);
  // Without applied filters nothing floats. With three filters and `toggle.list` at 36 the switch
  // stands at 36 + 60 = 96, without any at 36, each time plus the bottom spacing.
  const bar = filtersCount && hasFloatingBar ? BAR_HEIGHT : 0;
  const bottom = (viewType === 'map' ? toggle.map : toggle.list) + bar;
  return (
    <View style={styles.fill}>
      <Places listing={listing} foot={bar + Metrics.bottomSpacing} />
      {views.length > 1 && (
        <ViewTypeToggle
          value={viewType}
          validValues={views}
          onPress={showView}
          bottom={bottom + Metrics.bottomSpacing}
        />
      )}
    </View>
  );
}

type PlacesProps = Pick<Props, 'listing'> & Pick<ListingViewProps, 'foot'>;

function Places({ listing, foot }: PlacesProps) {
  const { viewType, categories, device, needsDevice, applyFilter, showView } = listing;
  if (needsDevice)
    return (
      <View style={styles.middle}>
        <LocationEnabler
          {...device}
          onBackPress={() => {
            // Both the view and the order are changed, so whoever goes back from here asks for the
            // plain list, sorted by trend.
            showView('list');
            applyFilter({ sortType: SORT_TRENDING });
          }}
        />
      </View>
    );
  const Variant = listingViews[viewType];
  if (Variant) {
    const { location, categoryId, categoryName, category, applied } = listing;
    // A result counts as empty only once fetching is over. Until then the view is drawn even
    // without places.
    return (
      <EntityListing categoryId={categoryId} category={categoryName} currentLocation={location} query={applied}>
        {(result) =>
          result.fetching || result.data.length ? (
            <Variant listing={listing} result={result} foot={foot} />
          ) : (
            <EntityListingNoData listing={listing} result={result} category={category} />
          )
        }
      </EntityListing>
    );
  }
  // Data is tested before `fetching`, so categories already there stay in place during a reload.
  if (categories.data.length) return <CategoryPager listing={listing} />;
  if (categories.fetching) return <Placeholders />;
  return <LoadFailure isPage message={messages.error} onRetry={categories.reload} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, middle: { flex: 1, justifyContent: 'center' } });
