/*
 * Describes the side menu's rows as data: label, picture, target route and a place for guests and
 * for customers. `row` builds the bare item; `open` and `personal` add the two places, and
 * `personal` also marks the row as needing a sign-in. `sortedMenuItems` orders the table but does
 * not drop personal rows for a guest, which is left to `DrawerMenuItem`. Rows such as sign-in and
 * register have no place, and the drawer sets them at fixed spots.
 */
import { messagesOf } from '../../../platform/messages';
import type { ImageTitle } from '../../images';
import type { RouteName } from '../../shell/navigation/routes';

/**
 * The keys are also the item ids: `MenuItem` takes its `id` type from them, so a row without a
 * label does not compile.
 */
export const labels = messagesOf('app.screens.HomeScreen.Drawer', {
  signIn: 'Sign In',
  signOut: 'Sign Out',
  register: 'Register',
  changePassword: 'Change Password',
  fingerPrintScreen: 'Fingerprint Sign In',
  vantorCard: 'VANTOR Card',
  about: 'About Us',
  products: 'Products',
  rewards: 'Loyalty Program',
  needAnalysis: 'Need Analysis Tool',
  notifications: 'Notifications',
  contact: 'Contact Us',
  privacy: 'Privacy Policy',
  taxSaving: 'Tax Saving Calculator',
  serviceRequest: 'Service Requests',
  report: 'Reports',
  payPremium: 'Pay Premium',
  payViaBankScreen: 'Pay Via Bank',
  claim: 'Claims',
  shipmentTracker: 'Shipment Tracker',
});

export type MenuItem = {
  /** Also the name in the settings' list of hidden rows. */
  id: keyof typeof labels;
  image: ImageTitle;
  route?: { name: RouteName; params: object };
  /** Only for a signed-in customer. */
  isAuthenticate?: true;
  /** Place in the menu when signed out and when signed in. */
  sno?: number;
  loginSno?: number;
};

/**
 * Without a `name` the item has no `route` key, and whoever handles the press must go by the id,
 * as for 'rewards' and 'signOut'.
 */
const row = (id: MenuItem['id'], image: ImageTitle, name?: RouteName): MenuItem => ({
  id,
  image,
  ...(name && { route: { name, params: {} } }),
});

const open = (sno: number, loginSno: number, item: MenuItem): MenuItem => ({ ...item, sno, loginSno });
/**
 * A guest's place is still required, though it merely orders rows that a guest does not see.
 */
const personal = (sno: number, loginSno: number, item: MenuItem): MenuItem => ({
  ...open(sno, loginSno, item),
  isAuthenticate: true,
});

/**
 * The numbers are the guest's place, then the customer's: 'about' has place 1 for a guest and 11
 * for a customer. Places may repeat or leave gaps, since they are just compared. 'products' and
 * 'taxSaving' both have 7 for a customer, and 'products' comes first because it stands earlier
 * here.
 */
const drawerMenuItems: readonly MenuItem[] = [
  open(1, 11, row('about', 'aboutUs', 'about')),
  open(2, 7, row('products', 'insurancePlan', 'products')),
  open(3, 1, row('rewards', 'rewards')), // opens the deals area
  open(4, 9, row('needAnalysis', 'needAnalysis', 'needAnalysis')),
  open(5, 12, row('notifications', 'notification', 'notifications')),
  open(6, 10, row('contact', 'email', 'contactUs')),
  open(7, 13, row('privacy', 'privacy', 'privacy')),
  open(8, 7, row('taxSaving', 'tax', 'taxCalculatorEmploymentStatus')),
  personal(9, 3, row('serviceRequest', 'serviceRequest', 'requestSelection')),
  personal(10, 4, row('report', 'report', 'reportSelectionScreen')),
  personal(11, 2, row('payPremium', 'payPremium', 'payment')),
  personal(11, 2, row('payViaBankScreen', 'payViaBankScreen', 'payViaBankScreen')),
  personal(12, 6, row('claim', 'claim', 'userClaims')),
  personal(13, 5, row('shipmentTracker', 'shipmentTracker', 'shipmentTracker')),
];

export const register = row('register', 'user', 'register');
export const signIn = row('signIn', 'signIn', 'signIn');
export const signOut = row('signOut', 'signOut');
export const changePassword = row('changePassword', 'changePassword', 'resetPassword');
export const enableFingerPrint = row('fingerPrintScreen', 'fingerPrint', 'fingerPrintScreen');
export const vantorCard = row('vantorCard', 'cards', 'vantorCard');

/**
 * A row that is exported by itself must be listed here too, or its picture is left out.
 */
export const menuPictures = [
  ...drawerMenuItems,
  register,
  signIn,
  signOut,
  changePassword,
  enableFingerPrint,
  vantorCard,
].map(({ image }) => image);

/** The rows in the order in which they stand; equal places keep the table's order. */
export function sortedMenuItems(isLoggedIn: boolean): MenuItem[] {
  // An item without a place counts as 0 and would go to the top.
  const place = (item: MenuItem) => (isLoggedIn ? item.loginSno : item.sno) ?? 0;
  // Sorts a copy, because `sort` works in place and the table is shared by all calls.
  return [...drawerMenuItems].sort((a, b) => place(a) - place(b));
}
