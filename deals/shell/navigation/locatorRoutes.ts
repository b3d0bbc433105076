import { GalleryScreen } from '../../detail/GalleryScreen/GalleryScreen';
import { LocationsScreen } from '../../locations/LocationsScreen/LocationsScreen';
import { LocatorAmenityListingScreen } from '../../locator/LocatorAmenityListingScreen/LocatorAmenityListingScreen';
import { LocatorBranchDetailScreen } from '../../locator/LocatorBranchDetailScreen/LocatorBranchDetailScreen';
import { LocatorScreen } from '../../locator/LocatorScreen/LocatorScreen';
import { LocatorSearchScreen } from '../../locator/LocatorSearchScreen/LocatorSearchScreen';
import type { RouteTable } from './tables';

/** The branch locator inside the SDK’s main root. Links are matched in this order; the first match wins. */
export const locatorRoutes = {
  locations: { path: '/locations', screen: LocationsScreen },
  gallery: { path: '/gallery', screen: GalleryScreen },
  search: { path: '/search', screen: LocatorSearchScreen },
  home: { path: '/:city/locator', screen: LocatorScreen },
  branchAmenityListing: { path: '/:city/facilities/:branchId/:branchName', screen: LocatorAmenityListingScreen },
  branchDetail: { path: '/:city/locator-detail/:branchId/:branchName', screen: LocatorBranchDetailScreen },
} satisfies RouteTable;
