/** How a modal that fades in goes away. */
export const fadeOut: 'fade' | 'none' = 'fade';
