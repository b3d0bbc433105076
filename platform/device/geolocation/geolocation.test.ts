/*
 * Checks how location permissions become one of four kinds of access, and how a position is
 * awaited, on a phone and in a browser. The phone tests replace expo-location with mocks; the
 * browser ones put a fake `navigator` in place, built by `setUp`.
 */
import * as Location from 'expo-location';
import * as phone from '.';
import * as browser from './index.web';

jest.mock('expo-location', () => ({
  Accuracy: { High: 4, Balanced: 3 },
  getForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
}));

// `canAskAgain` alone tells denied from blocked.
test.each([
  [{ status: 'granted', granted: true, canAskAgain: true }, 'granted'],
  [{ status: 'undetermined', granted: false, canAskAgain: true }, 'prompt'],
  [{ status: 'denied', granted: false, canAskAgain: true }, 'denied'],
  [{ status: 'denied', granted: false, canAskAgain: false }, 'blocked'],
])('a phone answering %j has the access %s', async (answer, access) => {
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(answer as never);
  expect(await phone.getLocationAccess(false)).toBe(access);
});

test('a position that never comes fails in time, one known lately will do', async () => {
  const fix = { coords: { latitude: 24.8, longitude: 67 } };
  // This promise never settles, so only the timeout can end the wait.
  jest.mocked(Location.getCurrentPositionAsync).mockReturnValue(new Promise(() => {}));
  jest.mocked(Location.getLastKnownPositionAsync).mockResolvedValue(fix as never);
  // A last known position is on offer here too, but without `maximumAge` the call still fails.
  await expect(phone.getCurrentPosition({ timeout: 20 })).rejects.toThrow('in time');
  expect(await phone.getCurrentPosition({ timeout: 20, maximumAge: 10_000 })).toBe(fix);
});

describe('in a browser', () => {
  const PERMISSION_DENIED = 1;
  type Fail = (error: { code: number; PERMISSION_DENIED: number }) => void;

  /** Its state before the question, the error of the position that is asked for, its state afterwards. */
  const setUp = (before: string, code?: number, after = before) => {
    const permission = { state: before, addEventListener: () => {} };
    const getCurrentPosition = jest.fn((found: () => void, fail: Fail) => {
      // The state changes before either callback runs, so code that reads it afterwards sees the
      // customer's answer.
      permission.state = after;
      if (code) fail({ code, PERMISSION_DENIED });
      else found();
    });
    const navigator = { permissions: { query: async () => permission }, geolocation: { getCurrentPosition } };
    // Configurable, because each test defines `navigator` anew.
    Object.defineProperty(globalThis, 'navigator', { value: navigator, configurable: true });
    return getCurrentPosition;
  };

  // The last column counts the position requests: none when the state is already settled, one for
  // a prompt. Error 1 with the state still at prompt stays a prompt, and error 2, which is no
  // denial, leaves the access granted.
  test.each([
    ['granted', undefined, 'granted', 'granted', 0],
    ['denied', undefined, 'denied', 'blocked', 0],
    ['prompt', undefined, 'granted', 'granted', 1],
    ['prompt', 1, 'denied', 'blocked', 1],
    ['prompt', 1, 'prompt', 'prompt', 1],
    ['prompt', 2, 'granted', 'granted', 1],
  ])('%s, then error %s and %s, is the access %s', async (before, code, after, access, asked) => {
    const getCurrentPosition = setUp(before, code, after);
    expect(await browser.getLocationAccess(true)).toBe(access);
    expect(getCurrentPosition).toHaveBeenCalledTimes(asked);
  });

  test('looking asks nothing', async () => {
    // With false the state is only read, so no question appears.
    const getCurrentPosition = setUp('prompt');
    expect(await browser.getLocationAccess(false)).toBe('prompt');
    expect(getCurrentPosition).not.toHaveBeenCalled();
  });
});
