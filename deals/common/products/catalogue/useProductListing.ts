import { useState } from 'react';
import type { Fields } from '../../../../platform/read';
import { useWhenChanged } from '../../../../platform/useWhenChanged';
import { type CategoryRecord, categoryIndex } from '../../categories';
import { changeFilters, type Filters } from '../../filters/query';
import { countFilters, openListing, type ProductListingParams, visitListing } from './listingState';

type Props = {
  params: Partial<ProductListingParams> | undefined;
  /** What each filter of the catalogue is when it is off. */
  defaults: object;
  categories: { data: CategoryRecord[] };
};

/** Which products a catalogue's listing shows. */
export function useProductListing({ params, defaults, categories }: Props) {
  const [state, setState] = useState(() => openListing((params ?? {}) as Fields, defaults));
  // Each navigation brings a new `params` object. Even with the same values as before it sets the listing again.
  useWhenChanged(params, () => setState(visitListing(state, (params ?? {}) as Fields, defaults)));
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const { filters } = state;
  const activeIndex = categoryIndex(state.categoryId, categories.data);
  // A link may name a category that doesn't exist. The listing then shows the first one.
  const { id: categoryId = state.categoryId, name: categoryName = state.categoryName } =
    categories.data[activeIndex] ?? {};
  const change = (changes: Filters) =>
    setState((before) => ({ ...before, filters: changeFilters(before.filters, changes, defaults) }));
  return {
    activeIndex,
    categoryId,
    categoryName,
    /** The filters that are on. */
    filters,
    filtersCount: countFilters(filters),
    /** Every filter with its value. */
    value: { ...defaults, ...filters } as Filters,
    changeFilters: change,
    /** Takes off all filters but keeps `source`, which only tells who opened the listing. */
    clearFilters: () => change(defaults),
    showCategory: ({ id, name }: CategoryRecord) =>
      setState((before) => ({ ...before, categoryId: String(id), categoryName: name })),
    isSheetOpen,
    openSheet: () => setIsSheetOpen(true),
    closeSheet: () => setIsSheetOpen(false),
    /** Adds the filters and the category, so that a product's page knows how the product was found. */
    withSearch: <P extends object>(more: P) => ({ ...more, ...filters, categoryId, categoryName }),
  };
}

export type ProductListing = ReturnType<typeof useProductListing>;
