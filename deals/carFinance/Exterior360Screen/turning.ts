/** The frame beside another one, around the car. */
export const frameBeside = (index: number, step: number, count: number): number => (index + step + count) % count;

/**
 * Which way a drag turns the car: to the right at once a frame back, to the left a frame on for whoever has come as far
 * as one frame is wide.
 */
export function stepOf(dx: number, screenWidth: number, count: number): -1 | 0 | 1 {
  const widths = Math.floor(-dx / (screenWidth / count));
  return Math.sign(widths) as -1 | 0 | 1;
}
