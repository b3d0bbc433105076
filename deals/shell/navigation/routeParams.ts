import type { EntityListingParams } from '../../listing/EntityListingScreen/listingState';

/**
 * What each route may be opened with; a wrong parameter doesn't compile. The current city comes from `useLocation`, not
 * from here.
 */
export type RouteParamTypes = {
  entityListing: EntityListingParams;
};
