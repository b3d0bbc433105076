import { clamp } from '../../../platform/clamp';

/** The tile that a carousel scrolled so far stands at: the next one counts only after a full step. */
export function carouselIndex(offset: number, contentWidth: number, visibleWidth: number, count: number): number {
  const step = (contentWidth - visibleWidth) / (count - 1);
  if (count < 2 || step <= 0) return 0;
  // Offsets are fractions on most screens, so a full step may be missed by less than a point.
  return clamp(Math.floor((offset + 1) / step), 0, count - 1);
}
