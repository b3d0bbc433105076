import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { messagesOf } from '../../../platform/messages';
import { selectAuthenticationDomain, useCurrentUser } from '../../account/authentication';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { SignInNeeded } from '../../shell/navigation/customerScreen';
import { LoadFailed } from '../../shell/navigation/LoadFailed';
import { openOver, type ScreenProps } from '../../shell/navigation/types';
import { type InboxNotification, NO_LIST, useNotifications } from '../notifications';
import { NotificationListItem } from './NotificationListItem';

const messages = messagesOf('app.screens.NotificationScreen', {
  header: 'Notification',
  screenTitle: 'Dear {name}',
  noNotificationsLabel: "You don't have any notification yet",
});

export default function NotificationScreen({ navigation }: ScreenProps) {
  const { fetching, data, error, fetch, updateStatus } = useNotifications();
  const { expired } = useSelector(selectAuthenticationDomain);
  const open = (notification: InboxNotification) => {
    const { id, readStatus } = notification;
    if (readStatus === 0) updateStatus({ notId: id });
    openOver(navigation, 'notificationDetail', { notificationId: id, data: notification });
  };

  const content = () => {
    if (expired) return <SignInNeeded navigation={navigation} expired />;
    if (data.length > 0)
      return (
        <FlatList
          data={data}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <NotificationListItem notification={item} onPress={() => open(item)} />}
        />
      );
    if (fetching) return <LoadingOverlay />;
    return error && error.error !== NO_LIST ? <LoadFailed onRetry={() => fetch()} /> : <NoNotifications />;
  };
  return (
    <Screen
      testID="NotificationScreen"
      navigation={navigation}
      headerTitle={messages.header}
      showHeaderActions={false}
      useScrollView={false}
      isFlush
    >
      {content()}
    </Screen>
  );
}

function NoNotifications() {
  const { name } = useCurrentUser();
  return (
    <View style={styles.empty}>
      <FormattedMessage {...messages.screenTitle} values={{ name: name || 'User' }} style={styles.title} />
      <FormattedMessage {...messages.noNotificationsLabel} style={styles.text} />
      <Image title="noNotifications" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: metrics.space4x },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: metrics.space2x, padding: metrics.space4x },
  title: { fontSize: 24, textAlign: 'center', color: colors.textBlack },
  text: { fontSize: metrics.fontInput, textAlign: 'center', color: colors.textGrey },
  picture: { width: 180, height: 180, marginTop: metrics.space2x },
});
