const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const escapeHtml = (value: unknown) =>
  String(value ?? '').replace(/[&<>"']/g, (character) => entities[character] ?? '');

/** A page that posts a form as soon as it has loaded. */
export function autoPostPage(action: unknown, fields: Record<string, unknown>): string {
  const inputs = Object.entries(fields).map(
    ([name, value]) => `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}">`,
  );
  // A field may be called "submit" and would stand in the way of the form's own function.
  return `<!DOCTYPE html><html><head><meta charset="utf-8"></head>
<body onload="HTMLFormElement.prototype.submit.call(document.getElementById('form'))">
<form id="form" method="post" action="${escapeHtml(action)}">${inputs.join('')}</form>
</body></html>`;
}

type QueryValue = string | null | (string | null)[];
export type Query = Record<string, QueryValue>;

function decode(text: string): string {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** The query of an address; nothing when it is empty. */
export function readQuery(address: string): Query | undefined {
  const text = address.split('#')[0]?.split('?')[1];
  if (!text) return;
  const query: Query = {};
  for (const pair of text.split('&').filter(Boolean)) {
    const [name = '', ...rest] = pair.split('=');
    const value = rest.length ? decode(rest.join('=')) : null;
    const key = decode(name);
    const known = Object.hasOwn(query, key) ? query[key] : undefined;
    query[key] = known === undefined ? value : [known, value].flat();
  }
  return query;
}

/** Whether an address is that of a page, whatever its query. */
export function isPage(address: string, page: unknown): boolean {
  try {
    const [one, other] = [new URL(address), new URL(String(page))];
    return one.origin === other.origin && one.pathname === other.pathname;
  } catch {
    return false;
  }
}
