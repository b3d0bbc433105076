/*
 * Shows a web page that its parent can also send back and, if allowed, refresh by pulling.
 * Navigation events feed two refs: whether there is an earlier page, and the verdict on the latest
 * address. The handle and the error handler read these later, without a render in between.
 */
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

export type { WebPageHandle, WebPageProps } from './types';

/** Resolves when the app can navigate after a page was closed. */
export const pagesClosed = async (): Promise<void> => {};

export function WebPage({
  source,
  onNavigate,
  shouldOpen,
  onLoadEnd,
  onUnreachable,
  canRefresh,
  ref,
  style,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const hasPageBefore = useRef(false);
  useImperativeHandle(ref, () => ({
    // Tells the caller whether there was a page to return to; on false nothing has moved, and the
    // caller can go back in its own way.
    goBack: () => {
      if (hasPageBefore.current) view.current?.goBack();
      return hasPageBefore.current;
    },
  }));
  const asked = useRef({ url: '', answer: true });
  const loaded = useRef(new Set<string>());
  // Asks again only when the address changes: for a, a, b, a the caller is asked three times.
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
      bounces={canRefresh}
      pullToRefreshEnabled={canRefresh}
      overScrollMode="never"
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayOpen(url)}
      onNavigationStateChange={({ url, canGoBack }) => {
        // Noted before the verdict, so it stays current for refused addresses too.
        hasPageBefore.current = canGoBack;
        // Android doesn't ask before it opens the answer to a posted form.
        if (mayOpen(url)) onNavigate?.(url);
        else view.current?.stopLoading();
      }}
      onLoad={({ nativeEvent }) => {
        if (nativeEvent.url.startsWith('http')) loaded.current.add(nativeEvent.url);
      }}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => {
        loaded.current.delete(nativeEvent.url); // Android reports a page that failed as loaded first
        // The failed address has just been taken out, so a size of 0 means that no other page has
        // loaded.
        if (asked.current.answer) onUnreachable?.(!loaded.current.size);
      }}
      renderError={() => <View />}
    />
  );
}
