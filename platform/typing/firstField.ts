import { useRef } from 'react';
import { Platform, type TextInput } from 'react-native';

/** Android shows no keyboard for a window that has only just come. */
const KEYBOARD_AFTER = 150;

/** For the first field of a dialog: it has the focus, and a phone its keyboard. The dialog gets `onShow`. */
export function useFirstField() {
  const input = useRef<TextInput>(null);
  const isLate = Platform.OS === 'android';
  return {
    onShow: isLate ? () => void setTimeout(() => input.current?.focus(), KEYBOARD_AFTER) : undefined,
    field: {
      autoFocus: !isLate, // a field that has the focus already is given no keyboard later
      innerRef: (shown: TextInput) => {
        input.current = shown;
      },
    },
  };
}
