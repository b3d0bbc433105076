import { getDevice } from '../../../platform/device/info';
import * as messaging from '../../../platform/messaging';
import { Warn } from '../log';

export async function initNotifications(): Promise<void> {
  if ((await messaging.getPermission()) === 'authorized') return;
  try {
    await messaging.requestPermission();
  } catch (error) {
    Warn(error);
  }
}

export const getFCMToken = async (): Promise<string | null> => (await messaging.getToken()) || null;

/** The data of the notification whose press started the app. */
export const getInitialNotificationRoute = () => messaging.getInitialNotificationData();

export const getDeviceId = (): string => getDevice().id;
