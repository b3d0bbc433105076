/*
 * Shows the instalment catalogue as category pages with a filter bar and a filter sheet.
 * useProductListing holds the state they share: the frame, the bar, the sheet and the page in view
 * all get it from `listing`, and hand changes back through its functions. The page turns the
 * chosen category and filters into a query, and that query decides both what is loaded and which
 * list is on screen. Search and product details open as screens of their own.
 */
import { messagesOf } from '../../../platform/messages';
import { Filters } from '../../common/filters/Filters';
import { FilterBar } from '../../common/filters/filterBar/FilterBar';
import { SORT_NAME, SORT_TRENDING, type SortKey } from '../../common/filters/query';
import type { ProductListingParams } from '../../common/products/catalogue/listingState';
import {
  type EmptyProps,
  listingFailure,
  Placeholders,
  ProductList,
} from '../../common/products/catalogue/ProductList';
import { ProductListingFrame } from '../../common/products/catalogue/ProductListingFrame';
import { type ProductListing, useProductListing } from '../../common/products/catalogue/useProductListing';
import type { ProductRecord } from '../../common/products/record';
import { goToInInstalments as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useInstalmentCategories } from '../productCategories';
import { useInstalmentProducts } from '../products';
import { generateKey, instalmentFilterDefaults, instalmentQuery } from '../products/query';

const messages = messagesOf('instalment.screens.ProductListingScreen', {
  noDataForSearch: 'No product that matches {query}.',
  resetSearch: 'Reset Search',
  noData: 'There are no results that match your filters.',
  resetFilters: 'Reset Filters',
  ...listingFailure,
});

/**
 * The sort orders offered in the filter sheet. SORT_TRENDING is also the default of this
 * catalogue, and the filter bar goes back to it when the search text is cancelled.
 */
const orders: SortKey[] = [SORT_TRENDING, SORT_NAME];

/** What can be had in instalments, category by category. */
export function InstalmentProductListingScreen({ navigation, route }: ScreenProps<ProductListingParams>) {
  const categories = useInstalmentCategories();
  const listing = useProductListing({ params: route.params, defaults: instalmentFilterDefaults, categories });
  const { filters, value, categoryId, openSheet, changeFilters } = listing;
  return (
    <ProductListingFrame
      testID="productListingScreen"
      navigation={navigation}
      listing={listing}
      categories={categories}
      texts={messages}
      onSearchPress={() => goTo(navigation, 'productSearch', { query: filters.query ?? '' })}
      renderPage={(_, isActive) =>
        // Only the category in view loads its products. The pages beside it show placeholders.
        isActive ? (
          <Page
            listing={listing}
            onPress={({ id }) => goTo(navigation, 'productDetail', listing.withSearch({ productId: id }))}
          />
        ) : (
          <Placeholders />
        )
      }
    >
      <FilterBar
        query={value}
        filtersCount={listing.filtersCount}
        defaultFilters={instalmentFilterDefaults}
        categoryId={String(categoryId)}
        onPress={openSheet}
        onCancel={listing.clearFilters}
        onSingleCancel={(key) =>
          changeFilters({ [key]: undefined, ...(key === 'query' && { sortType: SORT_TRENDING }) })
        }
      />
      <Filters
        value={value}
        active={listing.isSheetOpen}
        closeFilter={listing.closeSheet}
        applyFilter={changeFilters}
        sortValues={orders}
        instalmentAssociations
        paymentRange
        brands
        categoryId={String(categoryId)}
      />
    </ProductListingFrame>
  );
}

/**
 * A component of its own because it calls a loading hook, and hooks can't be called conditionally
 * inside renderPage. It takes the category from `listing`, not from the page argument, so it must
 * be drawn just for the page in view.
 */
function Page({ listing, onPress }: { listing: ProductListing; onPress: (product: ProductRecord) => void }) {
  const { categoryId, filters, changeFilters, clearFilters } = listing;
  const { query } = filters;
  // With a search text such as "tv" the message names it and the button resets the search. An
  // empty text is falsy and leads to the general message with the button that clears the filters.
  const empty: EmptyProps = query
    ? {
        message: { ...messages.noDataForSearch, values: { query } },
        actionLabel: messages.resetSearch,
        actionPress: () => changeFilters({ query: '' }),
      }
    : { message: messages.noData, actionLabel: messages.resetFilters, actionPress: clearFilters };
  // Fills in the defaults, so that the request and the key of the list come from the same complete
  // query.
  const shown = instalmentQuery(categoryId, filters);
  const list = useInstalmentProducts(shown);
  // The key lets the list begin at the top when it shows other products.
  return <ProductList texts={messages} key={generateKey(shown)} list={list} isGrid onPress={onPress} empty={empty} />;
}
