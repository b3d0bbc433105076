// The walks run the files that a phone gets, those of one system at a time.
const system = process.env.WALKS_SYSTEM ?? 'android';
const preset = require(`jest-expo/${system}/jest-preset`);

module.exports = {
  ...preset,
  rootDir: '..',
  testMatch: ['<rootDir>/walks/*.walk.ts'],
  setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup', '<rootDir>/walks/phone/setup.ts'],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // Like Metro, and unlike Jest by itself, this finds the system's own file through a package's exports.
    '^(@react-native-firebase/app/dist/module/internal/.*)$': '<rootDir>/node_modules/$1',
  },
  transformIgnorePatterns: ['/node_modules/@babel/'],
  testEnvironment: require.resolve('./support/environment.js'),
  testTimeout: 180_000,
};
