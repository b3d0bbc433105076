/*
 * Turns the phone's motion readings into compass headings, told only when they change by a degree
 * or more. Listening starts once both sensors are known to be there, and `isAvailable` resolves
 * with the outcome.
 */
import { DeviceMotion, Magnetometer } from 'expo-sensors';
import { Platform } from 'react-native';
import { byDegrees, headingOf } from './headingMath';
import type { WatchHeading } from './types';

const INTERVAL_MS = 100;
const toDegrees = (radians: number) => (radians * 180) / Math.PI;
/** iOS counts from the direction in which the right edge points north. */
const SHIFT = Platform.OS === 'ios' ? 90 : 0;

export const watchHeading: WatchHeading = (onHeading) => {
  let isStopped = false;
  let subscription: { remove: () => void } | undefined;
  const tell = byDegrees(onHeading);
  const start = async () => {
    const sensors = await Promise.all([Magnetometer.isAvailableAsync(), DeviceMotion.isAvailableAsync()]);
    // `stop` may be called while the sensors are still being asked; a listener added after that
    // would never be removed.
    if (isStopped || sensors.includes(false)) return false;
    DeviceMotion.setUpdateInterval(INTERVAL_MS);
    subscription = DeviceMotion.addListener(({ rotation }) => {
      if (rotation)
        tell(headingOf(toDegrees(rotation.alpha) + SHIFT, toDegrees(rotation.beta), toDegrees(rotation.gamma)));
    });
    return true;
  };
  return {
    isAvailable: start(),
    stop: () => {
      isStopped = true;
      subscription?.remove();
    },
  };
};
