const NativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

/** Tells a walk of what nobody caught: Jest alone would let it go on, and not say how far it had come. */
module.exports = class extends NativeEnvironment {
  handleTestEvent({ name, error }) {
    if (name === 'error') this.global.process.emit('uncaughtException', error);
  }
};
