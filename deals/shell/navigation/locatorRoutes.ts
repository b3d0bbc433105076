import { GalleryScreen } from '../../detail/GalleryScreen/GalleryScreen';
import { LocationsScreen } from '../../locations/LocationsScreen/LocationsScreen';
import { NotBuiltScreen } from './NotBuiltScreen';
import type { RouteTable } from './tables';

/** The branch locator inside the SDK’s main root. Links are matched in this order; the first match wins. */
export const locatorRoutes = {
  locations: { path: '/locations', screen: LocationsScreen },
  gallery: { path: '/gallery', screen: GalleryScreen },
  search: { path: '/search', screen: NotBuiltScreen },
  home: { path: '/:city/locator', screen: NotBuiltScreen },
  branchAmenityListing: { path: '/:city/facilities/:branchId/:branchName', screen: NotBuiltScreen },
  branchDetail: { path: '/:city/locator-detail/:branchId/:branchName', screen: NotBuiltScreen },
} satisfies RouteTable;
