import type { Device } from './types';

export type { Device };

// Browsers hide the device; their own version is the nearest thing to one of a system.
export const getDevice = (): Device => ({
  brand: '',
  model: 'Browser',
  systemVersion: /(?:Version|Firefox|Chrome)\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '',
  id: 'browser',
  apiLevel: '',
});
