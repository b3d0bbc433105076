/*
 * Shows the header's bell, with the current user's number of unread notifications as a badge and
 * in the spoken label.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { useCurrentUser } from '../account/authentication';
import { colors } from './colors';
import { useFormattedMessage } from './FormattedMessage';
import { Image } from './Image';
import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * A count of 0 is read as "Notifications", a count of 3 as "Notifications, 3 unread".
 */
const messages = messagesOf('app.components.Screen.Header', {
  notifications: '{count, plural, =0 {Notifications} other {Notifications, # unread}}',
});

export function NotificationBell({ onPress }: { onPress: () => void }) {
  // A missing count or one that isn't a number becomes 0, and "7" becomes 7. The badge needs a
  // count above 0, so none is drawn in the first case.
  const count = Number(useCurrentUser().notificationsCount) || 0;
  const label = useFormattedMessage({ ...messages.notifications, values: { count } });
  // The badge's text grows with the system font size by 1.2 at most, from 12 to 14.4, to stay
  // within the small bell.
  return (
    <Touchable onPress={onPress} accessibilityLabel={label} style={styles.bell}>
      <Image title="notificationWhite" style={styles.picture} />
      {count > 0 && (
        <View style={styles.badge}>
          <Text style={styles.count} maxFontSizeMultiplier={1.2}>
            {count}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bell: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 28, height: 28 },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    minWidth: 18,
    alignItems: 'center',
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 6,
    backgroundColor: colors.notificationCounterBackground,
  },
  count: { color: colors.notificationCounterForeground, fontSize: 12, fontWeight: '700' },
});
