import { useRef } from 'react';
import { Platform, type TextInput } from 'react-native';

/** Android shows no keyboard for a field that gets the focus sooner after its dialog has opened. */
const KEYBOARD_AFTER = 150;

/** For the first field of a dialog: it has the focus, and a phone its keyboard. The dialog gets `onShow`. */
export function useFirstField() {
  const input = useRef<TextInput>(null);
  const isLate = Platform.OS === 'android';
  return {
    onShow: isLate ? () => void setTimeout(() => input.current?.focus(), KEYBOARD_AFTER) : undefined,
    field: {
      autoFocus: !isLate, // a field focused too early would get no keyboard afterwards either
      innerRef: (shown: TextInput) => {
        input.current = shown;
      },
    },
  };
}
