import type { OfficeBranch } from '../branches';
import { boundingRegion, isInCity, overviewOf } from './region';

const branch = (locationCity: string, branchLat = 0, branchLong = 0): OfficeBranch => ({
  branchId: '1',
  branchName: '',
  branchAddress: '',
  locationCity,
  branchLat,
  branchLong,
});

test.each([
  ['Mirpur Khas', 'Mirpur-Khas', true],
  ['Mirpur Khas', 'Mirpur Khas', true],
  ["Dera Isma'il Khan", 'Dera-Ismail-Khan', true],
  ['Karachi ', 'Karachi', true],
  ['Karachi', 'Karachi-', true],
  ['Karachi', 'karachi', false],
  ['Karachi', 'Lahore', false],
])('a branch in %s and the link to %s: %s', (locationCity, city, expected) => {
  expect(isInCity(branch(locationCity), city)).toBe(expected);
});

test('the map looks at all places, closely at a single one, and nowhere without a position', () => {
  expect(
    boundingRegion([
      { latitude: 24, longitude: 68 },
      { latitude: 26, longitude: 67 },
    ]),
  ).toEqual({ latitude: 25, longitude: 67.5, latitudeDelta: 2, longitudeDelta: 1 });
  const placed = branch('Lahore', 31.5, 74.3);
  expect(overviewOf([branch('Lahore'), placed])).toMatchObject({ latitude: 31.5, longitude: 74.3, zoom: 20 });
  expect(overviewOf([branch('Lahore')])).toBeNull();
});
