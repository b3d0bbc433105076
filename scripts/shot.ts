// A quick look at a screen of the running app, in the size of a phone.
//   npm run shot -- PATH OUT.png [STEP...] [--steps FILE] [--url http://127.0.0.1:8090]
// Steps, in their order (a file holds one a line, # starts a comment):
//   set:KEY=VALUE     localStorage, written before the app starts
//   press:NAME        a button, link, tab... by accessible name or test id
//   text:TEXT         press whatever shows this text
//   fill:FIELD=VALUE  a field by label, placeholder or test id
//   see:TEXT          wait until the text shows
//   go:PATH           open another path
//   stand:LAT,LONG    allow the device's position, which is there
//   wait:MS           pause
//   names             print what can be pressed and read, with its roles and names
//   shot:FILE.png     one more picture on the way
import { readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { chromium, type Page } from 'playwright-core';
import { field, pressable, text } from '../journeys/support/find';
import { launchOptions, PAGE_SETUP, PHONE, withoutStreets } from './chromium';

function split(step: string, by: string): [string, string] {
  const at = step.indexOf(by);
  return at < 0 ? [step, ''] : [step.slice(0, at), step.slice(at + 1)];
}

async function take(page: Page, file: string) {
  await page.waitForLoadState('networkidle').catch(() => {});
  await page.waitForTimeout(400); // transitions
  await page.screenshot({ path: file });
  console.log(`${file}  ${page.url()}`);
}

async function play(page: Page, step: string, url: string) {
  const [verb, rest] = split(step, ':');
  const [name, value] = split(rest, '=');
  if (verb === 'press') await pressable(page, rest).first().click();
  else if (verb === 'text') await text(page, rest).first().click();
  else if (verb === 'fill') await field(page, name).first().fill(value);
  else if (verb === 'see') await text(page, rest).first().waitFor();
  else if (verb === 'go') await page.goto(new URL(rest, url).href);
  else if (verb === 'stand') {
    const [latitude = 0, longitude = 0] = rest.split(',').map(Number);
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({ latitude, longitude });
  } else if (verb === 'wait') await page.waitForTimeout(Number(rest));
  else if (verb === 'names') console.log(await page.locator('body').ariaSnapshot());
  else if (verb === 'shot') await take(page, rest);
  else throw new Error(`Unknown step: ${step}`);
}

async function main() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { steps: { type: 'string' }, url: { type: 'string' } },
  });
  const [path, out, ...steps] = positionals;
  if (!path || !out) throw new Error('npm run shot -- PATH OUT.png [STEP...] [--steps FILE] [--url URL]');
  if (values.steps) steps.push(...readFileSync(values.steps, 'utf8').split('\n'));
  const url = values.url ?? `http://127.0.0.1:${process.env.PORT ?? 8090}`;
  const todo = steps.map((s) => s.trim()).filter((s) => s && !s.startsWith('#'));
  const stored = todo.filter((s) => s.startsWith('set:')).map((s) => split(s.slice(4), '='));

  const browser = await chromium.launch(launchOptions());
  try {
    const context = await browser.newContext(PHONE);
    context.setDefaultTimeout(8000);
    await context.addInitScript(PAGE_SETUP);
    await withoutStreets(context);
    const page = await context.newPage();
    page.on('console', (m) => ['error', 'warning'].includes(m.type()) && console.log(`[${m.type()}] ${m.text()}`));
    page.on('pageerror', (e) => console.log(`[uncaught] ${e.stack ?? e.message}`));
    if (stored.length) {
      // Only once: what the app writes later stays.
      await context.route('**/__blank', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
      await page.goto(new URL('/__blank', url).href);
      await page.evaluate((items) => {
        for (const [key, value] of items) localStorage.setItem(key, value);
      }, stored);
    }
    await page.goto(new URL(path, url).href);
    try {
      for (const step of todo) if (!step.startsWith('set:')) await play(page, step, url);
    } finally {
      await take(page, out);
    }
  } finally {
    await browser.close();
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
