import type { HelpUsImproveParams } from '../../common/entities/HelpUsImproveLink';
import type { AssociatedDealDetailParams } from '../../detail/AssociatedDealDetailScreen/AssociatedDealDetailScreen';
import type { EntityDetailParams } from '../../detail/EntityDetailScreen/EntityDetailScreen';
import type { GalleryParams } from '../../detail/GalleryScreen/GalleryScreen';
import type { RecentDealsParams } from '../../detail/RecentDealsScreen/RecentDealsScreen';
import type { ReviewDetailParams } from '../../detail/ReviewDetail/ReviewDetail';
import type { ReviewListingParams } from '../../detail/ReviewListing/ReviewListing';
import type { SelfDealDetailParams } from '../../detail/SelfDealDetailScreen/SelfDealDetailScreen';
import type { SelfDealsListingParams } from '../../detail/SelfDealsListingScreen/SelfDealsListingScreen';
import type { CameraRedemptionParams } from '../../home/CameraRedemptionScreen/CameraRedemptionScreen';
import type { EntityListingParams } from '../../listing/EntityListingScreen/listingState';
import type { DealRedemptionOnlineParams } from '../../redemption/DealRedemptionOnlineScreen/DealRedemptionOnlineScreen';
import type { DealRedemptionParams } from '../../redemption/DealRedemptionScreen/flow';
import type { DealRedemptionVouchParams } from '../../redemption/DealRedemptionVouchScreen/DealRedemptionVouchScreen';
import type { SearchScreenParams } from '../../search/SearchScreen/SearchScreen';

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
  reviewsListing: ReviewListingParams;
  reviewDetail: ReviewDetailParams;
  gallery: GalleryParams;
  recentDeals: RecentDealsParams;
  helpUsImprove: HelpUsImproveParams;
  /** The settings of the deal's redemption go along. */
  dealRedemption: DealRedemptionParams & Record<string, unknown>;
  dealRedemptionOnline: DealRedemptionOnlineParams;
  dealRedemptionVouch: DealRedemptionVouchParams;
  search: SearchScreenParams;
  cameraRedemption: CameraRedemptionParams;
};
