/*
 * Wraps a title and a body in a complete HTML document with its styles built in, so a page needs
 * no separate stylesheet. The pages supply only their content and use the class names defined
 * here.
 */
import { html, raw } from 'hono/html';

/**
 * The order of the rules matters at the end: `.easypay` and `.jazzcash` weigh as much as `.brand`,
 * so they change its background only because they come later.
 */
const style = `
:root{color-scheme:light;--ink:#1d2b36;--quiet:#5b6b78;--line:#dbe2e8;--accent:#0f5e8c}
*{box-sizing:border-box}body{margin:0;background:#f4f6f8;color:var(--ink);font:16px/1.5 system-ui,sans-serif}
main{max-width:60rem;margin:0 auto;padding:1.5rem 1rem 4rem}h1{font-size:1.6rem;margin:.5rem 0}h2{font-size:1.15rem;margin:2rem 0 .5rem}
p{margin:.5rem 0}.note{color:var(--quiet);font-size:.9rem}
.scroll{overflow-x:auto;background:#fff;border:1px solid var(--line);border-radius:12px}
table{border-collapse:collapse;width:100%}th,td{text-align:left;padding:.55rem .8rem;border-top:1px solid var(--line);vertical-align:top}
thead th{border:0;color:var(--quiet);font-size:.85rem;font-weight:600}code{font:.95em ui-monospace,monospace;white-space:nowrap}
.pin{font-size:1.25rem;font-weight:700;letter-spacing:.12em}
button{font:inherit;font-weight:600;padding:.55rem 1.2rem;border:0;border-radius:10px;background:var(--accent);color:#fff;cursor:pointer}
button.plain{background:#fff;color:var(--ink);box-shadow:inset 0 0 0 1px var(--line)}button:focus-visible{outline:3px solid #f2b84b}
.controls{display:flex;flex-wrap:wrap;gap:.6rem;align-items:end}.controls label{display:grid;font-size:.85rem;color:var(--quiet)}
input,select,textarea{font:inherit;padding:.5rem;border:1px solid #9aa8b3;border-radius:8px;background:#fff;color:var(--ink);max-width:100%}
.controls .wide{flex:1 1 20rem}.wide textarea{font:.85rem ui-monospace,monospace}li{margin:.35rem 0}a{color:var(--accent)}
.codes{display:flex;flex-wrap:wrap;gap:1rem}figure{margin:0;max-width:11rem;font-size:.85rem}figure svg{width:100%;border-radius:8px}
.pay{max-width:26rem;text-align:center}.pay form{display:grid;gap:.7rem;margin:1.5rem 0}.pay button{padding:.9rem}
.brand{font-size:1.4rem;font-weight:700;color:#fff;border-radius:12px;padding:1rem;background:var(--accent)}
.easypay{background:#1c7a3d}.jazzcash{background:#a3242c}.amount{font-size:2.2rem;font-weight:700}`;

/**
 * The `html` helper escapes plain strings, so a title with signs such as < shows as written. A
 * body must itself be made with `html`, or its tags would appear as text. `raw` skips the escaping
 * for the styles, which is fit for this fixed text but not for values from a request.
 */
export const page = (title: string, body: unknown) => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        ${raw(style)}
      </style>
    </head>
    <body>
      ${body}
    </body>
  </html>`;
