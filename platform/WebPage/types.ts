import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageHandle = {
  /** Goes one page back; false when there is none. In a browser only pages of the app's own origin are known. */
  goBack: () => boolean;
};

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
  /** Pulling the page down loads it anew, where the platform can. */
  canRefresh?: boolean;
  ref?: Ref<WebPageHandle>;
  style?: StyleProp<ViewStyle>;
};
