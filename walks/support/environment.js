const NativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

/**
 * Passes errors that nobody caught on to the walk. Jest alone would let the walk go on, and not say how far it had
 * come.
 */
module.exports = class extends NativeEnvironment {
  handleTestEvent({ name, error }) {
    if (name === 'error') this.global.process.emit('uncaughtException', error);
  }
};
