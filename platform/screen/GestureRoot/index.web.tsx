import type { GestureRootProps } from './types';

/** The browser's navigator has no gestures, so their library stays out of the page. */
export const GestureRoot = ({ children }: GestureRootProps) => children;
