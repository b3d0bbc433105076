/*
 * Reads the device's facts from Expo's constants, with an empty string wherever the system gives
 * null.
 */
import * as ExpoDevice from 'expo-device';
import type { Device } from './types';

export type { Device };

export const getDevice = (): Device => ({
  brand: ExpoDevice.brand ?? '',
  model: ExpoDevice.modelName ?? '',
  systemVersion: ExpoDevice.osVersion ?? '',
  id: ExpoDevice.modelId ?? ExpoDevice.designName ?? '',
  apiLevel: ExpoDevice.platformApiLevel ?? '',
});
