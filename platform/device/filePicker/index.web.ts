import type { PhotoSize, PickedImage, PickedPdf, PickerKind } from './types';

export type { PickedFile, PickedImage, PickedPdf } from './types';

/** A browser opens its picker above anything, but only right after the press. */
export const sheetGone = async (_: PickerKind): Promise<void> => {};

/** The browser's file chooser; no files when it was left. */
const choose = (accept: string, more: object): Promise<File[]> =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, hidden: true, ...more });
    const end = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.onchange = end;
    input.oncancel = end;
    document.body.append(input); // Safari forgets one that is not in the page
    input.click();
  });

const toImage = (file: Blob, filename: string): PickedImage => ({
  path: URL.createObjectURL(file),
  mime: file.type,
  filename,
  file,
});

export async function takePhoto(size: PhotoSize): Promise<PickedImage | null> {
  const [photo] = await choose('image/*', { capture: 'environment' });
  if (!photo) return null;
  // Without a network the cropper may not load: the whole photo is better than none.
  const cropper = await import('./cropPhoto.web').catch(() => null);
  const cut = cropper ? await cropper.cropPhoto(photo, size) : photo;
  return cut && toImage(cut, photo.name);
}

export const pickImages = async (): Promise<PickedImage[]> =>
  (await choose('image/*', { multiple: true })).map((file) => toImage(file, file.name));

export const pickPdfs = async (): Promise<PickedPdf[]> =>
  (await choose('application/pdf', { multiple: true })).map((file) => ({
    uri: URL.createObjectURL(file),
    type: file.type,
    name: file.name,
    file,
  }));
