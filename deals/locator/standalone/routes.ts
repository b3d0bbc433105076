import type { RouteTable } from '../../shell/navigation/tables';
import { LocatorRootBranchDetailScreen } from './LocatorRootBranchDetailScreen/LocatorRootBranchDetailScreen';
import { LocatorRootBranchListingScreen } from './LocatorRootBranchListingScreen/LocatorRootBranchListingScreen';
import { LocatorRootBranchSearchScreen } from './LocatorRootBranchSearchScreen/LocatorRootBranchSearchScreen';
import { LocatorRootHomeScreen } from './LocatorRootHomeScreen/LocatorRootHomeScreen';

/** The locator as a root of its own. Links are matched in this order; the first match wins. */
export const locatorScreens = {
  Home: { path: '/', screen: LocatorRootHomeScreen },
  BranchListing: { path: '/:city', screen: LocatorRootBranchListingScreen },
  BranchSearch: { path: '/search', screen: LocatorRootBranchSearchScreen },
  BranchDetail: { path: '/:city/:branchId', screen: LocatorRootBranchDetailScreen },
  NotFound: { path: '*', screen: LocatorRootHomeScreen },
} satisfies RouteTable;
