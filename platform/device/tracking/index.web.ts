/*
 * A browser has no such permission, so both answers are fixed.
 */
import type { TrackingStatus } from './types';

export type { TrackingStatus };

export const getTrackingStatus = async (): Promise<TrackingStatus> => 'unavailable';
export const requestTracking = async (): Promise<TrackingStatus> => 'unavailable';
