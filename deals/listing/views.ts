import type { ComponentType } from 'react';
import type { ViewType } from '../kit/ViewTypeToggle';
import { EntityCameraView } from './camera/EntityCameraView';
import type { Listing } from './EntityListingScreen/useListing';
import type { EntityListingResult } from './entityListing';
import { EntityMapView } from './map/EntityMapView';

export type ListingViewProps = {
  listing: Listing;
  result: EntityListingResult;
  /** How much of the foot lies under something else. */
  foot: number;
};

/** The ways to look at the places of a category, beside the list. The listing offers those that stand here. */
export const listingViews: Partial<Record<ViewType, ComponentType<ListingViewProps>>> = {
  map: EntityMapView,
  camera: EntityCameraView,
};
