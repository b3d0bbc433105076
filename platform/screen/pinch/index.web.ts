import type { ViewStyle } from 'react-native';

// The browser would zoom the page itself.
export const pinchable = (alone: boolean) => ({ touchAction: alone ? 'none' : 'pan-x' }) as ViewStyle;
