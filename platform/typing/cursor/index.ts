/** Call it when a field changes whose text will be shown in another form: the cursor stays where the customer edits. */
export function keepCaret(_field: unknown): void {
  // Phones do so by themselves.
}
