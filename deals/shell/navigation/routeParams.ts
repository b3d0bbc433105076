import type { AssociatedDealDetailParams } from '../../detail/dealScreens/AssociatedDealDetailScreen';
import type { RecentDealsParams } from '../../detail/dealScreens/RecentDealsScreen';
import type { SelfDealDetailParams } from '../../detail/dealScreens/SelfDealDetailScreen';
import type { SelfDealsListingParams } from '../../detail/dealScreens/SelfDealsListingScreen';
import type { EntityDetailParams } from '../../detail/EntityDetailScreen/EntityDetailScreen';
import type { GalleryParams } from '../../detail/gallery/GalleryScreen';
import type { ReviewDetailParams } from '../../detail/reviews/ReviewDetail';
import type { ReviewListingParams } from '../../detail/reviews/ReviewListing';
import type { HelpUsImproveParams } from '../../detail/widgets/HelpUsImproveLink';
import type { CameraRedemptionParams } from '../../home/cameraRedemption/CameraRedemptionScreen';
import type { EntityListingParams } from '../../listing/EntityListingScreen/listingState';
import type { DealRedemptionParams } from '../../redemption/offline/flow';
import type { DealRedemptionOnlineParams } from '../../redemption/online/DealRedemptionOnlineScreen';
import type { DealRedemptionVouchParams } from '../../redemption/partner/DealRedemptionVouchScreen';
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
