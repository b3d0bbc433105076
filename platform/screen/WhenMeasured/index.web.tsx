import type { WhenMeasuredProps } from './types';

/** A browser's window is there from the start and holds no system bars. */
export const WhenMeasured = ({ children }: WhenMeasuredProps) => children();
