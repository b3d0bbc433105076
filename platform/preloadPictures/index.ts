/** The pictures shipped with a phone's app are there. */
export const preloadPictures = (_pictures: number[]): void => {};
