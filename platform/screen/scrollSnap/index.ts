import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Lets a strip of equally wide pieces come to rest with one of them in its middle. */
export const snapTo = (width: number): ScrollViewProps => ({ snapToInterval: width, decelerationRate: 'fast' });

/** For each piece of such a strip. */
export const snapPiece: ViewStyle = {};

/** The same where the piece is to rest at the left edge. */
export const snapPieceToStart: ViewStyle = {};
