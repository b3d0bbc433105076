import type { RouteParams } from '../../../platform/routeTable';

/** Every route's address inside the app, which is also the pattern its links are matched against, in matching order. */
export const paths = {
  preference: '/',
  home: '/home',
  products: '/products',
  productDetail: '/products/:productId',
  needAnalysis: '/need-analysis',
  taxCalculatorEmploymentStatus: '/tax-calculator/employment-status',
  taxCalculatorFinancialInfo: '/tax-calculator/user-info',
  taxCalculatorStatement: '/tax-calculator/statement',
  contactUs: '/contact',
  notifications: '/notifications',
  notificationDetail: '/notifications/:notificationId',
  privacy: '/privacy',
  sendAdvisor: '/send-advisor',
  feedback: '/feedback',
  signIn: '/signIn',
  emailLogin: '/email-login',
  forgetPassword: '/forget-password',
  resetPassword: '/reset-password',
  getStarted: '/get-started',
  register: '/register',
  locate: '/locator',
  locatorListing: '/locator/:city',
  about: '/about',
  userPolicies: '/user-policies',
  policyDetail: '/policy-detail',
  shipmentTracker: '/shipment-tracker',
  requestSelection: '/request-selection',
  policySelection: '/policy-selection',
  confirmation: '/confirmation',
  pinVerification: '/pin-verification',
  setNewPassword: '/new-password',
  paymentSummary: '/payment-grand-total',
  payment: '/payment-sub-total',
  paymentGroupDetail: '/payment-group/:groupIndex',
  easyPaisaWebView: '/easy-paisa/:uri',
  jazzCashWebView: '/jazzCash',
  etisalat: '/etisalat',
  userProposals: '/user-proposals',
  userClaims: '/user-claims',
  claimDetail: '/claim-detail',
  claimLodge: '/claim-lodge',
  documentViewer: '/documents/:claimId/:docId',
  claimLodgeUpload: '/claim-lodge-upload',
  claimLodgeDetail: '/claim-lodge-detail',
  vantorCard: '/card',
  reportSelectionScreen: '/report-selection',
  reportUserInputScreen: '/report-input',
  fingerPrintScreen: '/fingerprint',
  payViaBankScreen: '/pay-via-bank',
} as const;

export type RouteName = keyof typeof paths;

/** Those of a route's parameters that its address names. */
export const namedInPath = (path: string, params: RouteParams): RouteParams =>
  Object.fromEntries(Object.entries(params).filter(([name]) => path.split('/').includes(`:${name}`)));

/** The address of a shown route. Only what the path names is in it: other parameters may be personal. */
export function pathOf({ name, params }: { name: string; params?: object }): string {
  const path = Object.hasOwn(paths, name) ? paths[name as RouteName] : paths.home;
  return path.replace(/:(\w+)/g, (_, part) => encodeURIComponent(String((params as RouteParams)?.[part] ?? '-')));
}
