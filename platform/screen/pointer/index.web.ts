/**
 * Asks the browser anew at each call whether its main pointer can hover.
 */
export const hasMouse = (): boolean => matchMedia('(hover: hover)').matches;
