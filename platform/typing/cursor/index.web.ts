const signs = (text: string) => text.match(/[\p{L}\p{N}]/gu)?.length ?? 0;

/** A browser puts the cursor at the end of a text that was set, and the next key would change the wrong sign. */
export function keepCaret(field: unknown): void {
  const input = field as HTMLInputElement | null;
  const at = input?.selectionStart;
  if (!input || typeof at !== 'number' || at === input.value.length) return;
  const typed = input.value;
  const before = signs(typed.slice(0, at));
  // React sets the text before the event ends.
  queueMicrotask(() => {
    const { value } = input;
    if (value === typed) return;
    let place = 0;
    while (place < value.length && signs(value.slice(0, place)) < before) place += 1;
    input.setSelectionRange(place, place);
  });
}
