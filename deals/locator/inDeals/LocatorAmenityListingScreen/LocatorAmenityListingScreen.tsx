import { messagesOf } from '../../../../platform/messages';
import {
  type BranchAmenityListingParams,
  BranchAmenityListingScreen,
  facilityTexts,
} from '../../../common/branches/BranchAmenityListingScreen';
import type { ScreenProps } from '../../../shell/navigation/types';

const messages = messagesOf('app.screens.LocatorAmenityListingScreen', {
  ...facilityTexts,
  loadingHeader: 'Loading ...',
});

/** Everything that a branch of the bank has for its customers. */
export const LocatorAmenityListingScreen = (props: ScreenProps<BranchAmenityListingParams>) => (
  <BranchAmenityListingScreen {...props} testID="locatorAmenityListingScreen" texts={messages} />
);
