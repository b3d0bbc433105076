import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Lets a strip of equally wide pieces come to rest with one of them in its middle. */
export const snapTo = (width: number): ScrollViewProps => ({ snapToInterval: width, decelerationRate: 'fast' });

/** For each piece of such a strip. */
export const snapPiece: ViewStyle = {};
