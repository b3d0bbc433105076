export type SliderRange = {
  min: number;
  max: number;
  /** The distance between the values that can be chosen, counted from `min`. */
  step: number;
};

export type SliderProps = SliderRange & {
  value: number;
  /** Follows the finger. */
  onValueChange: (value: number) => void;
  /** The finger, the key or the screen reader is done with this value. */
  onSlidingComplete?: (value: number) => void;
  /** Names the slider for screen readers, which read its value as `valueText`. */
  label: string;
  valueText: string;
  /** The marker and the way it has come. */
  color: string;
  trackColor: string;
  testID?: string;
};

/** The marker's width, at rest and under the finger. Its middle travels the slider's width less the resting one. */
export const MARKER = 18;
export const PRESSED_MARKER = 24;
