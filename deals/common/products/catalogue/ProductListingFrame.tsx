/*
 * Arranges a product listing as swipeable pages, one for each category, together with a tab bar
 * and whatever floats above. Swiping and pressing a tab both end in `showCategory` of the listing,
 * and its `activeIndex` feeds the pager as well as the tabs, which keeps the two in step. What a
 * page contains is left to `renderPage`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Loader } from '../../../kit/Loader';
import { LoadFailure } from '../../../kit/LoadFailure';
import { Pager } from '../../../kit/Pager';
import { themed } from '../../../kit/theme';
import type { Navigation } from '../../../shell/navigation/types';
import type { CategoryRecord } from '../../categories';
import { SortByMessages } from '../../filters/FilterIcons';
import { SORT_TRENDING } from '../../filters/query';
import type { ListingFailure } from './ProductList';
import { TabBar } from './TabBar';
import type { ProductListing } from './useProductListing';

type Props = {
  testID: string;
  navigation: Navigation;
  listing: ProductListing;
  categories: { data: CategoryRecord[]; fetching: boolean; reload: () => void };
  texts: ListingFailure;
  onSearchPress: () => void;
  /**
   * `isActive` is true for the page in front alone, so a page that is merely kept ready can tell
   * that it is not the one in view.
   */
  renderPage: (category: CategoryRecord, isActive: boolean) => ReactNode;
  /** How many pages are ready beside the one in front. */
  reach?: number;
  /** What floats over the lists. */
  children: ReactNode;
};

/** A page for each category, side by side, under their names. */
export function ProductListingFrame({ testID, navigation, listing, categories, ...props }: Props) {
  const { texts, onSearchPress, renderPage, reach, children } = props;
  const styles = useStyles();
  // The listing owns the active category and the sort order. This component keeps no copy of
  // either.
  const { activeIndex, showCategory, value, openSheet } = listing;
  const { data, fetching, reload } = categories;
  // Categories already present stay on screen while they are fetched again, as the loader appears
  // only for an empty list. An empty list that is not being fetched shows the failure with its
  // retry button, whether or not there was an error. The tab bar is drawn in every case, but
  // `children` wait for the first category.
  return (
    <View testID={testID} style={styles.screen}>
      {data.length ? (
        <Pager
          page={activeIndex}
          count={data.length}
          reach={reach}
          onPage={(index) => {
            // The pager speaks in indexes and the listing in categories. An index without a
            // category is ignored.
            const category = data[index];
            if (category) showCategory(category);
          }}
          renderPage={(index) => {
            // Gives undefined for an index beyond the list, so `renderPage` can count on a real
            // category.
            const category = data[index];
            return category && renderPage(category, index === activeIndex);
          }}
        />
      ) : (
        <View style={styles.middle}>
          {fetching ? <Loader /> : <LoadFailure message={texts.error} tryAgain={texts.tryAgain} onRetry={reload} />}
        </View>
      )}
      <TabBar
        navigation={navigation}
        categories={data}
        activeIndex={activeIndex}
        onPress={showCategory}
        onSearchPress={onSearchPress}
        order={SortByMessages[value.sortType ?? SORT_TRENDING]}
        onOrderPress={openSheet}
      />
      {data.length > 0 && children}
    </View>
  );
}

/**
 * The middle takes the pager's place, so the loader or the failure stands centred in the screen's
 * height.
 */
const useStyles = themed((colors) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, justifyContent: 'center' },
}));
