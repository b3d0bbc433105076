import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** Of a local file or a page of the network. */
  uri: string;
  /** It could not be loaded, or is no PDF. */
  onError: () => void;
  style?: StyleProp<ViewStyle>;
};
