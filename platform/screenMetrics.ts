/*
 * Measures once at load, so later rotation or resizing leaves these numbers unchanged.
 */
import { Dimensions, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

// As they stand when the app starts.
const window = Dimensions.get('window');

export const windowWidth = window.width;
export const windowHeight = window.height;
/**
 * Only Android has a currentHeight; elsewhere the top inset counts.
 */
export const statusBarHeight = StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0;
export const bottomInset = initialWindowMetrics?.insets.bottom ?? 0;
