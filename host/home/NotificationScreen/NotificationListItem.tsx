import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import type { InboxNotification } from '../notifications';

const messages = messagesOf('app.screens.NotificationScreen', {
  itemDate: '{itemDate}',
});

type Props = { notification: InboxNotification; onPress: () => void };

export function NotificationListItem({ notification, onPress }: Props) {
  const { id, title, shortDescription, date = '', iconUrl, readStatus } = notification;
  const isRead = readStatus !== 0;
  return (
    <Touchable testID={`notification-${id}`} onPress={onPress} style={[styles.row, isRead && styles.read]}>
      <Image title="splashLogo" uri={iconUrl} style={[styles.icon, isRead && styles.readIcon]} />
      <View style={styles.texts}>
        <Text style={[styles.title, isRead && styles.readTitle]}>{title}</Text>
        {shortDescription ? <Text style={styles.description}>{shortDescription}</Text> : null}
        <FormattedMessage {...messages.itemDate} values={{ itemDate: date.split(' ')[0] }} style={styles.date} />
      </View>
      <Image title="moreHorizontal" style={styles.more} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    padding: metrics.space2x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary1Color,
    backgroundColor: colors.white,
  },
  read: { backgroundColor: colors.primaryColorDark },
  icon: { width: 60, height: 60, borderRadius: metrics.radius3x },
  readIcon: { opacity: 0.7 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: metrics.fontInput, fontWeight: '700', color: colors.textBlack },
  readTitle: { fontWeight: '400', color: colors.textGrey },
  description: { fontSize: metrics.fontDescription, lineHeight: 20, color: colors.textGrey },
  date: { fontSize: 12, color: colors.textGrey },
  more: { width: 24, height: 24 },
});
