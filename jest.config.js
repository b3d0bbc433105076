module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{host,deals,platform,sandbox}/**/*.test.ts?(x)'],
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/platform/testing/setup.js'],
  setupFilesAfterEnv: ['<rootDir>/platform/testing/waits.js'],
  testTimeout: 30_000,
  // Many packages are ES modules only, so every package goes through Babel (cached after the first run).
  transformIgnorePatterns: ['/node_modules/@babel/'],
};
