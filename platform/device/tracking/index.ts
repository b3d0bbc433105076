/*
 * Reads or requests the tracking permission and translates Expo's status into the app's own words;
 * where the system has no such permission, nothing is asked.
 */
import * as Tracking from 'expo-tracking-transparency';
import type { TrackingStatus } from './types';

export type { TrackingStatus };

const names = { granted: 'authorized', denied: 'denied', undetermined: 'not-determined' } as const;

export const getTrackingStatus = async (): Promise<TrackingStatus> =>
  Tracking.isAvailable() ? names[(await Tracking.getTrackingPermissionsAsync()).status] : 'unavailable';

export const requestTracking = async (): Promise<TrackingStatus> =>
  Tracking.isAvailable() ? names[(await Tracking.requestTrackingPermissionsAsync()).status] : 'unavailable';
