/**
 * Passes on the browser's storage events; one without a key, as after a clear, is skipped, and the
 * returned function ends the listening.
 */
export function onAnyStoredElsewhere(listener: (key: string, value: string | null) => void): () => void {
  const hear = ({ key, newValue }: StorageEvent) => void (key !== null && listener(key, newValue));
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}

export const onStoredElsewhere = (key: string, listener: () => void): (() => void) =>
  onAnyStoredElsewhere((changed) => void (changed === key && listener()));
