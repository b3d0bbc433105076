/** A picture of the camera or the gallery. Only a browser has `file`, the file itself. */
export type PickedImage = { path: string; mime: string; filename?: string; file?: Blob };
export type PickedPdf = { uri: string; type: string; name: string; file?: Blob };
export type PickedFile = PickedImage | PickedPdf;

export type PhotoSize = { width: number; height: number };
export type PickerKind = 'camera' | 'gallery' | 'files';
