/*
 * Checks the heading worked out from a device's angles, and the filter that drops small changes.
 */
import { byDegrees, headingOf } from './headingMath';

test.each([
  ['upright, the camera to the north', 0, 90, 0, 0],
  ['upright, turned to the right', 270, 90, 0, 90],
  ['upright, turned to the left', 90, 90, 0, 270],
  ['leaning back', 180, 60, 0, 180],
  ['on its side', 0, 0, -90, 90],
  ['flat on a table', 300, 0, 0, 60],
])('a phone %s', (_, alpha, beta, gamma, heading) => {
  expect(headingOf(alpha, beta, gamma)).toBeCloseTo(heading, 3);
});

// 10.5 and 9.2 lie within a degree of 10, 11.9 within one of the 11.1 told last.
test('a trembling hand is no turn', () => {
  const told: number[] = [];
  const tell = byDegrees((degrees) => told.push(degrees));
  for (const degrees of [10, 10.5, 9.2, 11.1, 11.9, 350]) tell(degrees);
  expect(told).toEqual([10, 11.1, 350]);
});
