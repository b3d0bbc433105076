import { Asset } from 'expo-asset';

/** Fetches pictures ahead of their display, which may find the device offline. */
export function preloadPictures(pictures: number[]): void {
  for (const picture of pictures) new Image().src = Asset.fromModule(picture).uri;
}
