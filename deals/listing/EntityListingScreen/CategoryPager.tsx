import type { CategoryRecord } from '../../common/categories';
import { EntityListing, entityListing } from '../../common/entities/entityListing';
import { Pager } from '../../kit/Pager';
import { EntityList } from './EntityList';
import { EntityListingNoData } from './EntityListingNoData';
import type { Listing } from './useListing';

const PAGE_LIMIT = 15;

/** A list for each category, side by side. */
export function CategoryPager({ listing }: { listing: Listing }) {
  const { categories, activeIndex, showCategory } = listing;
  return (
    <Pager
      page={activeIndex}
      count={categories.data.length}
      onPage={(index) => {
        const category = categories.data[index];
        if (category) showCategory(category);
      }}
      renderPage={(index) => {
        const category = categories.data[index];
        return category && <CategoryPage key={category.id} listing={listing} category={category} />;
      }}
    />
  );
}

function CategoryPage({ listing, category }: { listing: Listing; category: CategoryRecord }) {
  const { location, applied, navigate } = listing;
  const list = {
    categoryId: category.id,
    category: category.name,
    currentLocation: location,
    query: applied,
    limit: PAGE_LIMIT,
  };
  // Another order or filter begins at the top.
  return (
    <EntityListing key={entityListing.keyOf(list)} {...list}>
      {(result) =>
        result.fetching || result.data.length ? (
          <EntityList result={result} onPress={navigate} />
        ) : (
          <EntityListingNoData listing={listing} result={result} category={category} />
        )
      }
    </EntityListing>
  );
}
