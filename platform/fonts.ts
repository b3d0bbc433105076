/** The app's font: Android brings it along, iOS answers an unknown name with its system font. */
export const fontFamily = 'Roboto';
