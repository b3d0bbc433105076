/** "unavailable" wherever the system has no such question: anywhere but on iOS. */
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable';
