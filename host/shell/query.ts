type Value = string | null | (string | null)[];
export type Query = Record<string, Value>;

function decode(text: string): string {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** The parameters of an address's query: a repeated name gives a list, a name without "=" null. */
export function parseQuery(text: string): Query {
  const values = new Map<string, Value>();
  for (const pair of text.split('&').filter(Boolean)) {
    const [name = '', ...rest] = pair.split('=');
    const key = decode(name);
    const value = rest.length ? decode(rest.join('=')) : null;
    const known = values.get(key);
    values.set(key, known === undefined ? value : [known, value].flat());
  }
  return Object.fromEntries(values);
}
