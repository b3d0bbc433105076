import type { EntityRecord } from '../../../common/entities/record';
import {
  angleOf,
  dotOf,
  headingOfNearest,
  isJump,
  itemWidth,
  layOut,
  metresOf,
  type Point,
  rangesOf,
  swiped,
} from './geometry';

const here = { latitude: 24.86, longitude: 67 };
const WIDTH = 360; // ten points a degree
const frame = { width: WIDTH, height: 600 };

test.each([
  ['1.2 km', 1200],
  ['850 m', 850],
  ['1,250 m', 1250],
  ['', undefined],
  [undefined, undefined],
])('%s are %s metres', (text, metres) => expect(metresOf(text)).toBe(metres));

test.each([
  ['north', 0.1, 0, 1],
  ['north-east', 0.1, 0.1, 46],
  ['east', 0, 0.1, 90],
  ['south', -0.1, 0, 180],
  ['west', 0, -0.1, 270],
])('what lies to the %s stands at its angle', (_, north, east, angle) => {
  expect(angleOf(here, { latitude: here.latitude + north, longitude: here.longitude + east })).toBe(angle);
});

/** Where the left edge of a place is at a heading, as the animation reads it from the ranges. */
function leftEdge(angle: number, heading: number): number {
  const { inputRange, outputRange } = rangesOf(angle, WIDTH);
  const after = inputRange.findIndex((one) => one >= heading);
  const to = Math.max(1, after < 0 ? inputRange.length - 1 : after);
  const at = (list: number[], index: number) => list[index] as number;
  const share = (heading - at(inputRange, to - 1)) / (at(inputRange, to) - at(inputRange, to - 1));
  return at(outputRange, to - 1) + share * (at(outputRange, to) - at(outputRange, to - 1));
}

test.each([
  [100, 100, (WIDTH - itemWidth) / 2],
  [100, 82, WIDTH],
  [100, 118, -itemWidth],
  [10, 0, 280],
  [10, 28, -itemWidth],
  [10, 100, -itemWidth],
  [10, 351, WIDTH],
  [10, 359, 280],
  [350, 332, WIDTH],
])('a place at %d has its left edge, with the heading %d, at %d', (angle, heading, left) => {
  expect(leftEdge(angle, heading)).toBeCloseTo(left, 0);
});

const place = (entityId: number, degrees: number, distance: string | undefined, away = 0.01): EntityRecord => {
  const radians = (degrees * Math.PI) / 180;
  const at: Point = {
    latitude: here.latitude + Math.cos(radians) * away,
    longitude: here.longitude + Math.sin(radians) * away,
  };
  return {
    entityId,
    name: String(entityId),
    nearestBranchLatLong: `${at.latitude},${at.longitude}`,
    nearestBranchDistance: distance,
  };
};
const shape = (entities: EntityRecord[]) =>
  layOut(entities, here, frame).spots.map(({ places, bottom }) => [
    places.map((one) => one.entityId).join('+'),
    bottom,
  ]);

test.each<[string, EntityRecord[], [string, number][]]>([
  ['one place stands on top', [place(1, 90, '1 km')], [['1', 544]]],
  [
    'the nearest stands at the foot',
    [place(1, 90, '2 km'), place(2, 180, '500 m')],
    [
      ['1', 488],
      ['2', 0],
    ],
  ],
  [
    'neighbours join, and a third that is near the second',
    [place(1, 100, '1 km'), place(2, 101, '1 km'), place(3, 105, '1 km'), place(4, 111, '1 km')],
    [
      ['1+2+3', 544],
      ['4', 544],
    ],
  ],
  [
    'at unlike heights they don’t',
    [place(1, 100, '1 km'), place(2, 101, '3 km')],
    [
      ['1', 0],
      ['2', 488],
    ],
  ],
  [
    'nor across the north',
    [place(1, 358.5, '1 km'), place(2, 2, '1 km')],
    [
      ['2', 544],
      ['1', 544],
    ],
  ],
  ['one without coordinates is left out', [{ entityId: 1, name: '' }, place(2, 90, '1 km')], [['2', 544]]],
  [
    'one without a distance is placed by them',
    [place(1, 90, '1.1 km'), place(2, 0, undefined, 0.02)],
    [
      ['2', 488],
      ['1', 0],
    ],
  ],
])('%s', (_, entities, expected) => expect(shape(entities)).toEqual(expected));

test('the first look goes to the nearest place', () => {
  const far = place(1, 90, '2 km');
  expect(headingOfNearest([far, { entityId: 3, name: '' }, place(2, 180, '500 m')], here)).toBeCloseTo(180);
  expect(headingOfNearest([], here)).toBeUndefined();
});

test('the radar reaches beyond the farthest place, and keeps to its middle when that is here', () => {
  const { spots, scale } = layOut([place(1, 90, '1 km')], here, frame);
  const dot = dotOf(spots[0] as Point, here, scale);
  expect([dot.x, dot.y]).toEqual([expect.closeTo(40 / 1.5), expect.closeTo(0)]);
  expect(layOut([place(1, 90, '1 km', 0)], here, frame).scale).toBe(0);
});

test.each([
  [0, -WIDTH, 45, false],
  [0, -WIDTH / 4, 11.25, false],
  [10, WIDTH, 325, true],
  [350, -WIDTH, 35, true],
])('from %d a swipe of %d leads to %d', (heading, dx, expected, jumps) => {
  const next = swiped(heading, dx, WIDTH);
  expect([next, isJump(heading, next)]).toEqual([expected, jumps]);
});
