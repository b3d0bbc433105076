import type { ViewStyle } from 'react-native';

/** For what two fingers zoom. With `alone` it has the single finger too, else whatever it stands in may scroll aside. */
export const pinchable = (_alone: boolean): ViewStyle => ({});
