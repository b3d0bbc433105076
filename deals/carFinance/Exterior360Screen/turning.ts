/** The frame beside another one, around the car. */
export const frameBeside = (index: number, step: number, count: number): number => (index + step + count) % count;

/**
 * Which way a drag turns the car. A drag to the right goes back a picture at once. A drag to the left goes on a picture
 * once the finger has moved as far as one picture's share of the screen's width.
 */
export function stepOf(dx: number, screenWidth: number, count: number): -1 | 0 | 1 {
  const widths = Math.floor(-dx / (screenWidth / count));
  return Math.sign(widths) as -1 | 0 | 1;
}
