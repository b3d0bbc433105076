/*
 * Shows a web page in a native web view and lets the caller decide which addresses it opens. The
 * same verdict serves the request, the navigation and the error that may follow.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

export type { WebPageProps };

/** Resolves when the app can navigate after a page was closed. */
export const pagesClosed = async (): Promise<void> => {};

export function WebPage({ source, onNavigate, shouldOpen, onLoadEnd, onUnreachable, style }: WebPageProps) {
  const view = useRef<WebView>(null);
  const asked = useRef({ url: '', answer: true });
  const loaded = useRef(new Set<string>());
  // Keeps the last answer, because one address can come by twice, as a request and as a
  // navigation. Without `shouldOpen` each address may open.
  const mayOpen = (url: string): boolean => {
    if (asked.current.url !== url) asked.current = { url, answer: shouldOpen?.(url) ?? true };
    return asked.current.answer;
  };
  return (
    <WebView
      ref={view}
      source={source}
      style={style}
      javaScriptEnabled
      domStorageEnabled
      startInLoadingState
      bounces={false}
      overScrollMode="never"
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayOpen(url)}
      onNavigationStateChange={({ url }) => {
        // Android doesn't ask before it opens the answer to a posted form.
        if (mayOpen(url)) onNavigate?.(url);
        else view.current?.stopLoading();
      }}
      onLoad={({ nativeEvent }) => {
        // Other addresses, such as `about:blank`, don't count as a page that was shown.
        if (nativeEvent.url.startsWith('http')) loaded.current.add(nativeEvent.url);
      }}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => {
        loaded.current.delete(nativeEvent.url); // Android tells first that it has loaded
        // An error after a refused address stays silent. With no loaded page left, the caller
        // hears that the first one failed.
        if (asked.current.answer) onUnreachable?.(!loaded.current.size);
      }}
      renderError={() => <View />}
    />
  );
}
