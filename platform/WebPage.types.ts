import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  source: { uri: string } | { html: string; baseUrl?: string };
  /** Every address the page has moved to. */
  onNavigate?: (url: string) => void;
  /** Asked before an address is opened; false keeps the page where it is. Asked once for each address in a row. */
  shouldOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  onError?: (message: string) => void;
  style?: StyleProp<ViewStyle>;
};
