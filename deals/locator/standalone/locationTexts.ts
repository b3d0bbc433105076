import { messagesOf } from '../../../platform/messages';

/** What this root says where it needs the device's position. */
export const locationTexts = messagesOf('locator.components.LocationEnabler', {
  pitch:
    'We use your location to show places and discounts near you. Please enable your location service for best experience.',
  fetching: 'Waiting for location from your device.',
  enableLabel: 'Enable Location',
  permissionPitch: 'In order to use this feature we need the permission to access your current location.',
  permissionLabel: 'Change Permissions',
  goBack: 'Go Back',
  errorMsg: 'Something went wrong while getting your location, please try again',
});
