import { ActivityIndicator, StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import type { MenuItem } from './menuItems';

const messages = messagesOf('app.screens.HomeScreen.Drawer', {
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

type Props = {
  item: MenuItem;
  onPress: (item: MenuItem) => void;
  isLoggedIn?: boolean;
  blackListItem?: string[];
  /** Its work is under way. */
  isBusy?: boolean;
};

export function DrawerMenuItem({ item, onPress, isLoggedIn = false, blackListItem = [], isBusy = false }: Props) {
  if ((item.isAuthenticate && !isLoggedIn) || blackListItem.includes(item.id)) return null;
  return (
    <Touchable
      style={styles.row}
      disabled={isBusy}
      aria-busy={isBusy}
      onPress={() => onPress(item)}
      testID={`menu-${item.id}`}
    >
      <Image title={item.image} tintColor={colors.drawerIcon} style={styles.image} />
      <FormattedMessage {...messages[item.id as keyof typeof messages]} style={styles.label} />
      {isBusy && <ActivityIndicator color={colors.accentColor} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: metrics.space1x },
  image: { width: 40, height: 40 },
  label: { flex: 1, fontSize: metrics.fontDescription, fontWeight: '500', color: colors.textGrey },
});
