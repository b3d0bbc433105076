import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

export type { WebPageProps };

export function WebPage({ source, onNavigate, shouldOpen, onLoadEnd, onError, style }: WebPageProps) {
  const view = useRef<WebView>(null);
  const asked = useRef({ url: '', answer: true });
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
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
    />
  );
}
