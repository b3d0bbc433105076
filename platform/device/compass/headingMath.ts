const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** A phone counts as lying flat while less than this share of the camera's line of sight is horizontal. */
const FLAT = 0.3;

/**
 * Where the back camera looks, in degrees clockwise from north, by the turns of the device around its axes in degrees
 * as browsers define them. Of a device that lies flat it is where the upper edge points.
 */
export function headingOf(alpha: number, beta: number, gamma: number): number {
  const [a, b, c] = [alpha, beta, gamma].map(toRadians) as [number, number, number];
  let east = -Math.cos(a) * Math.sin(c) - Math.sin(a) * Math.sin(b) * Math.cos(c);
  let north = -Math.sin(a) * Math.sin(c) + Math.cos(a) * Math.sin(b) * Math.cos(c);
  if (Math.hypot(east, north) < FLAT) {
    east = -Math.cos(b) * Math.sin(a);
    north = Math.cos(b) * Math.cos(a);
  }
  const degrees = (Math.atan2(east, north) * 180) / Math.PI;
  return (degrees + 360) % 360;
}

/** Passes on what has changed by a degree or more. */
export function byDegrees(listener: (degrees: number) => void): (degrees: number) => void {
  let last: number | undefined;
  return (degrees) => {
    if (last !== undefined && Math.abs(degrees - last) < 1) return;
    last = degrees;
    listener(degrees);
  };
}
