import type { StyleProp, ViewStyle } from 'react-native';
import type { SliderRange } from './types';

/** The part of a slider that keys and screen readers move; fingers are the slider's own matter. */
export type SliderMarkerProps = SliderRange & {
  value: number;
  onValueChange: (value: number) => void;
  label: string;
  color: string;
  size: number;
  style?: StyleProp<ViewStyle>;
};
