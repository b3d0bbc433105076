/**
 * Whether a layout or scroll event tells of something that isn't displayed. A browser measures 0 there, also once
 * another screen covers it, and reports the end of a movement so late that the strip may have gone by then.
 */
export const isHidden = (size: { width: number } | undefined): boolean => size?.width === 0;
