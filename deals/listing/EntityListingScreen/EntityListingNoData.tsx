/*
 * Explains an empty listing and offers a next step where there is one. The causes are tried in a
 * fixed order, and the first that holds decides both the text and the button.
 */
import { ScrollView } from 'react-native';
import { ALL_CATEGORIES, type CategoryRecord } from '../../common/categories';
import type { EntityListingResult } from '../../common/entities/entityListing';
import { messages } from '../../common/entities/messages';
import { LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';
import type { Listing } from './useListing';

type Props = {
  listing: Pick<Listing, 'applied' | 'applyFilter' | 'clearFilters' | 'currentLocation'>;
  result: Pick<EntityListingResult, 'error' | 'retry'>;
  category?: CategoryRecord;
};

/** Why a list is empty, with the way on. */
export function EntityListingNoData({ listing, result, category }: Props) {
  const { applied, applyFilter, clearFilters, currentLocation } = listing;
  const block = () => {
    // Stands first, since neither a retry nor other filters would bring places to a category that
    // has none, which is also why it has no button. A missing count is taken as zero.
    if (category && category.id !== ALL_CATEGORIES && !category.entities) {
      const values = { category: category.name, city: currentLocation.city, country: currentLocation.country };
      return <NoResult isPage message={{ ...messages.noPlaces, values }} />;
    }
    if (result.error) return <LoadFailure isPage message={messages.error} onRetry={result.retry} />;
    // Hands over an empty query alone, where the last case calls `clearFilters`.
    if (applied.query)
      return (
        <NoResult
          isPage
          message={{ ...messages.noDataForSearch, values: { query: applied.query } }}
          actionLabel={messages.resetSearch}
          actionPress={() => applyFilter({ query: '' })}
        />
      );
    return <NoResult isPage message={messages.noData} actionLabel={messages.resetFilters} actionPress={clearFilters} />;
  };
  return <ScrollView>{block()}</ScrollView>;
}
