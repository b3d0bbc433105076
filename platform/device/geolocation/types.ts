/** `blocked` cannot be asked for again: only the settings of the system, or of the browser, change it. */
export type LocationAccess = 'granted' | 'denied' | 'prompt' | 'blocked' | 'unavailable';

export type Position = { coords: { latitude: number; longitude: number } };

export type PositionOptions = {
  /** Milliseconds until the request fails. */
  timeout?: number;
  /** A fix up to so many milliseconds old will do. */
  maximumAge?: number;
  enableHighAccuracy?: boolean;
  /** Whether the system may ask to switch its location service on. */
  showLocationDialog?: boolean;
};
