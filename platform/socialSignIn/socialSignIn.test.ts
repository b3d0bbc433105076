/*
 * Runs signInWithFacebook against a mocked Facebook module, for cancelling, missing tokens and a
 * late profile. Each row lays its answers over the defaults in mockAnswers, which the mocks read
 * only when called.
 */
import { Platform } from 'react-native';

/**
 * Jest moves the mock factories above this line and lets them use outer variables only when their
 * names begin with "mock".
 */
const mockAnswers = {
  isCancelled: false,
  token: null as string | null,
  profile: null as object | null,
  asked: null as object | null,
};
jest.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: {} }));
jest.mock('expo-apple-authentication', () => ({}));
jest.mock('../telemetry/facebook', () => ({
  facebook: {
    LoginManager: { logInWithPermissions: async () => ({ isCancelled: mockAnswers.isCancelled }) },
    AccessToken: { getCurrentAccessToken: async () => mockAnswers.token && { accessToken: mockAnswers.token } },
    Profile: { getCurrentProfile: async () => mockAnswers.profile },
    GraphRequest: class {
      constructor(
        _: string,
        { accessToken }: { accessToken?: string },
        tell: (error: unknown, result: unknown) => void,
      ) {
        // Answers while the request is being built, so start has nothing left to do.
        tell(accessToken ? null : 'No token', mockAnswers.asked);
      }
    },
    GraphRequestManager: class {
      addRequest = () => ({ start() {} });
    },
  },
}));
const { signInWithFacebook } = jest.requireActual<typeof import('.')>('.');

const profile = { userID: '7', name: 'Bilal' };
test.each([
  ['ios', 'nobody, for the customer cancelled it', { isCancelled: true }, null],
  ['ios', 'no token, for tracking was declined', { profile }, { id: '7', name: 'Bilal' }],
  ['ios', 'neither token nor user id', { profile: { name: 'Bilal' } }, 'No profile'],
  ['android', 'no token', { profile }, 'No access token'],
  ['android', 'a profile that is late', { token: 't', asked: { id: '7', email: 'b@example.com' } }, { id: '7' }],
] as const)('Facebook on %s gives %s', async (system, _, answers, expected) => {
  Platform.OS = system;
  // The defaults come first, so no answer of an earlier row lingers.
  Object.assign(mockAnswers, { isCancelled: false, token: null, profile: null, asked: null }, answers);
  // A rejection becomes its message, so a text in the last column stands for an expected error.
  const account = await signInWithFacebook([]).catch((error: Error) => error.message);
  if (typeof expected === 'string') expect(account).toBe(expected);
  else expect(account).toEqual(expected && expect.objectContaining(expected));
});
