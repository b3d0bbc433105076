import type { ViewStyle } from 'react-native';

// A browser scrolls even what is "hidden" to whatever gets the focus, and the frame would stay displaced.
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;

/** Keeps the Tab key out, once the movement is over. */
export const outOfReach = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '1s',
} as ViewStyle;
