import type { ComponentType } from 'react';
import type { ViewType } from '../kit/ViewTypeToggle';
import type { Listing } from './EntityListingScreen/useListing';
import type { EntityListingResult } from './entityListing';

export type ListingViewProps = { listing: Listing; result: EntityListingResult };

/** The ways to look at the places of a category, beside the list. The listing offers those that stand here. */
export const listingViews: Partial<Record<ViewType, ComponentType<ListingViewProps>>> = {};
