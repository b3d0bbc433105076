import type { AssociatedDealDetailParams } from '../../detail/dealScreens/AssociatedDealDetailScreen';
import type { SelfDealDetailParams } from '../../detail/dealScreens/SelfDealDetailScreen';
import type { SelfDealsListingParams } from '../../detail/dealScreens/SelfDealsListingScreen';
import type { EntityDetailParams } from '../../detail/EntityDetailScreen/EntityDetailScreen';
import type { HelpUsImproveParams } from '../../detail/widgets/HelpUsImproveLink';
import type { CameraRedemptionParams } from '../../home/cameraRedemption/CameraRedemptionScreen';
import type { EntityListingParams } from '../../listing/EntityListingScreen/listingState';
import type { SearchScreenParams } from '../../search/SearchScreen';

/**
 * What each route may be opened with; a wrong parameter doesn't compile. The current city comes from `useLocation`, not
 * from here.
 */
export type RouteParamTypes = {
  entityListing: EntityListingParams;
  /** Lists hand on how they were narrowed. */
  entityDetail: EntityDetailParams & Record<string, unknown>;
  selfDealsListing: SelfDealsListingParams;
  selfDealDetail: SelfDealDetailParams;
  associatedDealDetail: AssociatedDealDetailParams;
  helpUsImprove: HelpUsImproveParams;
  search: SearchScreenParams;
  cameraRedemption: CameraRedemptionParams;
};
