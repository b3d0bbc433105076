import { parseQuery, type Query } from '../../../platform/network/query';

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const escapeHtml = (value: unknown) =>
  String(value ?? '').replace(/[&<>"']/g, (character) => entities[character] ?? '');

/** A page that posts a form as soon as it has loaded, and where it leads. */
export type AutoPost = { html: string; leadsTo: string };

export function autoPostPage(action: unknown, fields: Record<string, unknown>): AutoPost {
  // An address of another kind could run code in the page, which in a browser stands inside the app.
  const target = /^https?:\/\//i.test(String(action)) ? String(action) : 'about:blank';
  const inputs = Object.entries(fields).map(
    ([name, value]) => `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}">`,
  );
  // A field may be called "submit" and would stand in the way of the form's own function.
  const html = `<!DOCTYPE html><html><head><meta charset="utf-8"></head>
<body>
<form id="form" method="post" action="${escapeHtml(target)}">${inputs.join('')}</form>
<script>HTMLFormElement.prototype.submit.call(document.getElementById('form'))</script>
</body></html>`;
  return { html, leadsTo: target };
}

/** The query of an address; nothing when it is empty. */
export function readQuery(address: string): Query | undefined {
  const text = address.split('#')[0]?.split('?')[1];
  return text ? parseQuery(text) : undefined;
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
