/*
 * Opens the system's share sheet and reduces its answer to whether something was shared.
 */
import { Platform, Share } from 'react-native';
import type { ShareContent, ShareResult } from './types';

export type { ShareContent, ShareResult };

export async function shareContent({ title, message, url }: ShareContent): Promise<ShareResult> {
  // Android's sheet takes a text only, so the address joins it.
  const joined = url && Platform.OS === 'android' && !message?.includes(url) ? [message, url] : [message];
  // Without a message the address stands alone, with no empty line before it.
  const text = joined.filter(Boolean).join('\n');
  const { action } = await Share.share(url ? { title, message: text, url } : { title, message: text });
  return { shared: action === Share.sharedAction };
}
