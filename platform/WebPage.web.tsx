import { type SyntheticEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebPageProps } from './WebPage.types';

export type { WebPageProps };

const withBase = (html: string, baseUrl?: string): string =>
  baseUrl ? `<base href="${baseUrl.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">${html}` : html;

/** A browser tells the address of pages of the app's own origin only, and only once they have loaded. */
export function WebPage({ source, onNavigate, shouldOpen, onLoadEnd, style }: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);

  const onLoad = ({ currentTarget: frame }: SyntheticEvent<HTMLIFrameElement>) => {
    setIsLoading(false);
    let url = '';
    try {
      url = frame.contentWindow?.location.href ?? '';
    } catch {
      // a page of another origin
    }
    if (url.startsWith('http')) {
      if (shouldOpen?.(url) === false) {
        frame.contentWindow?.location.replace('about:blank');
        return;
      }
      onNavigate?.(url);
    }
    onLoadEnd?.();
  };

  return (
    <View style={[styles.fill, style]}>
      <iframe
        title="Page"
        {...('uri' in source ? { src: source.uri } : { srcDoc: withBase(source.html, source.baseUrl) })}
        // The page may do its work but neither replace the app nor start downloads.
        sandbox="allow-forms allow-modals allow-popups allow-same-origin allow-scripts"
        referrerPolicy="no-referrer"
        onLoad={onLoad}
        style={{ flex: 1, border: 0, width: '100%' }}
      />
      {isLoading && <ActivityIndicator size="large" style={[StyleSheet.absoluteFill, styles.loading]} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, loading: { pointerEvents: 'none' } });
