import type { RefObject } from 'react';
import type { View } from 'react-native';

// Phones tell of a new screen, and find their place in it, by themselves.

/** Lets a screen reader begin with the heading of the page that has just come to the front. */
export const focusHeading = (): void => {};

/** For an app laid over another one: when it ends, the page below has its title and the focus again. */
export const useOwnTitle = (): void => {};

/** For a dialog: what had the focus before has it again afterwards. */
export const useFocusAfter = (_isOpen: boolean): void => {};

/** While it is on the focus begins in the given frame; afterwards it is back where it was. */
export const useInnerFocus = (_frame: RefObject<View | null>, _isOn: boolean): void => {};
