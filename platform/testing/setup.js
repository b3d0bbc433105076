// Native modules with no JavaScript stand-in of their own.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// The package brings its own mock, as the storage above does.
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
// This mock is an ES module with all its parts in the default export, so that export has to take
// the module's place.
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('expo-font', () => ({ isLoaded: () => true, loadAsync: async () => {} })); // icons render at once
// Under test a modal never tells that it has gone, and the next one would wait.
jest.mock('../dialog/useTurn', () => ({ useTurn: (visible) => ({ visible }) }));
jest.mock('../telemetry', () => require('../telemetry/index.web')); // tests read what was sent from window.__telemetry
// Permission is granted and a token is there, so code that registers for messages runs to its end.
// No notification has opened the app. A test that needs another answer can change these mock
// functions.
jest.mock('../messaging', () => ({
  getPermission: jest.fn(async () => 'authorized'),
  requestPermission: jest.fn(async () => 'authorized'),
  getToken: jest.fn(async () => 'test-token'),
  deleteToken: jest.fn(async () => {}),
  getInitialNotificationData: jest.fn(async () => null),
}));
jest.mock('../device/tracking', () => ({
  getTrackingStatus: jest.fn(async () => 'unavailable'),
  requestTracking: jest.fn(async () => 'unavailable'),
}));
// Keeps secrets in memory, so what a test stores can be read back, and a missing key gives null.
// The map is made inside the factory because Jest lifts `jest.mock` above the file's other code.
// It lasts as long as the mocked module, so one test's secrets can meet the next test of the same
// file.
jest.mock('../storage/secureStore', () => {
  const secrets = new Map();
  return {
    forgetEarlierInstallation: jest.fn(),
    getSecret: jest.fn(async (key) => secrets.get(key) ?? null),
    setSecret: jest.fn(async (key, value) => void secrets.set(key, value)),
    deleteSecret: jest.fn(async (key) => void secrets.delete(key)),
  };
});
// The error class is the real one, so that `instanceof` still holds in code that tells its errors
// apart. The sensor is there and accepts at once.
jest.mock('../device/biometrics', () => {
  const { BiometricError } = jest.requireActual('../device/biometrics/types');
  return { BiometricError, isSensorAvailable: jest.fn(async () => true), authenticate: jest.fn(async () => true) };
});
// Each sign-in succeeds with the first sample account of its service. The samples are loaded
// inside the factory, which may run before anything else in this file.
jest.mock('../socialSignIn', () => {
  const { sampleAccounts } = jest.requireActual('../socialSignIn/socialSignIn.samples');
  return {
    signInWithFacebook: jest.fn(async () => sampleAccounts.facebook[0]),
    signInWithGoogle: jest.fn(async () => sampleAccounts.google[0]),
    signInWithApple: jest.fn(async () => sampleAccounts.apple[0]),
    isAppleAvailable: jest.fn(() => true),
    signOutOfFacebook: jest.fn(async () => {}),
    signOutOfGoogle: jest.fn(async () => {}),
  };
});
// A string takes the component's place: React renders it as a plain element of that name, which
// tests can find, with its props.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// `__esModule` makes a default import get `default` itself and not the whole object.
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker' }));
jest.mock('react-native-pdf', () => ({ __esModule: true, default: 'PdfView' }));
// As if the customer closed each picker without choosing: null for the one photo, empty lists for
// the others.
jest.mock('../device/filePicker', () => ({
  sheetGone: jest.fn(async () => {}),
  takePhoto: jest.fn(async () => null),
  pickImages: jest.fn(async () => []),
  pickPdfs: jest.fn(async () => []),
}));
jest.mock('../network/formFile', () => require('../network/formFile/index.web')); // the stand-in reads a standard form
jest.mock('../device/pickedFiles', () => ({ discardFiles: jest.fn(), clearFiles: jest.fn() }));
// The module itself is the string here; without `__esModule` a default import gets it whole.
jest.mock('lottie-react-native', () => 'LottieView');
jest.mock('../CodeCamera', () => ({ CodeCamera: 'CodeCamera' }));
// Speech is unavailable by default. `listen` still gives back a function, so that a caller can
// stop it.
jest.mock('../device/speech', () => ({ canListen: jest.fn(() => false), listen: jest.fn(() => () => {}) }));
jest.mock('../Panorama', () => ({ Panorama: 'Panorama' }));
