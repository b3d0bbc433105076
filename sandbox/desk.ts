import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { type Bench, bodyOf, createBench, type Service } from './bench';
import { page } from './page';
import { startsPanel } from './starts';
import { type Switch, switchFault } from './switches';

const script = `
const post = (path, body) => fetch(path, {method: 'POST', headers: {'Content-Type': 'application/json'}, body: JSON.stringify(body)});
const refresh = async () => {
  const text = await (await fetch('/sandbox')).text().catch(() => '');
  const fresh = new DOMParser().parseFromString(text, 'text/html');
  for (const part of document.querySelectorAll('[data-live]')) {
    const next = fresh.getElementById(part.id);
    if (next && next.innerHTML !== part.innerHTML) part.innerHTML = next.innerHTML;
  }
};
setInterval(() => document.hidden || refresh().catch(() => {}), 2000);
document.getElementById('switch').addEventListener('submit', async (event) => {
  event.preventDefault();
  const {path, mode, times} = Object.fromEntries(new FormData(event.target));
  const answer = await post('/sandbox/switches', {path, mode, ...(times && {times: Number(times)})});
  document.getElementById('fault').textContent = answer.ok ? '' : (await answer.json()).error;
  refresh();
});
document.getElementById('start').addEventListener('submit', (event) => {
  event.target.action = '/root/' + event.target.root.value;
});
document.getElementById('expire').addEventListener('click', () => post('/sandbox/expire', {}));
document.getElementById('reset').addEventListener('click', async () => { await post('/sandbox/reset', {}); refresh(); });`;

const modeNames: Record<Switch['mode'], string> = {
  slow: 'answer slowly',
  fail: 'break the connection',
  lost: 'do the work, then break the connection',
  no: 'refuse (status N)',
  http400: 'refuse with HTTP 400',
  http500: 'fail with HTTP 500',
  answer: 'give a set answer',
  nulls: 'riddle the lists with nulls',
};

/** What only the stand-in has: the messages it "sent", its sample data, and faults on request. */
export function deskRoutes(bench: Bench, services: Service[]) {
  const app = new Hono();

  app.post('/switches', async (c) => {
    const wanted = (await bodyOf(c)) as unknown as Switch;
    const fault = switchFault(wanted);
    if (fault) return c.json({ error: fault }, 400);
    bench.switches.push(wanted);
    return c.json(bench.switches);
  });

  app.post('/reset', (c) => {
    Object.assign(bench, createBench());
    for (const service of services) service.reset();
    return c.json({ reset: true });
  });

  app.post('/expire', (c) => {
    for (const service of services) service.expire?.();
    return c.json({ expired: true });
  });

  app.get('/state', (c) => c.json(Object.assign({}, bench, ...services.map((one) => one.state?.()))));

  app.get('/', (c) =>
    c.html(
      page(
        'Messages and sample customers',
        html`<main>
          <h1>Behind the scenes</h1>
          <p class="note">The app runs on sample data. Messages that would go out by e-mail or SMS arrive here.</p>
          <h2>Messages</h2>
          <div class="scroll" id="outbox" data-live>
            <table>
              <thead><tr><th>To</th><th>PIN or subject</th><th>Time</th></tr></thead>
              <tbody>
                ${bench.outbox.map(
                  (one) =>
                    html`<tr><td>${one.to}</td>${one.pin ? html`<td class="pin">${one.pin}</td>` : html`<td>${one.subject}</td>`}<td>${one.at.slice(11, 19)} UTC</td></tr>`,
                )}
                ${bench.outbox.length ? '' : html`<tr><td colspan="3">No message yet.</td></tr>`}
              </tbody>
            </table>
          </div>
          ${services.map((one) => one.panel?.())}
          ${startsPanel()}
          <h2>Faults on request</h2>
          <form id="switch" class="controls">
            <label>Path begins with or matches <input name="path" required placeholder="/public/qv2/login" /></label>
            <label
              >The server shall
              <select name="mode">
                ${(['slow', 'fail', 'lost', 'no', 'http400', 'http500'] as const).map(
                  (mode) => html`<option value="${mode}">${modeNames[mode]}</option>`,
                )}
              </select></label
            >
            <label>Times <input name="times" type="number" min="1" placeholder="always" /></label>
            <button>Switch on</button>
            <button type="button" id="expire" class="plain">Let all sign-ins expire</button>
            <button type="button" id="reset" class="plain">Reset everything</button>
          </form>
          <p id="fault" role="alert"></p>
          <ul id="switches" data-live>
            ${bench.switches
              .filter((one) => one.times !== 0)
              .map(
                (one) =>
                  html`<li><code>${one.path}</code>: ${modeNames[one.mode]}${one.times ? `, ${one.times} more` : ''}</li>`,
              )}
          </ul>
          <script>
            ${raw(script)}
          </script>
        </main>`,
      ),
    ),
  );

  return app;
}
