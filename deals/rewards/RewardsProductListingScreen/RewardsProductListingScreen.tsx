/*
 * Lists rewards products with one page for each category, under one set of filters.
 * useProductListing holds the filters and the state of the sheet; the frame, the filter controls
 * and each Page read from that one listing object and change it through its functions. A changed
 * filter gives each rendered Page a new query, and the query chooses both the stored list and the
 * key of the ProductList. Search and product detail are opened through withSearch.
 */
import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { type RewardCardRecord, useRewardAssociationList } from '../../common/cards/rewardAssociationList';
import { Filters } from '../../common/filters/Filters';
import { FilterBar } from '../../common/filters/filterBar/FilterBar';
import {
  defaultFilters,
  SORT_MAX_POINTS,
  SORT_MIN_POINTS,
  SORT_NAME,
  SORT_TRENDING,
  type SortKey,
} from '../../common/filters/query';
import type { ProductListingParams } from '../../common/products/catalogue/listingState';
import { listingFailure, ProductList } from '../../common/products/catalogue/ProductList';
import { ProductListingFrame } from '../../common/products/catalogue/ProductListingFrame';
import { type ProductListing, useProductListing } from '../../common/products/catalogue/useProductListing';
import type { ProductRecord } from '../../common/products/record';
import { GradientFooter } from '../../kit/GradientFooter';
import { getTemplate } from '../../shell/configs';
import { goToInRewards as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useRewardsCategories } from '../productCategories';
import { useRewardsProducts } from '../products';
import { generateKey, rewardsQuery } from '../products/query';

/**
 * The order of the keys matters: a key of listingFailure would replace noData or resetFilters if
 * it had the same name, while footerFilter comes last and would win.
 */
const messages = messagesOf('app.components.ProductListingScreen', {
  noData: 'There are no results that match your filters.',
  resetFilters: 'Reset Filters',
  ...listingFailure,
  footerFilter: 'Filter Products',
});

/**
 * The sort orders that the filter sheet is given for rewards. rewardsQuery sorts downwards for
 * SORT_MAX_POINTS and upwards for the others.
 */
const orders: SortKey[] = [SORT_TRENDING, SORT_MIN_POINTS, SORT_MAX_POINTS, SORT_NAME];

/** What points buy, category by category. */
export function RewardsProductListingScreen({ navigation, route }: ScreenProps<ProductListingParams>) {
  // The parameters of the first opening stay, so that who comes back finds the listing as they left it.
  const [params] = useState(route.params);
  const categories = useRewardsCategories();
  const cards = useRewardAssociationList();
  // Starts from the kept parameters and not from route.params, so later changes of the route do
  // not reset the filters.
  const listing = useProductListing({ params, defaults: defaultFilters, categories });
  const { filters, filtersCount, value, isSheetOpen, openSheet, closeSheet, changeFilters, clearFilters } = listing;
  // Just the id of the product is passed on; the detail screen loads the product again by itself.
  const openProduct = ({ id }: ProductRecord) =>
    goTo(navigation, 'productDetail', listing.withSearch({ productId: id }));
  return (
    <ProductListingFrame
      testID="productListingScreen"
      navigation={navigation}
      listing={listing}
      categories={categories}
      texts={messages}
      reach={Number.POSITIVE_INFINITY}
      onSearchPress={() =>
        goTo(
          navigation,
          'productSearch',
          listing.withSearch({ query: filters.query ?? '', city: filters.selectedCity?.city }),
        )
      }
      renderPage={({ id }) => (
        <Page key={id} categoryId={id} listing={listing} cards={cards.data} onPress={openProduct} />
      )}
    >
      {filtersCount ? (
        <GradientFooter label={messages.footerFilter} icon="filter" onPress={openSheet} />
      ) : (
        <FilterBar
          query={value}
          filtersCount={0}
          onPress={openSheet}
          onCancel={clearFilters}
          onSingleCancel={(key) => changeFilters({ [key]: undefined })}
        />
      )}
      <Filters
        value={value}
        active={isSheetOpen}
        closeFilter={closeSheet}
        applyFilter={changeFilters}
        sortValues={orders}
        cities
        rewardsAssociations
      />
    </ProductListingFrame>
  );
}

type PageProps = {
  /**
   * Either the id of a category or the text that stands for all of them, which rewardsBody turns
   * into null.
   */
  categoryId: number | string;
  listing: ProductListing;
  /**
   * Read once in the screen and handed down, so that the pages share one reading of the cards.
   */
  cards: RewardCardRecord[];
  onPress: (product: ProductRecord) => void;
};

/**
 * A component for each category, because each needs its own call of the products hook. The hook
 * runs here and not in ProductList, so a new key remounts the visible list while this page stays
 * mounted. When nothing matches, the empty state offers to clear the filters, which are shared and
 * so are cleared for the other categories too.
 */
function Page({ categoryId, listing, cards, onPress }: PageProps) {
  const query = rewardsQuery(categoryId, listing.filters);
  return (
    <ProductList
      texts={messages}
      key={generateKey(query)} // other products begin at the top
      list={useRewardsProducts(query)}
      isGrid={getTemplate('productListing') === 'halfWidth'}
      associations={cards}
      onPress={onPress}
      empty={{ message: messages.noData, actionLabel: messages.resetFilters, actionPress: listing.clearFilters }}
    />
  );
}
