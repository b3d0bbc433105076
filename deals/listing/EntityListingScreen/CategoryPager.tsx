import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { offLimits } from '../../../platform/offscreen';
import type { CategoryRecord } from '../../home/categories';
import { EntityListing, entityListing } from '../entityListing';
import { EntityList } from './EntityList';
import { EntityListingNoData } from './EntityListingNoData';
import type { Listing } from './useListing';

/** Lists this far from the one in front are ready too. They come one after the other, the one in front first. */
const REACH = 2;
const NEXT_MS = 400;
const PAGE_LIMIT = 15;

/** A list for each category, side by side. */
export function CategoryPager({ listing, page }: { listing: Listing; page: number }) {
  const { categories, showCategory } = listing;
  return (
    <Pager
      page={page}
      count={categories.data.length}
      onPage={(index) => {
        const category = categories.data[index];
        if (category) showCategory(category, index);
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

type PagerProps = {
  page: number;
  count: number;
  onPage: (index: number) => void;
  renderPage: (index: number) => ReactNode;
};

function Pager({ page, count, onPage, renderPage }: PagerProps) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [reach, setReach] = useState(0);
  /** The page that the strip shows, or is on its way to. */
  const shown = useRef(page);

  useEffect(() => {
    if (reach === REACH) return;
    const timer = setTimeout(() => setReach(reach + 1), NEXT_MS);
    return () => clearTimeout(timer);
  }, [reach]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: pages that come later change the room for scrolling
  useEffect(() => {
    if (!width) return;
    const isNear = Math.abs(page - shown.current) === 1;
    shown.current = page;
    strip.current?.scrollTo({ x: page * width, y: 0, animated: isNear });
  }, [page, width, count]);

  return (
    <View style={fill} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={fill}
        contentContainerStyle={high}
        onScroll={({ nativeEvent }) => {
          const place = nativeEvent.contentOffset.x / width;
          const next = Math.round(place);
          // Only a page that has come to rest counts: those passed on the way are not asked for.
          if (!width || next === shown.current || Math.abs(place - next) > 0.02) return;
          shown.current = next;
          onPage(next);
        }}
      >
        {width > 0 &&
          Array.from({ length: count }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a place in the strip
            <View key={index} {...offLimits(index !== page)} aria-hidden={index !== page} style={[{ width }, high]}>
              {Math.abs(index - page) <= reach && renderPage(index)}
            </View>
          ))}
      </ScrollView>
    </View>
  );
}

const fill = { flex: 1 } as const;
const high = { height: '100%' } as const;
