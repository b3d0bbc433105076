import type { ViewStyle } from 'react-native';

/** For a frame whose content moves beyond its edges. */
export const clipped: ViewStyle = { overflow: 'hidden' };

/** For what has moved beyond such an edge. The pager of a phone does this by itself. */
export const outOfReach: ViewStyle = {};
