import type { ViewProps, ViewStyle } from 'react-native';

/** For a frame whose content moves beyond its edges. */
export const clipped: ViewStyle = { overflow: 'hidden' };

/** For what has moved beyond such an edge. The pager of a phone does this by itself. */
export const outOfReach: ViewStyle = {};

/** For what is seen, but not to be used for now. */
export const offLimits = (isOff: boolean): ViewProps => ({
  accessibilityElementsHidden: isOff,
  importantForAccessibility: isOff ? 'no-hide-descendants' : 'auto',
});

/** For a frame of a given size that nothing leaves: what changes within needs no look at the rest of the page. */
export const selfContained: ViewStyle = {};
