import * as messaging from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';
import type { MessagingPermission } from './types';

export type { MessagingPermission };

const names: Record<number, MessagingPermission> = {
  [messaging.AuthorizationStatus.NOT_DETERMINED]: 'not-determined',
  [messaging.AuthorizationStatus.AUTHORIZED]: 'authorized',
  [messaging.AuthorizationStatus.PROVISIONAL]: 'provisional',
  [messaging.AuthorizationStatus.EPHEMERAL]: 'provisional',
};

export const getPermission = async (): Promise<MessagingPermission> =>
  names[await messaging.hasPermission(messaging.getMessaging())] ?? 'denied';

export async function requestPermission(): Promise<MessagingPermission> {
  if (Platform.OS !== 'android') {
    return names[await messaging.requestPermission(messaging.getMessaging())] ?? 'denied';
  }
  // Android 13 asks the user; before it notifications are allowed until the user turns them off.
  if (Number(Platform.Version) >= 33) {
    await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  }
  return getPermission();
}

/** The address of this installation for push messages. */
export const getToken = async (): Promise<string | null> =>
  (await messaging.getToken(messaging.getMessaging())) || null;

export const deleteToken = async (): Promise<void> => messaging.deleteToken(messaging.getMessaging());

/** The data of the notification whose press started the app. */
export async function getInitialNotificationData(): Promise<Record<string, string> | null> {
  const message = await messaging.getInitialNotification(messaging.getMessaging());
  return (message?.data as Record<string, string> | undefined) ?? null;
}
