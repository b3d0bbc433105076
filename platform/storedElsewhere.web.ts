/**
 * Calls the listener when another page of the same origin changes this key; the browser sends no
 * such event to the page that wrote.
 */
export function onStoredElsewhere(key: string, listener: () => void): void {
  window.addEventListener('storage', (event) => event.key === key && listener());
}
