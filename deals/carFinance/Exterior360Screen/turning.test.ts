/*
 * Checks how drags become steps and how frames wrap.
 */
import { frameBeside, stepOf } from './turning';

// One picture's share is 360 / 36 = 10; `+ 0` makes -0 a 0, which `toBe` tells apart.
test.each([
  [0, 0],
  [2, -1], // a short drag to the right
  [-9, 0],
  [-10, 1],
  [-300, 1],
])('a drag by %d turns by %d frames', (dx, step) => expect(stepOf(dx, 360, 36) + 0).toBe(step));

test('frames go around, also a single one', () => {
  expect([frameBeside(0, -1, 36), frameBeside(35, 1, 36), frameBeside(0, 1, 1), frameBeside(0, -1, 1)]).toEqual([
    35, 0, 0, 0,
  ]);
});
