/** A formatted text without the signs that format it. */
export const plainText = (formatted: string): string =>
  formatted
    .replace(/!?\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/^ {0,3}#{1,6} +/gm, '')
    .replace(/(\*\*|__)(?=\S)(.+?)\1/g, '$2')
    .trim();
