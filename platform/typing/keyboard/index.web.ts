import type { KeyboardHandlers } from './types';

// Browser bars that come and go take less height than any keyboard.
const LEAST_KEYBOARD_HEIGHT = 120;

const isTextField = (element: Element | null): boolean =>
  element instanceof HTMLTextAreaElement ||
  (element instanceof HTMLInputElement && !['button', 'checkbox', 'radio', 'range', 'submit'].includes(element.type));

/** A browser doesn't report its keyboard: it is taken as shown while the view is shorter and a text field has focus. */
export function onKeyboard({ shown, hidden }: KeyboardHandlers): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  // Multiplied by the scale, or zooming in with two fingers would look like a keyboard.
  const size = () => ({ width: Math.round(view.width * view.scale), height: view.height * view.scale });
  let isShown = false;
  let full = size();
  const check = () => {
    const current = size();
    if (current.width !== full.width || current.height > full.height) full = current;
    const isShorter = full.height - current.height > LEAST_KEYBOARD_HEIGHT;
    const now = isShorter && (isShown || isTextField(document.activeElement));
    if (now === isShown) return;
    isShown = now;
    (now ? shown : hidden)?.();
  };
  view.addEventListener('resize', check);
  return () => view.removeEventListener('resize', check);
}
