import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { type ViewType, ViewTypeToggle } from '../../kit/ViewTypeToggle';
import { EntityListing } from '../entityListing';
import { SORT_TRENDING } from '../query';
import { listingViews } from '../views';
import { CategoryPager } from './CategoryPager';
import { Placeholders } from './EntityList';
import { EntityListingNoData } from './EntityListingNoData';
import { messages } from './messages';
import type { Listing } from './useListing';

type Props = {
  listing: Listing;
  /** The page of the list in front. */
  page?: number;
  /** How high the switch of views stands over the foot, on the map and elsewhere. */
  toggle: { map: number; list: number };
};

/** The places themselves, or what has to come before them. */
export function ListingBody({ listing, page = listing.page, toggle }: Props) {
  const { viewType, showView, filtersCount } = listing;
  const [views] = useState(() => ['list', ...Object.keys(listingViews)] as ViewType[]);
  const bottom = viewType === 'map' ? toggle.map : toggle.list + (filtersCount ? 36 : 0);
  return (
    <View style={styles.fill}>
      <Places listing={listing} page={page} />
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

function Places({ listing, page }: Required<Pick<Props, 'listing' | 'page'>>) {
  const { viewType, categories, device, needsDevice, applyFilter, showView } = listing;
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
  const Variant = listingViews[viewType];
  if (Variant) {
    const { location, categoryId, categoryName, applied } = listing;
    const category = categories.data.find(({ id }) => String(id) === categoryId);
    return (
      <EntityListing categoryId={categoryId} category={categoryName} currentLocation={location} query={applied}>
        {(result) =>
          result.fetching || result.data.length ? (
            <Variant listing={listing} result={result} />
          ) : (
            <EntityListingNoData listing={listing} result={result} category={category} />
          )
        }
      </EntityListing>
    );
  }
  if (categories.data.length) return <CategoryPager listing={listing} page={page} />;
  if (categories.fetching) return <Placeholders />;
  return <NoResult message={messages.error} actionLabel={messages.tryAgain} actionPress={categories.reload} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, middle: { flex: 1, justifyContent: 'center' } });
