import { Linking } from 'react-native';

/** The link that started the app. */
export const getLaunchUrl = (): Promise<string | null> => Linking.getInitialURL();

export function onUrl(handler: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => handler(url));
  return () => subscription.remove();
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Rejects when no app takes the address. */
export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** On the web an address of the app's own settings may lack the server, which is then the page's own. */
export const absoluteUrl = (url: string): string => url;

export const hasAppSettings = true;

/** The app's own page in the system settings; rejects where there is none. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
