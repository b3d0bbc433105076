import type { StackNavigationOptions } from '@react-navigation/stack';
import { customerScreen } from './customerScreen';
import { type LazyScreen, lazyScreen } from './lazyScreen';
import { paths, type RouteName } from './paths';
import type { ScreenProps } from './types';

export type RouteEntry = {
  path: string;
  screen: LazyScreen<ScreenProps>;
  navigationOptions?: StackNavigationOptions;
};

const noGestures = { gestureEnabled: false };

const screens: Record<RouteName, Omit<RouteEntry, 'path'>> = {
  preference: { screen: lazyScreen(() => import('../AppPreferenceScreen/AppPreferenceScreen')) },
  signIn: { screen: lazyScreen(() => import('../../account/SignInScreen/SignInScreen')) },
  getStarted: { screen: lazyScreen(() => import('../../account/GetStartedScreen/GetStartedScreen')) },
  register: { screen: lazyScreen(() => import('../../account/RegistrationScreen/RegistrationScreen')) },
  fingerPrintScreen: { screen: customerScreen(() => import('../../account/FingerPrintScreen/FingerPrintScreen')) },
  emailLogin: { screen: lazyScreen(() => import('../../account/EmailLoginScreen/EmailLoginScreen')) },
  forgetPassword: { screen: lazyScreen(() => import('../../account/ForgetPasswordScreen/ForgetPasswordScreen')) },
  pinVerification: { screen: lazyScreen(() => import('../../account/PinVerificationScreen/PinVerificationScreen')) },
  resetPassword: { screen: customerScreen(() => import('../../account/ResetPasswordScreen/ResetPasswordScreen')) },
  setNewPassword: { screen: lazyScreen(() => import('../../account/SetNewPasswordScreen/SetNewPasswordScreen')) },
  confirmation: { screen: lazyScreen(() => import('../ConfirmationScreen/ConfirmationScreen')) },
  home: {
    screen: lazyScreen<ScreenProps>(() => import('../../home/HomeTabs/HomeTabs')),
    navigationOptions: noGestures,
  },
  contactUs: { screen: lazyScreen<ScreenProps>(() => import('../../home/ContactUsScreen/ContactUsScreen')) },
  notifications: { screen: lazyScreen<ScreenProps>(() => import('../../home/NotificationScreen/NotificationScreen')) },
  notificationDetail: {
    screen: lazyScreen(() => import('../../home/NotificationDetailScreen/NotificationDetailScreen')),
  },
  locate: { screen: lazyScreen(() => import('../../home/LocateUsScreen/LocateUsScreen')) },
  locatorListing: { screen: lazyScreen(() => import('../../home/LocatorListingScreen/LocatorListingScreen')) },
  privacy: { screen: lazyScreen(() => import('../../home/PrivacyPolicyScreen/PrivacyPolicyScreen')) },
  about: { screen: lazyScreen(() => import('../../home/AboutUsScreen/AboutUsScreen')) },
  payment: { screen: customerScreen(() => import('../../policies/PaymentSubTotalScreen/PaymentSubTotalScreen')) },
  paymentSummary: {
    screen: customerScreen(() => import('../../policies/PaymentGrandTotalScreen/PaymentGrandTotalScreen')),
  },
  paymentGroupDetail: {
    screen: customerScreen(() => import('../../policies/PaymentGroupTotalScreen/PaymentGroupTotalScreen')),
  },
  easyPaisaWebView: { screen: customerScreen(() => import('../../policies/hostedPages/EasyPaisaWebView')) },
  jazzCashWebView: { screen: customerScreen(() => import('../../policies/hostedPages/JazzCashWebviewScreen')) },
  etisalat: { screen: customerScreen(() => import('../../policies/hostedPages/EtisalatScreen')) },
  policyDetail: { screen: customerScreen(() => import('../../policies/PolicyDetailScreen/PolicyDetailScreen')) },
  shipmentTracker: {
    screen: customerScreen(() => import('../../policies/ShipmentTrackerScreen/ShipmentTrackerScreen')),
  },
  userProposals: { screen: customerScreen(() => import('../../policies/UserProposalsScreen/UserProposalsScreen')) },
  vantorCard: { screen: customerScreen(() => import('../../policies/VantorCardScreen/VantorCardScreen')) },
  payViaBankScreen: { screen: customerScreen(() => import('../../policies/PayViaBankScreen/PayViaBankScreen')) },
  userPolicies: { screen: customerScreen(() => import('../../policies/UserPoliciesScreen/UserPoliciesScreen')) },
  products: {
    screen: lazyScreen<ScreenProps>(() => import('../../products/ProductCategoriesScreen/ProductCategoriesScreen')),
  },
  productDetail: { screen: lazyScreen(() => import('../../products/ProductDetailScreen/ProductDetailScreen')) },
  needAnalysis: {
    screen: lazyScreen(() => import('../../products/NeedAnalysisToolScreen/NeedAnalysisToolScreen')),
    navigationOptions: noGestures,
  },
  taxCalculatorEmploymentStatus: {
    screen: lazyScreen(() => import('../../products/EmploymentStatusScreen/EmploymentStatusScreen')),
  },
  taxCalculatorFinancialInfo: {
    screen: lazyScreen(() => import('../../products/FinancialInformationScreen/FinancialInformationScreen')),
  },
  taxCalculatorStatement: { screen: lazyScreen(() => import('../../products/StatementScreen/StatementScreen')) },
  sendAdvisor: { screen: lazyScreen(() => import('../../products/SendAdvisorScreen/SendAdvisorScreen')) },
  feedback: { screen: lazyScreen(() => import('../../products/FeedbackScreen/FeedbackScreen')) },
  userClaims: { screen: customerScreen(() => import('../../claims/UserClaimsScreen/UserClaimsScreen')) },
  claimDetail: { screen: customerScreen(() => import('../../claims/ClaimDetailScreen/ClaimDetailScreen')) },
  claimLodge: { screen: customerScreen(() => import('../../claims/ClaimLodgeScreen/ClaimLodgeScreen')) },
  claimLodgeDetail: {
    screen: customerScreen(() => import('../../claims/ClaimLodgeDetailScreen/ClaimLodgeDetailScreen')),
  },
  claimLodgeUpload: {
    screen: customerScreen(() => import('../../claims/ClaimLodgeUploadScreen/ClaimLodgeUploadScreen')),
  },
  documentViewer: { screen: customerScreen(() => import('../../claims/DocumentViewerScreen/DocumentViewerScreen')) },
  requestSelection: { screen: customerScreen(() => import('../../claims/RequestSelection/RequestSelection')) },
  policySelection: { screen: customerScreen(() => import('../../claims/PolicySelection/PolicySelection')) },
  reportSelectionScreen: {
    screen: customerScreen(() => import('../../claims/ReportSelectionScreen/ReportSelectionScreen')),
  },
  reportUserInputScreen: {
    screen: customerScreen(() => import('../../claims/ReportUserInputScreen/ReportUserInputScreen')),
  },
};

/** Route name to entry, in the order in which links are matched. */
export const routes = Object.fromEntries(
  Object.entries(paths).map(([name, path]) => [name, { ...screens[name as RouteName], path }]),
) as Record<RouteName, RouteEntry>;
