import { Platform } from 'react-native';
import { getDevice } from '../../platform/device/info';
import { type ShareContent, shareContent } from '../../platform/device/share';
import { showAlert } from '../../platform/dialog/alert';
import { openUrl } from '../../platform/links';
import { logEvent } from './analytics';
import { getConfigs } from './configs';
import { Warn } from './log';

// Addresses come from merchants: none may run code or read files.
const HARMFUL = /^(javascript|vbscript|data|blob|file|content|intent):/i;
const withoutBlanks = (url: string) => url.replace(/[^!-~]/g, ''); // apps may skip blanks in a harmful scheme

/** Opens an address, unchanged, in whatever app takes it. Never fails towards its caller. */
async function LaunchURL(url: string): Promise<void> {
  if (HARMFUL.test(withoutBlanks(url))) return Warn(`Can't handle url: ${url}`);
  // The system isn't asked first whether it can open the address: it answers that only for schemes that the app
  // declares.
  await openUrl(url).catch((error) => Warn('openURL error', error));
}

/** The kinds of links that are opened: web pages, calls, messages, mails and app stores. */
const OPENED = /^(https?|tel|sms|mailto|market|itms|itms-apps):/i;

/** The address with the campaign tags in its query, in place of parameters of their names. All else stays as it is. */
function withTags(link: string): string {
  const [, page = '', query = '', place = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(link) ?? [];
  const tags = getConfigs('utmTags') ?? {};
  const own = query.split('&').filter((pair) => pair && !Object.hasOwn(tags, pair.split('=')[0] ?? ''));
  const added = Object.entries(tags).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${page}?${[...own, ...added].join('&')}${place}`;
}

/** Opens a link. The address of a website gets the campaign tags, unless `value` names another kind of link. */
export async function openBrowser(
  link?: string | null,
  options: { value?: string; [detail: string]: unknown } = {},
): Promise<void> {
  if (!link) return;
  const isWebsite = (options.value || 'website') === 'website' && /^https?:/i.test(link);
  if (OPENED.test(link)) await LaunchURL(isWebsite ? withTags(link) : link);
  else Warn(`Can't handle url: ${link}`);
  void logEvent('BROWSER', { url: link, ...options });
}

/** A phone number without blanks: before version 17, iOS opens no address that has one. */
const inOnePiece = (number: string) => number.replace(/\s/g, '');

export const Communications = {
  LaunchURL,
  async call(number?: string | null): Promise<void> {
    if (number) await LaunchURL(`tel:${inOnePiece(number)}`);
  },
  async sms(number?: string | null): Promise<void> {
    if (number) await LaunchURL(`sms:${inOnePiece(number)}`);
  },

  async share({ message, url = getConfigs('downloadUrl'), ...content }: ShareContent): Promise<void> {
    if (!message) return;
    const text = Platform.OS === 'android' && url ? `${message}\n\n${url}` : message;
    await shareContent({ ...content, message: text, url }).catch(Warn);
  },

  prompt(title: string, message: string, onYes: () => void, onCancel?: () => void): void {
    const yes = { text: 'Yes', onPress: onYes };
    const cancel = { text: 'Cancel', onPress: onCancel, style: 'cancel' as const };
    showAlert(title, message, onCancel ? [yes, cancel] : [yes], { cancelable: false });
  },

  async openStore(): Promise<void> {
    await LaunchURL(getConfigs(Platform.OS === 'ios' ? 'iTunesLink' : 'playStoreLink') ?? '');
  },

  deviceInfo() {
    const { brand, model, systemVersion, id, apiLevel } = getDevice();
    const { locale, timeZone } = Intl.DateTimeFormat().resolvedOptions();
    const country = /-([A-Z]{2})\b/.exec(locale)?.[1] ?? '';
    const info = { brand, model, systemVersion, id, country, timeZone };
    return Platform.OS === 'android' ? { ...info, deviceApiLevel: apiLevel } : info;
  },
};
