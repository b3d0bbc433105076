/*
 * Names the modal around a frame after the first heading inside it, or after the frame itself.
 */
import type { View } from 'react-native';

let count = 0;

export function nameDialog(frame: View | null): void {
  const element = frame as unknown as HTMLElement | null;
  const name = element?.querySelector('[role="heading"]') ?? element;
  // React calls the ref with null on unmounting, when nothing is left to name.
  if (!name) return;
  count += 1;
  name.id ||= `dialog-name-${count}`;
  element?.closest('[aria-modal]')?.setAttribute('aria-labelledby', name.id);
}
