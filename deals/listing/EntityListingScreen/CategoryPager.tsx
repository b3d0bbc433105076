import { useEffect, useRef } from 'react';
import type { CategoryRecord } from '../../common/categories';
import { entityListing, useEntityListing } from '../../common/entities/entityListing';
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
        return (
          category && (
            <CategoryPage key={category.id} listing={listing} category={category} isInFront={index === activeIndex} />
          )
        );
      }}
    />
  );
}

type PageProps = { listing: Listing; category: CategoryRecord; isInFront: boolean };

function CategoryPage({ listing, category, isInFront }: PageProps) {
  const { location, applied } = listing;
  const list = {
    categoryId: category.id,
    category: category.name,
    currentLocation: location,
    query: applied,
    limit: PAGE_LIMIT,
  };
  // The key lets the list begin at the top when its order or filters change.
  return <Entities key={entityListing.keyOf(list)} list={list} {...{ listing, category, isInFront }} />;
}

function Entities({
  listing,
  category,
  isInFront,
  list,
}: PageProps & { list: Parameters<typeof useEntityListing>[0] }) {
  const result = useEntityListing(list);
  const { fetching, data, error, retry } = result;
  // The page beside the one in view loads beforehand. If that has failed unseen, it is tried again once the page comes
  // into view.
  const hasFailedUnseen = useRef(false);
  if (!isInFront) hasFailedUnseen.current = Boolean(error);
  useEffect(() => {
    if (isInFront && hasFailedUnseen.current) retry();
  }, [isInFront, retry]);
  if (!fetching && !data.length) return <EntityListingNoData listing={listing} result={result} category={category} />;
  return <EntityList result={result} onPress={listing.navigate} />;
}
