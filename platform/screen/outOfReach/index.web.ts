import type { ViewProps, ViewStyle } from 'react-native';

// A browser scrolls even what is "hidden" to whatever gets the focus, and the frame would stay displaced.
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;

/** Keeps the Tab key out. */
export const outOfReach = { visibility: 'hidden' } as ViewStyle;

/** For what is seen, but not to be used for now. */
export const offLimits = (isOff: boolean) => ({ inert: isOff }) as ViewProps;

export const selfContained = { contain: 'strict' } as unknown as ViewStyle;
