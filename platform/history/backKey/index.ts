import { BackHandler } from 'react-native';

/** The handler registered last is asked first; the first that returns true ends the round. */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
