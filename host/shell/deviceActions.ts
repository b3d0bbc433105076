/*
 * Hands work to other apps of the device: calls, mails, text messages and the share sheet. The
 * first three build an address and pass it to launchURL, while both share functions go through
 * openShareSheet. Failures of the device end in the log in either case, so a caller can await
 * these functions but learns nothing of the outcome.
 */
import { Platform } from 'react-native';
import { type ShareContent, shareContent } from '../../platform/device/share';
import { canOpenUrl, openUrl } from '../../platform/links';
import { config } from './config';
import { Log, Error as LogError, Warn } from './log';

/** Opens an address in whatever app takes it. Never fails towards its caller. */
export async function launchURL(url: string): Promise<void> {
  try {
    // An address that no app takes ends here with a warning, and the promise still resolves.
    if (!(await canOpenUrl(url))) return Warn(`Can't handle url: ${url}`);
    await openUrl(url).catch((error) => LogError('openURL error', error));
  } catch (error) {
    // Reached when the check itself rejects; a refused opening is already logged by the inner
    // catch.
    LogError('An unexpected error happened', error);
  }
}

/** Before its version 17 iOS opens no address with a blank. */
const inOnePiece = (number: string) => number.replace(/\s/g, '');

/**
 * Without a number nothing happens. Only blanks are removed, so "021 111-827" becomes
 * "tel:021111-827".
 */
export const call = async (number?: string): Promise<void> => {
  if (number) await launchURL(`tel:${inOnePiece(number)}`);
};

export const email = async (address?: string): Promise<void> => {
  if (address) await launchURL(`mailto:${address}`);
};

/**
 * The default text stands in only for undefined; an empty string is sent as an empty body.
 */
export const sms = async (number?: string, text: string = config.SMS_TEXT): Promise<void> => {
  // iOS takes the text after "&", everything else after "?".
  const mark = Platform.OS === 'ios' ? '&' : '?';
  // Encoding keeps the text in one piece: "A & B" becomes "A%20%26%20B", whose "&" no longer
  // separates parts of the address.
  if (number) await launchURL(`sms:${inOnePiece(number)}${mark}body=${encodeURIComponent(text)}`);
};

async function openShareSheet(content: ShareContent): Promise<void> {
  try {
    Log('share', await shareContent(content));
  } catch (error) {
    Warn(error);
  }
}

export const share = ({ title, url, message }: ShareContent = {}): Promise<void> =>
  openShareSheet({
    title: title ?? config.SHARE_TITLE,
    url: url ?? (Platform.OS === 'ios' ? config.SHARE_URL_IOS : config.SHARE_URL_ANDROID),
    message: message ?? config.SHARE_MSG,
  });

/**
 * Fills in no defaults, unlike share: a document without a message goes out without one, not with
 * the recommendation of the app.
 */
export const sharePDf = (title: string, url: string, message?: string): Promise<void> =>
  openShareSheet({ title, url, message });
