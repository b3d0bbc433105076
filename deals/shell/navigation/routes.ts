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
import { DealRedemptionOnlineScreen } from '../../redemption/DealRedemptionOnlineScreen/DealRedemptionOnlineScreen';
import { DealRedemptionScreen } from '../../redemption/DealRedemptionScreen/DealRedemptionScreen';
import { LateOutcome } from '../../redemption/DealRedemptionScreen/LateOutcome';
import { DealRedemptionVouchScreen } from '../../redemption/DealRedemptionVouchScreen/DealRedemptionVouchScreen';
import { HelpUsImproveScreen } from '../../redemption/HelpUsImproveScreen/HelpUsImproveScreen';
import { UserPreferencesScreen } from '../../redemption/UserPreferencesScreen/UserPreferencesScreen';
import { UserRedemptionListingScreen } from '../../redemption/UserRedemptionListingScreen/UserRedemptionListingScreen';
import { SearchScreen } from '../../search/SearchScreen/SearchScreen';
import { getParentType, type ParentType } from '../initialProps';
import { NotBuiltScreen } from './NotBuiltScreen';
import { type dealsPaths, getPaths, type instalmentPaths, type locatorPaths, type rewardsPaths } from './paths';
import type { RouteTable, Screen } from './types';

type Screens<Paths> = Partial<Record<keyof Paths, Screen>>;

// The SDK is loaded as a whole, so its screens stand here as they are. A route without one shows a plain page.

const dealsScreens: Screens<typeof dealsPaths> = {
  locations: LocationsScreen,
  home: ExploreScreen,
  entityListing: EntityListingScreen,
  search: SearchScreen,
  cameraRedemption: CameraRedemptionScreen,
  entityDetail: EntityDetailScreen,
  selfDealsListing: SelfDealsListingScreen,
  selfDealDetail: SelfDealDetailScreen,
  associatedDealDetail: AssociatedDealDetailScreen,
  helpUsImprove: HelpUsImproveScreen,
  dealRedemption: DealRedemptionScreen,
  dealRedemptionOnline: DealRedemptionOnlineScreen,
  dealRedemptionVouch: DealRedemptionVouchScreen,
  userRedemptions: UserRedemptionListingScreen,
  userPreferences: UserPreferencesScreen,
  reviewsListing: ReviewListing,
  reviewDetail: ReviewDetail,
  gallery: GalleryScreen,
  recentDeals: RecentDealsScreen,
};
const locatorScreens: Screens<typeof locatorPaths> = { locations: LocationsScreen, gallery: GalleryScreen };
const rewardsScreens: Screens<typeof rewardsPaths> = { gallery: GalleryScreen };
const instalmentScreens: Screens<typeof instalmentPaths> = { gallery: GalleryScreen };

const tables: { [type in ParentType]?: Record<string, Screen | undefined> } = {
  deals: dealsScreens,
  stores: dealsScreens,
  locator: locatorScreens,
  rewards: rewardsScreens,
  instalment: instalmentScreens,
};

/** The routes of the running start with their screens, in the order in which links are matched. */
export function getRoutes(): RouteTable {
  const screens = tables[getParentType() as ParentType] ?? {};
  return Object.fromEntries(
    Object.entries(getPaths()).map(([name, path]) => [name, { path, screen: screens[name] ?? NotBuiltScreen }]),
  );
}

/** What may come up over any screen. */
export const Overlays = LateOutcome;
