import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import { customerScreen } from './customerScreen';
import { type LazyScreen, lazyScreen } from './lazyScreen';
import type { ScreenProps } from './types';

export type RouteTable = Record<
  string,
  {
    path: string;
    /** Of the browser's window; the home has the app's name alone. */
    title?: string;
    screen: LazyScreen<never>;
    navigationOptions?: StackNavigationOptions;
  }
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
  preference: {
    path: '/',
    title: 'Insurance Type',
    screen: lazyScreen(() => import('../AppPreferenceScreen/AppPreferenceScreen')),
  },
  home: {
    path: '/home',
    screen: lazyScreen(() => import('../../home/HomeTabs/HomeTabs')),
    navigationOptions: noGestures,
  },
  products: { path: '/products', title: 'Products', screen: late('ProductCategoriesScreen') },
  productDetail: { path: '/products/:productId', title: 'Product Detail', screen: late('ProductDetailScreen') },
  needAnalysis: {
    path: '/need-analysis',
    title: 'Need Analysis Tool',
    screen: late('NeedAnalysisToolScreen'),
    navigationOptions: noGestures,
  },
  taxCalculatorEmploymentStatus: {
    path: '/tax-calculator/employment-status',
    title: 'Tax Saving Calculator',
    screen: late('EmploymentStatusScreen'),
  },
  taxCalculatorFinancialInfo: {
    path: '/tax-calculator/user-info',
    title: 'Tax Saving Calculator',
    screen: late('FinancialInformationScreen'),
  },
  taxCalculatorStatement: {
    path: '/tax-calculator/statement',
    title: 'Tax Saving Calculator',
    screen: late('StatementScreen'),
  },
  contactUs: { path: '/contact', title: 'Contact Us', screen: late('ContactUsScreen') },
  notifications: { path: '/notifications', title: 'Notifications', screen: late('NotificationScreen') },
  notificationDetail: {
    path: '/notifications/:notificationId',
    title: 'Notification',
    screen: late('NotificationDetailScreen'),
  },
  privacy: { path: '/privacy', title: 'Privacy Policy', screen: late('PrivacyPolicyScreen') },
  sendAdvisor: { path: '/send-advisor', title: 'Send Advisor', screen: late('SendAdvisorScreen') },
  feedback: { path: '/feedback', title: 'Feedback', screen: late('FeedbackScreen') },
  signIn: { path: '/signIn', title: 'Sign In', screen: late('SignInScreen') },
  emailLogin: { path: '/email-login', title: 'Sign In', screen: late('EmailLoginScreen') },
  forgetPassword: { path: '/forget-password', title: 'Forgotten Password', screen: late('ForgetPasswordScreen') },
  resetPassword: { path: '/reset-password', title: 'Change Password', screen: ofCustomer('ResetPasswordScreen') },
  getStarted: { path: '/get-started', title: 'Get Started', screen: late('GetStartedScreen') },
  register: { path: '/register', title: 'Register', screen: late('RegistrationScreen') },
  locate: { path: '/locator', title: 'Locate Us', screen: late('LocateUsScreen') },
  locatorListing: { path: '/locator/:city', title: 'Branches', screen: late('LocatorListingScreen') },
  about: { path: '/about', title: 'About Us', screen: late('AboutUsScreen') },
  userPolicies: { path: '/user-policies', title: 'Your Policies', screen: ofCustomer('UserPoliciesScreen') },
  policyDetail: { path: '/policy-detail', title: 'Policy Detail', screen: ofCustomer('PolicyDetailScreen') },
  shipmentTracker: {
    path: '/shipment-tracker',
    title: 'Shipment Tracker',
    screen: ofCustomer('ShipmentTrackerScreen'),
  },
  requestSelection: { path: '/request-selection', title: 'Service Requests', screen: ofCustomer('RequestSelection') },
  policySelection: { path: '/policy-selection', title: 'Service Requests', screen: ofCustomer('PolicySelection') },
  confirmation: { path: '/confirmation', title: 'Confirmation', screen: late('ConfirmationScreen') },
  pinVerification: { path: '/pin-verification', title: 'PIN', screen: late('PinVerificationScreen') },
  setNewPassword: { path: '/new-password', title: 'New Password', screen: late('SetNewPasswordScreen') },
  paymentSummary: { path: '/payment-grand-total', title: 'Payment', screen: ofCustomer('PaymentGrandTotalScreen') },
  payment: { path: '/payment-sub-total', title: 'Payment', screen: ofCustomer('PaymentSubTotalScreen') },
  paymentGroupDetail: {
    path: '/payment-group/:groupIndex',
    title: 'Payment',
    screen: ofCustomer('PaymentGroupTotalScreen'),
  },
  easyPaisaWebView: { path: '/easy-paisa/:uri', title: 'Payment', screen: ofCustomer('EasyPaisaWebView') },
  jazzCashWebView: { path: '/jazzCash', title: 'Payment', screen: ofCustomer('JazzCashWebviewScreen') },
  etisalat: { path: '/etisalat', title: 'Payment', screen: ofCustomer('EtisalatScreen') },
  userProposals: { path: '/user-proposals', title: 'Your Proposals', screen: ofCustomer('UserProposalsScreen') },
  userClaims: { path: '/user-claims', title: 'Claims', screen: ofCustomer('UserClaimsScreen') },
  claimDetail: { path: '/claim-detail', title: 'Claim Detail', screen: ofCustomer('ClaimDetailScreen') },
  claimLodge: { path: '/claim-lodge', title: 'Lodge New Claim', screen: ofCustomer('ClaimLodgeScreen') },
  documentViewer: {
    path: '/documents/:claimId/:docId',
    title: 'Documents',
    screen: ofCustomer('DocumentViewerScreen'),
  },
  claimLodgeUpload: {
    path: '/claim-lodge-upload',
    title: 'Claim Documents',
    screen: ofCustomer('ClaimLodgeUploadScreen'),
  },
  claimLodgeDetail: {
    path: '/claim-lodge-detail',
    title: 'Lodge New Claim',
    screen: ofCustomer('ClaimLodgeDetailScreen'),
  },
  vantorCard: { path: '/card', title: 'Your Card', screen: ofCustomer('VantorCardScreen') },
  reportSelectionScreen: { path: '/report-selection', title: 'Reports', screen: ofCustomer('ReportSelectionScreen') },
  reportUserInputScreen: { path: '/report-input', title: 'Reports', screen: ofCustomer('ReportUserInputScreen') },
  fingerPrintScreen: { path: '/fingerprint', title: 'Fingerprint Sign In', screen: ofCustomer('FingerPrintScreen') },
  payViaBankScreen: { path: '/pay-via-bank', title: 'Pay Via Bank', screen: ofCustomer('PayViaBankScreen') },
} satisfies RouteTable;

export type RouteName = keyof typeof routes;
