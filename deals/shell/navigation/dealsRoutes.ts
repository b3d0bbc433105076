import { BranchDetailScreen } from '../../branches/BranchDetailScreen/BranchDetailScreen';
import { BranchListingScreen } from '../../branches/BranchListingScreen/BranchListingScreen';
import { RideBookingScreen } from '../../branches/RideBookingScreen/RideBookingScreen';
import { BranchAmenityListingScreen } from '../../common/branches/BranchAmenityListingScreen';
import { AssociatedDealDetailScreen } from '../../detail/AssociatedDealDetailScreen/AssociatedDealDetailScreen';
import { EntityDetailScreen } from '../../detail/EntityDetailScreen/EntityDetailScreen';
import { GalleryScreen } from '../../detail/GalleryScreen/GalleryScreen';
import { RecentDealsScreen } from '../../detail/RecentDealsScreen/RecentDealsScreen';
import { ReviewDetail } from '../../detail/ReviewDetail/ReviewDetail';
import { ReviewListing } from '../../detail/ReviewListing/ReviewListing';
import { SelfDealDetailScreen } from '../../detail/SelfDealDetailScreen/SelfDealDetailScreen';
import { SelfDealsListingScreen } from '../../detail/SelfDealsListingScreen/SelfDealsListingScreen';
import { CameraRedemptionScreen } from '../../home/CameraRedemptionScreen/CameraRedemptionScreen';
import { ExploreScreen } from '../../home/ExploreScreen/ExploreScreen';
import { EntityListingScreen } from '../../listing/EntityListingScreen/EntityListingScreen';
import { LocationsScreen } from '../../locations/LocationsScreen/LocationsScreen';
import { AssociationApplyScreen } from '../../memberships/AssociationApplyScreen/AssociationApplyScreen';
import { AssociationDetailScreen } from '../../memberships/AssociationDetailScreen/AssociationDetailScreen';
import { AssociationsListingScreen } from '../../memberships/AssociationsListingScreen/AssociationsListingScreen';
import { DealRedemptionOnlineScreen } from '../../redemption/DealRedemptionOnlineScreen/DealRedemptionOnlineScreen';
import { DealRedemptionScreen } from '../../redemption/DealRedemptionScreen/DealRedemptionScreen';
import { LateOutcome } from '../../redemption/DealRedemptionScreen/LateOutcome';
import { DealRedemptionVouchScreen } from '../../redemption/DealRedemptionVouchScreen/DealRedemptionVouchScreen';
import { HelpUsImproveScreen } from '../../redemption/HelpUsImproveScreen/HelpUsImproveScreen';
import { UserPreferencesScreen } from '../../redemption/UserPreferencesScreen/UserPreferencesScreen';
import { UserRedemptionListingScreen } from '../../redemption/UserRedemptionListingScreen/UserRedemptionListingScreen';
import { SearchScreen } from '../../search/SearchScreen/SearchScreen';
import type { RouteTable } from './tables';

/** The deals area. Links are matched in this order; the first match wins. */
export const dealsRoutes = {
  locations: { path: '/locations', screen: LocationsScreen },
  home: { path: '/:city', screen: ExploreScreen },
  search: { path: '/:city/search', screen: SearchScreen },
  entityListing: { path: '/:city/places/:categoryId/:categoryName', screen: EntityListingScreen },
  entityDetail: { path: '/:city/detail/:entityId/:entityName', screen: EntityDetailScreen },
  branchListing: { path: '/:city/branches/:entityId/:entityName', screen: BranchListingScreen },
  branchDetail: { path: '/:city/branches/:entityId/:entityName/:branchId/:branchName', screen: BranchDetailScreen },
  selfDealsListing: { path: '/:city/brand-offers/:entityId/:entityName', screen: SelfDealsListingScreen },
  selfDealDetail: { path: '/:city/brand-offer/:entityId/:dealId/:dealTitle', screen: SelfDealDetailScreen },
  associatedDealDetail: { path: '/:city/card-deal/:entityId/:dealId/:dealTitle', screen: AssociatedDealDetailScreen },
  reviewDetail: { path: '/:city/reviews/:entityId/:entityName/:id', screen: ReviewDetail },
  reviewsListing: { path: '/:city/reviews/:entityId/:entityName', screen: ReviewListing },
  gallery: { path: '/gallery', screen: GalleryScreen },
  associationListing: { path: '/:city/membership/:entityId/:entityName', screen: AssociationsListingScreen },
  associationDetail: {
    path: '/:city/membership/:entityId/:entityName/:associationId/:associationName',
    screen: AssociationDetailScreen,
  },
  associationApply: { path: '/:city/membership/apply/:entityId/:associationId', screen: AssociationApplyScreen },
  branchAmenityListing: {
    path: '/:city/facilities/:entityId/:entityName/:branchId/:branchName',
    screen: BranchAmenityListingScreen,
  },
  cameraRedemption: { path: '/camera-redemption', screen: CameraRedemptionScreen },
  recentDeals: { path: '/:city/recent-deals', screen: RecentDealsScreen },
  helpUsImprove: { path: '/improve/:entityId', screen: HelpUsImproveScreen },
  ride: { path: '/:city/ride/:entityId/:branchId', screen: RideBookingScreen },
  dealRedemption: { path: ':city/deal/redeem', screen: DealRedemptionScreen },
  dealRedemptionOnline: { path: ':city/deal/redeem/online', screen: DealRedemptionOnlineScreen },
  dealRedemptionVouch: { path: ':city/deal/vouch', screen: DealRedemptionVouchScreen },
  userRedemptions: { path: '/user/redemptions', screen: UserRedemptionListingScreen },
  userPreferences: { path: '/user/preferences', screen: UserPreferencesScreen },
} satisfies RouteTable;

/** What may come up over any screen. */
export const DealsOverlay = LateOutcome;
