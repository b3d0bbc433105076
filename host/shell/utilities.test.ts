import {
  convertToUrlString,
  generateKey,
  getDocumentType,
  hexToRgb,
  mapKeys,
  mergeDeep,
  nearByLocation,
} from './utilities';

test('settings combine one level deep, in place', () => {
  const target = { a: [1], b: { x: 1, y: { z: 1 } }, c: 1 };
  expect(mergeDeep(target, { a: [2], b: { y: { w: 2 } }, c: undefined })).toBe(target);
  expect(target).toEqual({ a: [1, 2], b: { x: 1, y: { w: 2 } }, c: 1 });
});

test.each([
  ['claim.PDF', 'pdf'],
  ['scan.JPG', 'images'],
  ['letter.doc', false],
  ['photo.jpeg', 'images'],
])('%s is %s', (name, type) => expect(getDocumentType(name)).toBe(type));

test('texts and keys', () => {
  expect(generateKey({ cnic: '123', type: 'islamic' })).toBe('cnic:123|type:islamic');
  expect(hexToRgb('#007d8a', 50)).toBe('rgba(0,125,138,0.5)');
  expect(convertToUrlString('Car / Bike É')).toBe('car--bike-%C3%A9');
  expect(mapKeys({ a: 1, b: 2 }, (key, _, index) => (index ? '' : `${key}0`))).toEqual({ a0: 1, b: 2 });
});

test('of equally near places the last one counts', () => {
  const places = [1, -1, 5].map((latitude) => ({ latitude, longitude: 0 }));
  expect(nearByLocation({ latitude: 0, longitude: 0 }, places)).toBe(places[1]);
  expect(nearByLocation({ latitude: 0, longitude: 0 }, [])).toEqual({});
});
