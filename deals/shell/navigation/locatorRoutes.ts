import { GalleryScreen } from '../../detail/GalleryScreen/GalleryScreen';
import { LocationsScreen } from '../../locations/LocationsScreen/LocationsScreen';
import { LocatorAmenityListingScreen } from '../../locator/inDeals/LocatorAmenityListingScreen/LocatorAmenityListingScreen';
import { LocatorBranchDetailScreen } from '../../locator/inDeals/LocatorBranchDetailScreen/LocatorBranchDetailScreen';
import { LocatorScreen } from '../../locator/inDeals/LocatorScreen/LocatorScreen';
import { LocatorSearchScreen } from '../../locator/inDeals/LocatorSearchScreen/LocatorSearchScreen';
import type { RouteTable } from './tables';

/** The branch locator inside the SDK’s main root. Links are matched in this order; the first match wins. */
export const locatorRoutes = {
  locations: { path: '/locations', title: 'Choose a City', screen: LocationsScreen },
  gallery: { path: '/gallery', title: 'Pictures', screen: GalleryScreen },
  search: { path: '/search', title: 'Search', screen: LocatorSearchScreen },
  home: { path: '/:city/locator', title: 'Branches and Cash Machines', screen: LocatorScreen },
  branchAmenityListing: {
    path: '/:city/facilities/:branchId/:branchName',
    title: 'Facilities',
    screen: LocatorAmenityListingScreen,
  },
  branchDetail: {
    path: '/:city/locator-detail/:branchId/:branchName',
    title: 'Branch',
    screen: LocatorBranchDetailScreen,
  },
} satisfies RouteTable;
