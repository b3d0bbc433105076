/**
 * Builds the strings that the pictures are made of: the SVG document, a gradient that runs
 * downwards unless `slant` tilts it, and escaped text.
 */
export const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice">${body}</svg>`;

export const fade = (id: string, from: string, to: string, slant = 0) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${slant}" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * The ampersand goes first, or the one in a fresh `&lt;` would be escaped again.
 */
export const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
