/**
 * Facebook's library, when the build has an app id. Without one merely loading it ends the app on Android: its event
 * logger starts at once and throws in native code.
 */
export const facebook = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID
  ? (require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next'))
  : null;
