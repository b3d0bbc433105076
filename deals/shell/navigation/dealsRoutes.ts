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
  locations: { path: '/locations', title: 'Choose a City', screen: LocationsScreen },
  home: { path: '/:city', title: 'Discounts', screen: ExploreScreen },
  search: { path: '/:city/search', title: 'Search', screen: SearchScreen },
  entityListing: { path: '/:city/places/:categoryId/:categoryName', title: 'Places', screen: EntityListingScreen },
  entityDetail: { path: '/:city/detail/:entityId/:entityName', title: 'Place', screen: EntityDetailScreen },
  branchListing: { path: '/:city/branches/:entityId/:entityName', title: 'Branches', screen: BranchListingScreen },
  branchDetail: {
    path: '/:city/branches/:entityId/:entityName/:branchId/:branchName',
    title: 'Branch',
    screen: BranchDetailScreen,
  },
  selfDealsListing: {
    path: '/:city/brand-offers/:entityId/:entityName',
    title: 'Brand Offers',
    screen: SelfDealsListingScreen,
  },
  selfDealDetail: {
    path: '/:city/brand-offer/:entityId/:dealId/:dealTitle',
    title: 'Brand Offer',
    screen: SelfDealDetailScreen,
  },
  associatedDealDetail: {
    path: '/:city/card-deal/:entityId/:dealId/:dealTitle',
    title: 'Card Offer',
    screen: AssociatedDealDetailScreen,
  },
  reviewDetail: { path: '/:city/reviews/:entityId/:entityName/:id', title: 'Review', screen: ReviewDetail },
  reviewsListing: { path: '/:city/reviews/:entityId/:entityName', title: 'Reviews', screen: ReviewListing },
  gallery: { path: '/gallery', title: 'Pictures', screen: GalleryScreen },
  associationListing: {
    path: '/:city/membership/:entityId/:entityName',
    title: 'Memberships',
    screen: AssociationsListingScreen,
  },
  associationDetail: {
    path: '/:city/membership/:entityId/:entityName/:associationId/:associationName',
    title: 'Membership',
    screen: AssociationDetailScreen,
  },
  associationApply: {
    path: '/:city/membership/apply/:entityId/:associationId',
    title: 'Apply for a Membership',
    screen: AssociationApplyScreen,
  },
  branchAmenityListing: {
    path: '/:city/facilities/:entityId/:entityName/:branchId/:branchName',
    title: 'Facilities',
    screen: BranchAmenityListingScreen,
  },
  cameraRedemption: { path: '/camera-redemption', title: 'Scan a Voucher', screen: CameraRedemptionScreen },
  recentDeals: { path: '/:city/recent-deals', title: 'New Offers', screen: RecentDealsScreen },
  helpUsImprove: { path: '/improve/:entityId', title: 'Help Us Improve', screen: HelpUsImproveScreen },
  ride: { path: '/:city/ride/:entityId/:branchId', title: 'Book a Ride', screen: RideBookingScreen },
  dealRedemption: { path: ':city/deal/redeem', title: 'Redeem an Offer', screen: DealRedemptionScreen },
  dealRedemptionOnline: {
    path: ':city/deal/redeem/online',
    title: 'Redeem an Offer Online',
    screen: DealRedemptionOnlineScreen,
  },
  dealRedemptionVouch: { path: ':city/deal/vouch', title: 'Redeem an Offer', screen: DealRedemptionVouchScreen },
  userRedemptions: { path: '/user/redemptions', title: 'Your Redemptions', screen: UserRedemptionListingScreen },
  userPreferences: { path: '/user/preferences', title: 'Your Preferences', screen: UserPreferencesScreen },
} satisfies RouteTable;

/** What may come up over any screen. */
export const DealsOverlay = LateOutcome;
