/** A typed text without white space at its start, runs of white space and angle brackets, in this order. */
export const sanitize = (text: string | null | undefined): string =>
  (text ?? '')
    .trimStart()
    .replace(/\s{2,}/g, ' ')
    .replace(/[<>]/g, '');
