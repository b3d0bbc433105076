/*
 * Leaves snapping to CSS: the strip names the axis, each piece its resting edge, and the width
 * goes unused.
 */
import type { ScrollViewProps, ViewStyle } from 'react-native';

export const snapTo = (_width: number): ScrollViewProps => ({ style: { scrollSnapType: 'x mandatory' } as ViewStyle });

export const snapPiece = { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle;

export const snapPieceToStart = { ...snapPiece, scrollSnapAlign: 'start' } as ViewStyle;
