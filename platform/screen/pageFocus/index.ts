import type { RefObject } from 'react';
import type { View } from 'react-native';

// Phones tell of a new screen, and find their place in it, by themselves.

/** Lets a screen reader begin with the heading of the page that has just come to the front. */
export const focusHeading = (): void => {};

/** Used by an app that lies over another one: when it ends, the page below gets its title and the focus back. */
export const useOwnTitle = (): void => {};

/** Used by a dialog: when it closes, the element that had the focus before gets it back. */
export const useFocusAfter = (_isOpen: boolean): void => {};

/** Moves the focus into the given frame while `_isOn`, and back to where it was afterwards. */
export const useInnerFocus = (_frame: RefObject<View | null>, _isOn: boolean): void => {};
