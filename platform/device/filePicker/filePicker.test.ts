/*
 * Takes a photo through a faked file input while the cropper's module fails to load.
 */
import { takePhoto } from './index.web';

// The throw makes the dynamic import reject.
jest.mock('./cropPhoto.web', () => {
  throw new Error('The network is gone');
});

test('a photo is kept whole when the cropper cannot be loaded', async () => {
  const photo = Object.assign(new Blob(['pixels'], { type: 'image/jpeg' }), { name: 'card.jpg' });
  // A click answers at once, as if the file had been chosen.
  const input = { files: [photo], onchange: () => {}, remove() {}, click: () => input.onchange() };
  URL.createObjectURL = () => 'blob:1';
  Object.assign(globalThis, { document: { createElement: () => input, body: { append() {} } } });
  expect(await takePhoto({ width: 4, height: 5 })).toMatchObject({ filename: 'card.jpg', file: photo });
});
