import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import { customerScreen } from './customerScreen';
import { type LazyScreen, lazyScreen } from './lazyScreen';
import type { ScreenProps } from './types';

export type RouteTable = Record<
  string,
  { path: string; screen: LazyScreen<never>; navigationOptions?: StackNavigationOptions }
>;

type Late = typeof import('../../lateScreens');
type LateName = keyof Late;

// One piece of code: the web build puts whatever two late pieces share into the first load.
const loadLate = (name: LateName) => async () => ({
  default: (await import('../../lateScreens'))[name] as ComponentType<ScreenProps>,
});
type Screen<Name extends LateName> = LazyScreen<ComponentProps<Late[Name]>>;
const late = <Name extends LateName>(name: Name) => lazyScreen(loadLate(name)) as unknown as Screen<Name>;
const ofCustomer = <Name extends LateName>(name: Name) => customerScreen(loadLate(name)) as unknown as Screen<Name>;

const noGestures = { gestureEnabled: false };

/**
 * Every page of the app. Its path is its address, and the pattern that links are matched against in this order; the first
 * match wins. What a page may be opened with is what its screen declares.
 */
export const routes = {
  preference: { path: '/', screen: lazyScreen(() => import('../AppPreferenceScreen/AppPreferenceScreen')) },
  home: {
    path: '/home',
    screen: lazyScreen(() => import('../../home/HomeTabs/HomeTabs')),
    navigationOptions: noGestures,
  },
  products: { path: '/products', screen: late('ProductCategoriesScreen') },
  productDetail: { path: '/products/:productId', screen: late('ProductDetailScreen') },
  needAnalysis: { path: '/need-analysis', screen: late('NeedAnalysisToolScreen'), navigationOptions: noGestures },
  taxCalculatorEmploymentStatus: { path: '/tax-calculator/employment-status', screen: late('EmploymentStatusScreen') },
  taxCalculatorFinancialInfo: { path: '/tax-calculator/user-info', screen: late('FinancialInformationScreen') },
  taxCalculatorStatement: { path: '/tax-calculator/statement', screen: late('StatementScreen') },
  contactUs: { path: '/contact', screen: late('ContactUsScreen') },
  notifications: { path: '/notifications', screen: late('NotificationScreen') },
  notificationDetail: { path: '/notifications/:notificationId', screen: late('NotificationDetailScreen') },
  privacy: { path: '/privacy', screen: late('PrivacyPolicyScreen') },
  sendAdvisor: { path: '/send-advisor', screen: late('SendAdvisorScreen') },
  feedback: { path: '/feedback', screen: late('FeedbackScreen') },
  signIn: { path: '/signIn', screen: late('SignInScreen') },
  emailLogin: { path: '/email-login', screen: late('EmailLoginScreen') },
  forgetPassword: { path: '/forget-password', screen: late('ForgetPasswordScreen') },
  resetPassword: { path: '/reset-password', screen: ofCustomer('ResetPasswordScreen') },
  getStarted: { path: '/get-started', screen: late('GetStartedScreen') },
  register: { path: '/register', screen: late('RegistrationScreen') },
  locate: { path: '/locator', screen: late('LocateUsScreen') },
  locatorListing: { path: '/locator/:city', screen: late('LocatorListingScreen') },
  about: { path: '/about', screen: late('AboutUsScreen') },
  userPolicies: { path: '/user-policies', screen: ofCustomer('UserPoliciesScreen') },
  policyDetail: { path: '/policy-detail', screen: ofCustomer('PolicyDetailScreen') },
  shipmentTracker: { path: '/shipment-tracker', screen: ofCustomer('ShipmentTrackerScreen') },
  requestSelection: { path: '/request-selection', screen: ofCustomer('RequestSelection') },
  policySelection: { path: '/policy-selection', screen: ofCustomer('PolicySelection') },
  confirmation: { path: '/confirmation', screen: late('ConfirmationScreen') },
  pinVerification: { path: '/pin-verification', screen: late('PinVerificationScreen') },
  setNewPassword: { path: '/new-password', screen: late('SetNewPasswordScreen') },
  paymentSummary: { path: '/payment-grand-total', screen: ofCustomer('PaymentGrandTotalScreen') },
  payment: { path: '/payment-sub-total', screen: ofCustomer('PaymentSubTotalScreen') },
  paymentGroupDetail: { path: '/payment-group/:groupIndex', screen: ofCustomer('PaymentGroupTotalScreen') },
  easyPaisaWebView: { path: '/easy-paisa/:uri', screen: ofCustomer('EasyPaisaWebView') },
  jazzCashWebView: { path: '/jazzCash', screen: ofCustomer('JazzCashWebviewScreen') },
  etisalat: { path: '/etisalat', screen: ofCustomer('EtisalatScreen') },
  userProposals: { path: '/user-proposals', screen: ofCustomer('UserProposalsScreen') },
  userClaims: { path: '/user-claims', screen: ofCustomer('UserClaimsScreen') },
  claimDetail: { path: '/claim-detail', screen: ofCustomer('ClaimDetailScreen') },
  claimLodge: { path: '/claim-lodge', screen: ofCustomer('ClaimLodgeScreen') },
  documentViewer: { path: '/documents/:claimId/:docId', screen: ofCustomer('DocumentViewerScreen') },
  claimLodgeUpload: { path: '/claim-lodge-upload', screen: ofCustomer('ClaimLodgeUploadScreen') },
  claimLodgeDetail: { path: '/claim-lodge-detail', screen: ofCustomer('ClaimLodgeDetailScreen') },
  vantorCard: { path: '/card', screen: ofCustomer('VantorCardScreen') },
  reportSelectionScreen: { path: '/report-selection', screen: ofCustomer('ReportSelectionScreen') },
  reportUserInputScreen: { path: '/report-input', screen: ofCustomer('ReportUserInputScreen') },
  fingerPrintScreen: { path: '/fingerprint', screen: ofCustomer('FingerPrintScreen') },
  payViaBankScreen: { path: '/pay-via-bank', screen: ofCustomer('PayViaBankScreen') },
} satisfies RouteTable;

export type RouteName = keyof typeof routes;
