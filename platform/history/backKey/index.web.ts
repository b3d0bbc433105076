const handlers: { ask: () => boolean }[] = [];

/** Asks as a phone's back key does: the handler registered last first, until one returns true. */
export const askBackKey = (): boolean => [...handlers].reverse().some(({ ask }) => ask());

const stop = (event: Event) => event.stopPropagation();

function onKeyDown(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented || !askBackKey()) return;
  event.preventDefault();
  window.addEventListener('keyup', stop, { capture: true, once: true }); // it would close the next modal too
}

/** Escape stands for a phone's back key. */
export function onBackKey(handler: () => boolean): () => void {
  const entry = { ask: handler };
  if (handlers.length === 0) window.addEventListener('keydown', onKeyDown);
  handlers.push(entry);
  return () => {
    const index = handlers.indexOf(entry);
    if (index >= 0) handlers.splice(index, 1);
    if (handlers.length === 0) window.removeEventListener('keydown', onKeyDown);
  };
}
