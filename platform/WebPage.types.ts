import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  source:
    | { uri: string }
    /** `leadsTo` is the address that the page opens by itself. */
    | { html: string; baseUrl?: string; leadsTo?: string };
  /** Every address the page has moved to. */
  onNavigate?: (url: string) => void;
  /** Asked before an address is opened; false keeps the page where it is. Asked once for each address in a row. */
  shouldOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  /** A page could not be reached; `isFirst` while none was shown before it. */
  onUnreachable?: (isFirst: boolean) => void;
  style?: StyleProp<ViewStyle>;
};
