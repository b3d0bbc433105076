/*
 * Draws a maker's mark as SVG shapes on a square of 128 units, in the colour that the brand
 * brings; the brand's number picks the drawing function.
 */
import { svg } from '../pictures/canvas';

/** The makers' marks, by the number of the maker. */
const marks: Record<number, (color: string) => string> = {
  1: (c) =>
    `<circle cx="64" cy="64" r="40" fill="none" stroke="${c}" stroke-width="11"/><path d="M36 76q28-46 56-24-26-2-40 34z" fill="${c}"/>`,
  2: (c) =>
    `<path d="M26 24h18v34l34-34h24L64 62l40 42H79L44 68v36H26z" fill="${c}"/><path d="M88 24h14v14z" fill="${c}" opacity=".55"/>`,
  3: (c) => `<path d="M12 92 46 34l18 28 14-20 38 50H92L78 70 64 92 46 62 32 92z" fill="${c}"/>`,
  // Each arc's ends lie two radii apart, 84 for 42 and 52 for 26, so both are half circles.
  4: (c) =>
    `<path d="M22 64a42 42 0 0 1 84 0" fill="none" stroke="${c}" stroke-width="10" stroke-linecap="round"/><path d="M38 78a26 26 0 0 0 52 0" fill="none" stroke="${c}" stroke-width="10" stroke-linecap="round"/><circle cx="64" cy="64" r="9" fill="${c}"/>`,
  5: (c) =>
    `<path d="M64 16 104 40v48L64 112 24 88V40z" fill="none" stroke="${c}" stroke-width="9" stroke-linejoin="round"/><path d="M82 50c-8-12-36-10-36 3 0 16 36 7 36 23 0 14-30 15-38 1" fill="none" stroke="${c}" stroke-width="10" stroke-linecap="round"/>`,
};

/**
 * A brand without a drawing gets an empty canvas, since the optional call yields undefined and
 * then ''.
 */
export const logo = (brand: { id: number; color: string }) => svg(128, 128, marks[brand.id]?.(brand.color) ?? '');
