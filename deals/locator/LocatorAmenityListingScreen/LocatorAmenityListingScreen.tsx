import {
  type BranchAmenityListingParams,
  BranchAmenityListingScreen,
} from '../../common/branches/BranchAmenityListingScreen';
import type { ScreenProps } from '../../shell/navigation/types';

/** Everything that a branch of the bank has for its customers. */
export const LocatorAmenityListingScreen = (props: ScreenProps<BranchAmenityListingParams>) => (
  <BranchAmenityListingScreen {...props} testID="locatorAmenityListingScreen" />
);
