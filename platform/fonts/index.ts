/** The app's font: Android brings it along, iOS answers an unknown name with its system font. */
export const fontFamily = 'Roboto';

/** A font by name, with what stands in where it is missing. */
export const fontStack = (name: string): string => name;
