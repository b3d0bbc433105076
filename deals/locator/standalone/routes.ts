import type { RouteTable } from '../../shell/navigation/tables';
import { LocatorRootBranchDetailScreen } from './LocatorRootBranchDetailScreen/LocatorRootBranchDetailScreen';
import { LocatorRootBranchListingScreen } from './LocatorRootBranchListingScreen/LocatorRootBranchListingScreen';
import { LocatorRootBranchSearchScreen } from './LocatorRootBranchSearchScreen/LocatorRootBranchSearchScreen';
import { LocatorRootHomeScreen } from './LocatorRootHomeScreen/LocatorRootHomeScreen';

/** The locator as a root of its own. Links are matched in this order; the first match wins. */
export const locatorScreens = {
  Home: { path: '/', title: 'Choose a City', screen: LocatorRootHomeScreen },
  BranchListing: { path: '/:city', title: 'Branches and Cash Machines', screen: LocatorRootBranchListingScreen },
  BranchSearch: { path: '/search', title: 'Search', screen: LocatorRootBranchSearchScreen },
  BranchDetail: { path: '/:city/:branchId', title: 'Branch', screen: LocatorRootBranchDetailScreen },
  NotFound: { path: '*', title: 'Choose a City', screen: LocatorRootHomeScreen },
} satisfies RouteTable;
