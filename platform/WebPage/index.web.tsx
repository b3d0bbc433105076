import { type SyntheticEvent, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { holdHistory } from '../history/overApp/index.web';
import { useLatest } from '../useLatest';
import type { WebPageProps } from './types';

export type { WebPageHandle, WebPageProps } from './types';

const withBase = (html: string, baseUrl?: string): string =>
  baseUrl ? `<base href="${baseUrl.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">${html}` : html;

const canReach = (address: string): Promise<boolean> =>
  fetch(address, { method: 'HEAD', mode: 'no-cors', credentials: 'omit', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

let closing = Promise.resolve();
/** Resolves when the app can navigate after a page was closed. */
export const pagesClosed = (): Promise<void> => closing;

/**
 * The browser's Back asks the back-key handlers while a page shows, and never goes through the page's own history. A
 * browser tells the address of pages of the app's own origin only, and only once they have loaded.
 */
export function WebPage({ source, onNavigate, shouldOpen, onLoadEnd, onUnreachable, ref, style }: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  const frame = useRef<HTMLIFrameElement>(null);
  /** The addresses of the pages shown, the one in view last. */
  const trail = useRef<string[]>([]);
  useImperativeHandle(ref, () => ({
    goBack: () => {
      const before = trail.current.at(-2);
      if (!before) return false;
      trail.current = trail.current.slice(0, -2); // `onLoad` adds the address of the page that comes back
      frame.current?.contentWindow?.location.replace(before);
      return true;
    },
  }));
  const hasShown = useRef(false);

  const address = 'uri' in source ? source.uri : source.leadsTo;
  const tellUnreachable = useLatest(onUnreachable);
  // Only Chromium tells of a page that failed: its frame loads all the same.
  useEffect(() => {
    if (!address) return;
    let isThere = true;
    void canReach(address).then((isReached) => {
      if (isThere && !isReached && !hasShown.current) tellUnreachable.current?.(true);
    });
    return () => {
      isThere = false;
    };
  }, [address]);

  const hold = useRef<ReturnType<typeof holdHistory>>(undefined);
  useLayoutEffect(() => {
    const held = holdHistory();
    hold.current = held;
    return () => {
      closing = closing.then(held.release);
    };
  }, []);

  const onLoad = async ({ currentTarget: page }: SyntheticEvent<HTMLIFrameElement>) => {
    let url: string | undefined;
    try {
      url = page.contentWindow?.location.href;
    } catch {
      // A page of another origin, or the browser's own in place of one that can't be reached: which, it doesn't tell.
      if (address && !(await canReach(address))) {
        if (frame.current) onUnreachable?.(!hasShown.current); // else it was told already
        return;
      }
    }
    const isOwnHtml = url?.startsWith('about:');
    if (!isOwnHtml) hasShown.current = true;
    if (!isOwnHtml) {
      hold.current?.renew();
      hold.current?.renew(); // a hasty second Back must not reach what the frame had shown before
    }
    // A page that only leads on to another one stays hidden, and so does the browser's own error page.
    if (!isOwnHtml || !('leadsTo' in source)) setIsLoading(false);
    if (url?.startsWith('http')) {
      if (shouldOpen?.(url) === false) {
        page.contentWindow?.location.replace('about:blank');
        return;
      }
      if (trail.current.at(-1) !== url) trail.current.push(url);
      onNavigate?.(url);
    }
    onLoadEnd?.();
  };

  return (
    <View style={[styles.fill, style]}>
      <iframe
        ref={frame}
        title="Page"
        {...('uri' in source ? { src: source.uri } : { srcDoc: withBase(source.html, source.baseUrl) })}
        // The page may do its work but neither replace the app nor start downloads.
        sandbox="allow-forms allow-modals allow-popups allow-same-origin allow-scripts"
        referrerPolicy="no-referrer"
        onLoad={onLoad}
        style={{ flex: 1, border: 0, width: '100%', visibility: isLoading ? 'hidden' : 'visible' }}
      />
      {isLoading && <ActivityIndicator size="large" style={[StyleSheet.absoluteFill, styles.loading]} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, loading: { pointerEvents: 'none' } });
