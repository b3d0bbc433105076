import { useEffect, useState } from 'react';
import { onKeyboard } from '../../platform/typing/keyboard';

/** For what makes room for the on-screen keyboard. */
export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => onKeyboard({ shown: () => setIsShown(true), hidden: () => setIsShown(false) }), []);
  return isShown;
}
