import * as biometrics from './device/biometrics/index.web';
import * as social from './socialSignIn/index.web';

// Each dialog is answered with its first button.
jest.mock('./dialog/showDialog.web', () => ({
  showDialog: async ({ actions }: { actions: { value: unknown }[] }) => actions[0]?.value,
}));

const signIns = {
  // Wrapped, for these two take arguments; the others are called as they are.
  fingerprint: () => biometrics.authenticate({ title: '' }),
  facebook: () => social.signInWithFacebook([]),
  google: social.signInWithGoogle,
  apple: social.signInWithApple,
};

test.each(Object.entries(signIns))('%s lets somebody in only where the app is tried', async (_, signIn) => {
  // The modules are loaded once, before either half, so the flag has to be read at each call for
  // both halves to pass.
  delete process.env.EXPO_PUBLIC_TRIAL;
  expect(await biometrics.isSensorAvailable()).toBe(false);
  // A rejection and an empty result count alike: nobody was let in.
  expect(await signIn().catch(() => null)).toBeNull();
  process.env.EXPO_PUBLIC_TRIAL = '1';
  expect(await signIn()).toBeTruthy();
});
