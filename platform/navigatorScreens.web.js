/** What the stack navigator uses of react-native-screens; metro.config.js leads it here. */
export { default as Screen } from 'react-native-screens/lib/module/components/Screen';
export { default as ScreenContainer } from 'react-native-screens/lib/module/components/ScreenContainer';
