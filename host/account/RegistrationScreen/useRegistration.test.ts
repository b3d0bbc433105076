import { isNewWayIn } from './useRegistration';

test.each([
  ['facebook', 'D', true],
  ['facebook', 'D,F', false],
  ['facebook', ['email', 'Facebook '], false],
  ['google', 'F', true],
  ['apple', 'D', true],
  ['D', 'D', false],
  ['D', 'G', true],
  ['D', '', false],
  ['D', undefined, false],
])('registering by %s a card that signs in by %j: new way in %s', (provider, subLoginType, expected) => {
  expect(isNewWayIn(provider, subLoginType)).toBe(expected);
});
