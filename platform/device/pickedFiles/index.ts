import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import type { PickedFile } from '../filePicker/types';

/** What the PDF view fetches, and leaves when it is closed before it has shown it. */
const FETCHED_PDF = /^[0-9a-f]{40}\.pdf(\.tmp)?$/;

/** Where the pickers leave copies of what was photographed or chosen: folders of the app's own, never the gallery. */
function pickerFolders(): Directory[] {
  const documents = new Directory(Paths.cache, 'DocumentPicker');
  if (Platform.OS === 'ios') {
    const temporary = new Directory(Paths.cache, '../../tmp');
    const inboxes = contents(temporary).filter(({ name }) => name.endsWith('-Inbox')); // the system's copies of documents
    return [documents, new Directory(temporary, 'react-native-image-crop-picker'), ...(inboxes as Directory[])];
  }
  const photos = new Directory(Paths.cache, 'react-native-image-crop-picker');
  const outside = ReactNativeBlobUtil.fs.dirs.PictureDir; // empty while there is no external storage
  if (!outside) return [documents, photos];
  const pictures = new Directory(`file://${outside}`);
  return [documents, photos, pictures, new Directory(pictures, '../../cache/temp')];
}

const contents = (folder: Directory) => (folder.exists ? folder.list() : []);

function remove(file: Directory | File): void {
  try {
    if (file.exists) file.delete();
  } catch {
    // The next start tries again.
  }
}

/** iOS has two names for the same place. */
const placeOf = ({ uri }: Directory | File) => uri.replace('file:///private/', 'file:///');

/** Deletes picked files that have done their work. What is no copy of the app's own stays. */
export function discardFiles(picked: PickedFile[]): void {
  const folders = pickerFolders().map(placeOf);
  for (const one of picked) {
    const file = new File('path' in one ? one.path : one.uri);
    if (folders.some((folder) => placeOf(file).startsWith(folder))) remove(file);
  }
}

/** Deletes all that pickers and PDF views have left. Only for when no page shows or sends any of it. */
export function clearFiles(): void {
  try {
    for (const file of pickerFolders().flatMap(contents)) remove(file);
    for (const file of contents(Paths.cache)) if (FETCHED_PDF.test(file.name)) remove(file);
  } catch {
    // A folder that can't be read is no reason not to start.
  }
}
