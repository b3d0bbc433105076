const handlers: { ask: () => boolean }[] = [];

function onKeyDown(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  if ([...handlers].reverse().some(({ ask }) => ask())) event.preventDefault();
}

/** Escape stands for a phone's back key. The handler registered last is asked first; the first true ends the round. */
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
