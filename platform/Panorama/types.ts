import type { StyleProp, ViewStyle } from 'react-native';

/** A picture of everything around, to look about in by dragging. */
export type PanoramaProps = {
  uri: string;
  onLoad?: () => void;
  /** The picture can't be shown. */
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
};
