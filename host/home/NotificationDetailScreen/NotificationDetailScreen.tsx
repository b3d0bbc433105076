import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Markdown } from '../../../platform/Markdown';
import { messagesOf } from '../../../platform/messages';
import { selectAuthenticationDomain } from '../../account/authentication';
import { Button } from '../../kit/Button';
import { Card } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { Image } from '../../kit/Image';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { launchURL, share } from '../../shell/deviceActions';
import { SignInNeeded } from '../../shell/navigation/customerScreen';
import { Redirect } from '../../shell/navigation/Redirect';
import { type RouteName, routes } from '../../shell/navigation/routes';
import { openOver, type ScreenProps } from '../../shell/navigation/types';
import { useDealsLauncher } from '../dealsLauncher';
import { type InboxNotification, useNotifications } from '../notifications';

const messages = messagesOf('app.screens.NotificationDetailScreen', {
  header: 'Notification Detail',
  detailButtonLabel: 'View Details',
  share: 'Share',
});

export type NotificationParams = { data: InboxNotification; notificationId: number | string };

/** Opens an address that came from the server, if it is of a harmless kind. */
const openOutside = (url: string): boolean => {
  const isAllowed = /^(https?:\/\/|tel:|mailto:|sms:)/i.test(url.trim());
  if (isAllowed) void launchURL(url.trim());
  return isAllowed;
};

export default function NotificationDetailScreen({ navigation, route }: ScreenProps<NotificationParams>) {
  const { data, notificationId } = route.params ?? {};
  const { expired } = useSelector(selectAuthenticationDomain);
  const content = () => {
    if (expired) return <SignInNeeded navigation={navigation} expired />;
    if (data) return <NotificationDetail notification={data} navigation={navigation} />;
    return <LinkedNotification id={notificationId} navigation={navigation} />;
  };
  return (
    <Screen
      testID="notificationDetailScreen"
      navigation={navigation}
      headerTitle={messages.header}
      contentContainerStyle={styles.content}
    >
      {content()}
    </Screen>
  );
}

/** A link names the notification only; one that is not in the inbox leads to the inbox. */
function LinkedNotification({ id, navigation }: Pick<ScreenProps, 'navigation'> & { id?: number | string }) {
  const { fetching, data, updateStatus } = useNotifications();
  const notification = data.find((entry) => String(entry.id) === String(id));
  const unread = notification?.readStatus === 0 ? notification.id : undefined;
  useEffect(() => {
    if (unread !== undefined) updateStatus({ notId: unread });
  }, [unread, updateStatus]);
  if (notification) return <NotificationDetail notification={notification} navigation={navigation} />;
  return fetching ? <LoadingOverlay /> : <Redirect navigation={navigation} to="notifications" />;
}

type DetailProps = Pick<ScreenProps, 'navigation'> & { notification: InboxNotification };

function NotificationDetail({ notification, navigation }: DetailProps) {
  const { title, shortDescription, shareText, imageUrl, detailDescription, actionUrl, actionParams } = notification;
  const { startDeals } = useDealsLauncher();
  const act = (target: string) => {
    if (openOutside(target)) return;
    if (target.includes('brisko')) startDeals();
    else if (Object.hasOwn(routes, target)) openOver(navigation, target as RouteName, { ...actionParams });
  };
  return (
    <>
      <Image title="notificationBanner" uri={imageUrl} resizeMode="cover" style={styles.banner} />
      <Card heading={title}>
        {detailDescription ? (
          <Markdown onLinkPress={openOutside} style={markdown}>
            {detailDescription}
          </Markdown>
        ) : null}
      </Card>
      <View style={styles.actions}>
        {actionUrl ? <Button flex label={messages.detailButtonLabel} onPress={() => act(actionUrl)} /> : null}
        <Button
          flex
          type={actionUrl ? 'tertiary' : 'primary'}
          label={messages.share}
          onPress={() => share({ title, message: shareText || detailDescription || shortDescription })}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: metrics.headerHeight },
  banner: { width: '100%', height: 150 },
  actions: { flexDirection: 'row', marginTop: 'auto', paddingHorizontal: metrics.space1x },
});

const link = { color: colors.accentColor };
const markdown = {
  body: { color: colors.textBlack, fontSize: 16, lineHeight: 24 },
  heading1: { color: colors.textBlack, fontSize: 20, lineHeight: 28, marginVertical: 6 },
  link,
  mailto: link,
};
