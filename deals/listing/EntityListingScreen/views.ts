import type { ComponentType } from 'react';
import type { EntityListingResult } from '../../common/entities/entityListing';
import type { ViewType } from '../../kit/ViewTypeToggle';
import { EntityCameraView } from './camera/EntityCameraView';
import { EntityMapView } from './EntityMapView';
import type { Listing } from './useListing';

export type ListingViewProps = {
  listing: Listing;
  result: EntityListingResult;
  /** How much of the view's foot is covered, such as by the bar of filters. */
  foot: number;
};

/** The ways to look at the places of a category, beside the list. The listing offers those that stand here. */
export const listingViews: Partial<Record<ViewType, ComponentType<ListingViewProps>>> = {
  map: EntityMapView,
  camera: EntityCameraView,
};
