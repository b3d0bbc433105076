/*
 * Checks the arithmetic that drags and enlarges a picture, without any rendering. Offsets count
 * from the middle of a 400 by 800 frame, whereas touches arrive in page coordinates, which is why
 * `moved` also needs that middle.
 */
import { fingersOf, kept, moved, WHOLE, type Zoom, zoomAt } from './zoom';

const frame = { width: 400, height: 800 };
const middle = { x: 200, y: 400 };
const touch = (pageX: number, pageY: number) => ({ pageX, pageY });

test('what lies between the fingers stays between them', () => {
  const before = fingersOf([touch(250, 500), touch(350, 500)]);
  const now = fingersOf([touch(200, 520), touch(400, 520)]);
  // The fingers spread from 100 to 200 apart while their middle drops by 20, so the scale becomes
  // 2 and the offset (-100, -80).
  const zoom = moved(WHOLE, before, now, middle);
  expect(zoom.scale).toBe(2);
  // The point 100 to the right of the middle and 100 below it, as it lay in the whole picture.
  expect([100 * 2 + zoom.x, 100 * 2 + zoom.y]).toEqual([now.x - middle.x, now.y - middle.y]);
  expect(moved(zoom, now, fingersOf([touch(0, 0)]), middle)).toBe(zoom);
});

test.each<[string, Zoom, picture: { width: number; height: number }, Zoom]>([
  ['a whole picture', { scale: 1, x: 30, y: -40 }, { width: 800, height: 400 }, WHOLE],
  [
    'a wide one, no higher than its frame',
    { scale: 2, x: 900, y: 90 },
    { width: 800, height: 400 },
    { scale: 2, x: 200, y: 0 },
  ],
  ['a tall one', { scale: 3, x: -500, y: -900 }, { width: 200, height: 400 }, { scale: 3, x: -400, y: -800 }],
])('%s leaves no edge of its own in view', (_, zoom, picture, expected) => {
  // Clamping to a room of 0 can yield -0, which `toEqual` tells apart from 0, hence the `|| 0`.
  const { scale, x, y } = kept(zoom, frame, picture);
  expect({ scale, x: x || 0, y: y || 0 }).toEqual(expected);
});

test('a picture is never smaller than whole, nor nearer than three times', () => {
  expect(zoomAt(WHOLE, 0.2, middle).scale).toBe(1);
  expect(zoomAt({ ...WHOLE, scale: 2 }, 9, middle).scale).toBe(3);
});
