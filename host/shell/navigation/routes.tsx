import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { customerScreen } from './customerScreen';
import { type LazyScreen, lazyScreen } from './lazyScreen';
import { ownScreen } from './ownScreen';
import { paths, type RouteName } from './paths';
import type { ScreenProps } from './types';

export type RouteEntry = {
  path: string;
  screen: LazyScreen<ScreenProps>;
  navigationOptions?: StackNavigationOptions;
};

type Late = typeof import('../../lateScreens');

// One piece of code: the web build puts whatever two late pieces share into the first load.
const loadLate = (name: keyof Late) => async () => ({
  default: (await import('../../lateScreens'))[name] as ComponentType<ScreenProps>,
});
const late = (name: keyof Late) => lazyScreen(loadLate(name));
const ofCustomer = (name: keyof Late) => customerScreen(loadLate(name));

const noGestures = { gestureEnabled: false };

const screens: Record<RouteName, Omit<RouteEntry, 'path'>> = {
  preference: { screen: lazyScreen(() => import('../AppPreferenceScreen/AppPreferenceScreen')) },
  signIn: { screen: late('SignInScreen') },
  getStarted: { screen: late('GetStartedScreen') },
  register: { screen: late('RegistrationScreen') },
  fingerPrintScreen: { screen: ofCustomer('FingerPrintScreen') },
  emailLogin: { screen: late('EmailLoginScreen') },
  forgetPassword: { screen: late('ForgetPasswordScreen') },
  pinVerification: { screen: late('PinVerificationScreen') },
  resetPassword: { screen: ofCustomer('ResetPasswordScreen') },
  setNewPassword: { screen: late('SetNewPasswordScreen') },
  confirmation: { screen: late('ConfirmationScreen') },
  home: {
    screen: lazyScreen<ScreenProps>(() => import('../../home/HomeTabs/HomeTabs')),
    navigationOptions: noGestures,
  },
  contactUs: { screen: late('ContactUsScreen') },
  notifications: { screen: late('NotificationScreen') },
  notificationDetail: {
    screen: late('NotificationDetailScreen'),
  },
  locate: { screen: late('LocateUsScreen') },
  locatorListing: { screen: late('LocatorListingScreen') },
  privacy: { screen: late('PrivacyPolicyScreen') },
  about: { screen: late('AboutUsScreen') },
  payment: { screen: ofCustomer('PaymentSubTotalScreen') },
  paymentSummary: {
    screen: ofCustomer('PaymentGrandTotalScreen'),
  },
  paymentGroupDetail: {
    screen: ofCustomer('PaymentGroupTotalScreen'),
  },
  easyPaisaWebView: { screen: ofCustomer('EasyPaisaWebView') },
  jazzCashWebView: { screen: ofCustomer('JazzCashWebviewScreen') },
  etisalat: { screen: ofCustomer('EtisalatScreen') },
  policyDetail: { screen: ofCustomer('PolicyDetailScreen') },
  shipmentTracker: {
    screen: ofCustomer('ShipmentTrackerScreen'),
  },
  userProposals: { screen: ofCustomer('UserProposalsScreen') },
  vantorCard: { screen: ofCustomer('VantorCardScreen') },
  payViaBankScreen: { screen: ofCustomer('PayViaBankScreen') },
  userPolicies: { screen: ofCustomer('UserPoliciesScreen') },
  products: {
    screen: late('ProductCategoriesScreen'),
  },
  productDetail: { screen: late('ProductDetailScreen') },
  needAnalysis: {
    screen: late('NeedAnalysisToolScreen'),
    navigationOptions: noGestures,
  },
  taxCalculatorEmploymentStatus: {
    screen: late('EmploymentStatusScreen'),
  },
  taxCalculatorFinancialInfo: {
    screen: late('FinancialInformationScreen'),
  },
  taxCalculatorStatement: { screen: late('StatementScreen') },
  sendAdvisor: { screen: late('SendAdvisorScreen') },
  feedback: { screen: late('FeedbackScreen') },
  userClaims: { screen: ofCustomer('UserClaimsScreen') },
  claimDetail: { screen: ofCustomer('ClaimDetailScreen') },
  claimLodge: { screen: ofCustomer('ClaimLodgeScreen') },
  claimLodgeDetail: {
    screen: ofCustomer('ClaimLodgeDetailScreen'),
  },
  claimLodgeUpload: {
    screen: ofCustomer('ClaimLodgeUploadScreen'),
  },
  documentViewer: { screen: ofCustomer('DocumentViewerScreen') },
  requestSelection: { screen: ofCustomer('RequestSelection') },
  policySelection: { screen: ofCustomer('PolicySelection') },
  reportSelectionScreen: {
    screen: ofCustomer('ReportSelectionScreen'),
  },
  reportUserInputScreen: {
    screen: ofCustomer('ReportUserInputScreen'),
  },
};

/** Route name to entry, in the order in which links are matched. */
export const routes = Object.fromEntries(
  Object.entries(paths).map(([name, path]) => {
    const { screen, ...entry } = screens[name as RouteName];
    return [name, { ...entry, path, screen: ownScreen(screen, path) }];
  }),
) as Record<RouteName, RouteEntry>;
