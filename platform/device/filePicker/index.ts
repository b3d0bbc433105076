import { getDocumentAsync } from 'expo-document-picker';
import { Platform } from 'react-native';
import ImagePicker, { type Image } from 'react-native-image-crop-picker';
import type { PhotoSize, PickedImage, PickedPdf, PickerKind } from './types';

export type { PickedFile, PickedImage, PickedPdf } from './types';

const delays: Record<PickerKind, number> =
  Platform.OS === 'ios' ? { camera: 1000, gallery: 1000, files: 1000 } : { camera: 0, gallery: 500, files: 0 };

/** Waits until a sheet that has just been closed is gone: the system opens no picker above it. */
export const sheetGone = (kind: PickerKind) => new Promise<void>((resolve) => setTimeout(resolve, delays[kind]));

const toImage = ({ path, mime, filename }: Image): PickedImage => ({
  path: path.startsWith('/') ? `file://${path}` : path,
  mime,
  ...(filename && { filename }),
});

/** One photo, cut to a size by the customer; null when there is none. */
export const takePhoto = (size: PhotoSize): Promise<PickedImage | null> =>
  ImagePicker.openCamera({
    ...size,
    cropping: true,
    mediaType: 'photo',
    forceJpg: true,
    compressImageQuality: 0.8,
  }).then(toImage, () => null);

/** As many as the customer chooses; none when the gallery was left. Far larger ones than anybody can read shrink. */
export const pickImages = (): Promise<PickedImage[]> =>
  ImagePicker.openPicker({
    multiple: true,
    maxFiles: 20,
    mediaType: 'photo',
    forceJpg: true,
    compressImageMaxWidth: 3000,
    compressImageMaxHeight: 3000,
    compressImageQuality: 0.8,
  }).then(
    (images) => images.map(toImage),
    () => [],
  );

export async function pickPdfs(): Promise<PickedPdf[]> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', multiple: true }).catch(() => ({
    assets: null,
  }));
  return assets?.map(({ uri, mimeType, name }) => ({ uri, type: mimeType ?? 'application/pdf', name })) ?? [];
}
