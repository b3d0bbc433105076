import { byDegrees, headingOf } from './headingMath';
import type { WatchHeading } from './types';

export type { HeadingWatch } from './types';

/** A browser doesn't tell that there is no compass: it just says nothing. */
const PATIENCE_MS = 500;

type Turn = Pick<DeviceOrientationEvent, 'alpha' | 'beta' | 'gamma' | 'absolute'> & {
  /** Safari's own, whose other angles don't know north. */
  webkitCompassHeading?: number;
};

function read({ alpha, beta, gamma, absolute, webkitCompassHeading }: Turn): number | undefined {
  if (typeof webkitCompassHeading === 'number') return webkitCompassHeading;
  if (!absolute || alpha === null) return;
  return headingOf(alpha, beta ?? 0, gamma ?? 0);
}

/** Safari tells nothing before the customer has agreed. Others may refuse to ask, and tell all the same. */
async function ask(): Promise<void> {
  const { DeviceOrientationEvent: events } = globalThis as {
    DeviceOrientationEvent?: { requestPermission?: () => Promise<string> };
  };
  await events?.requestPermission?.().catch(() => {});
}

export const watchHeading: WatchHeading = (onHeading) => {
  const tell = byDegrees(onHeading);
  const types = ['deviceorientationabsolute', 'deviceorientation'];
  let hear = (_: Event) => {};
  const stop = () => {
    for (const type of types) window.removeEventListener(type, hear);
  };
  const firstReading = new Promise<boolean>((resolve) => {
    hear = (event) => {
      const heading = read(event as unknown as Turn);
      if (heading === undefined) return;
      resolve(true);
      tell(heading);
    };
    for (const type of types) window.addEventListener(type, hear);
  });
  const start = async () => {
    const silence = async () => {
      await ask();
      await new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
      return false;
    };
    const isThere = await Promise.race([firstReading, silence()]);
    if (!isThere) stop();
    return isThere;
  };
  return { isAvailable: start(), stop };
};
