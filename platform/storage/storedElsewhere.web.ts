export function onStoredElsewhere(key: string, listener: () => void): () => void {
  const hear = (event: StorageEvent) => void (event.key === key && listener());
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
