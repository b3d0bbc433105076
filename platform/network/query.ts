type QueryValue = string | number | boolean | null | undefined | (string | number | boolean)[];
export type QueryParams = Record<string, QueryValue>;

const encode = (text: unknown) =>
  encodeURIComponent(String(text)).replace(/[!'()*]/g, (c) => `%${c.charCodeAt(0).toString(16).toUpperCase()}`);

/** Sorted by name; lists are bracketed, null is a name alone, undefined is left out. */
export function queryText(params: QueryParams): string {
  const pairs: string[] = [];
  for (const name of Object.keys(params).sort()) {
    const value = params[name];
    if (value === undefined) continue;
    if (value === null) pairs.push(encode(name));
    else if (Array.isArray(value)) for (const element of value) pairs.push(`${encode(name)}[]=${encode(element)}`);
    else pairs.push(`${encode(name)}=${encode(value)}`);
  }
  return pairs.join('&');
}

type ParsedValue = string | null | (string | null)[];
export type Query = Record<string, ParsedValue>;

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
  const values = new Map<string, ParsedValue>();
  for (const pair of text.split('&').filter(Boolean)) {
    const [name = '', ...rest] = pair.split('=');
    const key = decode(name);
    const value = rest.length ? decode(rest.join('=')) : null;
    const known = values.get(key);
    if (Array.isArray(known)) known.push(value);
    else values.set(key, known === undefined ? value : [known, value]);
  }
  return Object.fromEntries(values);
}
