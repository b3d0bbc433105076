import type { ViewStyle } from 'react-native';

/**
 * For a scrolling body that lies under a header: what a browser scrolls to, such as the next field in focus, comes to
 * rest below the header. Phones pass over this style.
 */
export const belowHeader = (height: number) => ({ scrollPaddingTop: height }) as ViewStyle;
