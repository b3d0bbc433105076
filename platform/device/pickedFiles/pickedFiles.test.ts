/*
 * Puts files into the folders that pickers write to on each system, and checks which of them two
 * clean-ups take away. discardFiles comes first and may delete just the one listed file that lies
 * in a picker's folder. clearFiles then has to empty those folders and remove the fetched PDFs,
 * while the files elsewhere outlast both.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: { fs: { dirs: { PictureDir: '/storage/emulated/0/Android/data/app/files/Pictures' } } },
}));
const { clearFiles, discardFiles } = jest.requireActual<typeof import('.')>('.');

/**
 * Ten times four hexadecimal digits make the forty that the pattern for a fetched PDF asks for.
 */
const pdf = `${'0af3'.repeat(10)}.pdf`;
const put = (...path: string[]) => {
  const file = new File(...path);
  new Directory(file.parentDirectory).create({ intermediates: true, idempotent: true });
  file.create({ overwrite: true });
  return file;
};
const systems = {
  android: {
    left: [
      [Paths.cache.uri, 'react-native-image-crop-picker/a.jpg'],
      [Paths.cache.uri, 'DocumentPicker/a.pdf'],
      ['file:///storage/emulated/0/Android/data/app/files/Pictures/a.jpg'],
      ['file:///storage/emulated/0/Android/data/app/cache/temp/a.jpg'],
    ],
    own: ['file:///storage/emulated/0/Pictures/a.jpg'], // the gallery
  },
  ios: {
    left: [
      [Paths.cache.uri, '../../tmp/react-native-image-crop-picker/a.jpg'],
      [Paths.cache.uri, '../../tmp/app-Inbox/report.pdf'],
      [Paths.cache.uri, 'DocumentPicker/a.pdf'],
    ],
    own: [Paths.cache.uri, '../../tmp/other/a.jpg'],
  },
};

test.each(['android', 'ios'] as const)('%s: nothing picked stays, and nothing else goes', (system) => {
  Platform.OS = system;
  const { left, own } = systems[system];
  const files = left.map((path) => put(...path));
  const others = [put(...own), put(Paths.cache.uri, 'policy.pdf')];
  const [first] = files;
  // The others are handed over as picked too, so they stay because of where they lie, not because
  // nobody named them.
  discardFiles([{ path: first?.uri ?? '', mime: 'image/jpeg' }, ...others.map(({ uri }) => ({ path: uri, mime: '' }))]);
  const gone = [...files, ...others].filter(({ exists }) => !exists);
  expect(gone.map(({ uri }) => uri)).toEqual([first?.uri]);

  const fetched = [put(Paths.cache.uri, pdf), put(Paths.cache.uri, `${pdf}.tmp`)];
  clearFiles();
  expect([...files, ...fetched].filter(({ exists }) => exists)).toHaveLength(0);
  expect(others.every(({ exists }) => exists)).toBe(true);
});
