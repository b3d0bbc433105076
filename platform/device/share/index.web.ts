/*
 * Shares through the browser's own sheet where there is one, and otherwise shows the text in a
 * dialog that offers to copy it; a copy then counts as shared.
 */
import { showDialog } from '../../dialog/showDialog.web';
import type { ShareContent, ShareResult } from './types';

export type { ShareContent, ShareResult };

export async function shareContent(content: ShareContent): Promise<ShareResult> {
  if (navigator.share) {
    try {
      await navigator.share(content);
      return { shared: true };
    } catch (error) {
      // Closing the browser's sheet rejects with AbortError, which is an answer here; other errors
      // go to the caller.
      if (error instanceof DOMException && error.name === 'AbortError') return { shared: false };
      throw error;
    }
  }
  const text = [content.message, content.url].filter(Boolean).join('\n');
  const copy = await showDialog({
    title: content.title || 'Share',
    message: text,
    cancelable: true,
    actions: [
      { text: 'Close', value: false, style: 'cancel' },
      { text: 'Copy', value: true },
    ],
  });
  if (!copy || !navigator.clipboard) return { shared: false }; // no clipboard on plain http
  await navigator.clipboard.writeText(text);
  return { shared: true };
}
