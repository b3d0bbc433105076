import { defineMessages } from 'react-intl';
import { StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import type { MenuItem } from './menuItems';

const label = (id: string, defaultMessage: string) => ({
  id: `app.screens.HomeScreen.Drawer.${id}`,
  defaultMessage,
});

const messages = defineMessages({
  signIn: label('signIn', 'Sign In'),
  signOut: label('signOut', 'Sign Out'),
  register: label('register', 'Register'),
  changePassword: label('changePassword', 'Change Password'),
  fingerPrintScreen: label('fingerPrintScreen', 'Fingerprint Sign In'),
  vantorCard: label('vantorCard', 'VANTOR Card'),
  about: label('about', 'About Us'),
  products: label('products', 'Products'),
  rewards: label('rewards', 'Loyalty Program'),
  needAnalysis: label('needAnalysis', 'Need Analysis Tool'),
  notifications: label('notifications', 'Notifications'),
  contact: label('contact', 'Contact Us'),
  privacy: label('privacy', 'Privacy Policy'),
  taxSaving: label('taxSaving', 'Tax Saving Calculator'),
  serviceRequest: label('serviceRequest', 'Service Requests'),
  report: label('report', 'Reports'),
  payPremium: label('payPremium', 'Pay Premium'),
  payViaBankScreen: label('payViaBankScreen', 'Pay Via Bank'),
  claim: label('claim', 'Claims'),
  shipmentTracker: label('shipmentTracker', 'Shipment Tracker'),
});

type Props = {
  item: MenuItem;
  onPress: (item: MenuItem) => void;
  isLoggedIn?: boolean;
  blackListItem?: string[];
};

export function DrawerMenuItem({ item, onPress, isLoggedIn = false, blackListItem = [] }: Props) {
  if ((item.isAuthenticate && !isLoggedIn) || blackListItem.includes(item.id)) return null;
  return (
    <Touchable style={styles.row} onPress={() => onPress(item)} testID={`menu-${item.id}`}>
      <Image title={item.image} tintColor={colors.drawerIcon} style={styles.image} />
      <FormattedMessage {...messages[item.id as keyof typeof messages]} style={styles.label} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: metrics.space1x },
  image: { width: 40, height: 40 },
  label: { flex: 1, fontSize: metrics.fontDescription, fontWeight: '500', color: colors.textGrey },
});
