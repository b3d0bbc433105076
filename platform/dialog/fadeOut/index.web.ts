/** A modal that fades away in a browser holds the focus until it is gone: what is typed meanwhile would be lost. */
export const fadeOut: 'fade' | 'none' = 'none';
