/*
 * Renders one pressable row of the side menu, or nothing when the row is not meant for this user.
 * The whole item goes back to `onPress`, so one handler can serve many rows and tell them apart by
 * id.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { labels, type MenuItem } from './menuItems';

type Props = {
  item: MenuItem;
  onPress: (item: MenuItem) => void;
  isLoggedIn?: boolean;
  blackListItem?: string[];
  /** Its work is under way. */
  isBusy?: boolean;
};

export function DrawerMenuItem({ item, onPress, isLoggedIn = false, blackListItem = [], isBusy = false }: Props) {
  // The defaults mean signed out and nothing hidden. A caller that leaves out `isLoggedIn`
  // therefore gets no row at all for an item marked `isAuthenticate`, even when the customer is
  // signed in.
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
      <FormattedMessage {...labels[item.id]} style={styles.label} />
      {isBusy && <ActivityIndicator color={colors.accentColor} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: metrics.space1x },
  image: { width: 40, height: 40 },
  label: { flex: 1, fontSize: metrics.fontDescription, fontWeight: '500', color: colors.textGrey },
});
