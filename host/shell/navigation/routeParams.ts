import type { PinVerificationParams } from '../../account/pinVerification';
import type { UserInfo } from '../../account/signIn/useAuthenticationFlows';
import type { TabState } from '../../home/HomeTabs/HomeTabs';
import type { LocatorParams } from '../../home/LocatorListingScreen/LocatorListingScreen';
import type { NotificationParams } from '../../home/NotificationDetailScreen/NotificationDetailScreen';
import type { ConfirmationParams } from '../confirmation/ConfirmationScreen';

type None = Record<string, never>;

/** What each route may be opened with; a wrong parameter doesn't compile. */
export type RouteParamTypes = {
  about: None;
  confirmation: ConfirmationParams;
  contactUs: None;
  emailLogin: { userId: string };
  forgetPassword: None;
  home: TabState;
  locate: None;
  locatorListing: LocatorParams;
  notificationDetail: NotificationParams;
  notifications: None;
  payment: None;
  paymentGroupDetail: { groupIndex: number };
  pinVerification: PinVerificationParams;
  policyDetail: { policyId: string; index: number };
  preference: { sustain: boolean };
  privacy: None;
  register: UserInfo;
  setNewPassword: { userId: string };
  signIn: None;
  userPolicies: None;
};
