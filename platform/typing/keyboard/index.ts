import { Keyboard } from 'react-native';
import type { KeyboardHandlers } from './types';

/** Reports the on-screen keyboard once it has come or gone; returns the function that stops it. */
export function onKeyboard({ shown, hidden }: KeyboardHandlers): () => void {
  const subscriptions = [
    shown && Keyboard.addListener('keyboardDidShow', () => shown()),
    hidden && Keyboard.addListener('keyboardDidHide', () => hidden()),
  ];
  return () => {
    for (const subscription of subscriptions) subscription?.remove();
  };
}
