// The first run on a machine translates each package as a test reaches it, which takes longer than any app's answer.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 20_000 });
// A busy machine lets tests fail by the clock. scripts/test.ts lists those that needed their second try.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
