import { pdf } from '../../sandbox/pdf';

/** Expo's own imitation of the file system, in memory. */
export const fileSystem = jest.requireActual('../../node_modules/expo-file-system/mocks/FileSystem');

let kept = 0;

/** Writes a file where a picker or the camera would put it, and gives its address. */
function keep(folder: string, extension: string, content: Uint8Array | string): string {
  kept += 1;
  const file = new fileSystem.FileSystemFile(`${fileSystem.cacheDirectory}${folder}/${kept}.${extension}`);
  file.create({ intermediates: true });
  file.write(content);
  return file.uri;
}

export const takePhoto = (folder: string): string => keep(folder, 'jpg', 'what the camera saw');

export const copyDocument = (): string => keep('DocumentPicker', 'pdf', pdf('Bill', [{ text: 'A paper' }]));
