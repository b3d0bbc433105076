/*
 * Checks how the app copes with pieces that come late or not at all: its first script, an icon
 * font, parts loaded on demand and the tail of a long list. Routes that hold or abort a request
 * are set before the page can make it, and the journey then waits for the app to recover, be it by
 * a press, by itself or with the connection.
 */
import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { member, openDealsAt } from './support/deals';
import { pressable, text } from './support/find';
import { journey, press, see } from './support/journey';

/** Loses the first download of a piece of the app. */
async function loseOnce(page: Page, piece: string): Promise<void> {
  // The handler goes away after one match, so the next try gets through. It must be set before the
  // step that asks for the piece.
  await page.route(`**/${piece}-*.js`, (route) => route.abort(), { times: 1 });
}

/**
 * Chromium logs this message for an aborted download, so the journeys that abort one on purpose
 * pass the pattern along.
 */
const LOST = { allow: [/Failed to load resource/] };

journey('the splash stands before any code is there, and goes with the first page', async ({ page }) => {
  let send = () => {};
  const held = new Promise<void>((resolve) => {
    send = resolve;
  });
  await page.route('**/index-*.js', async (route) => {
    await held;
    await route.continue();
  });
  // By default goto waits for the load event, which the held script can put off; send would then
  // never be reached.
  await page.goto('/', { waitUntil: 'commit' });
  const splash = page.locator('#splash');
  await splash.locator('svg').waitFor();
  send();
  await pressable(page, 'Enter Varnel Life').waitFor();
  await splash.waitFor({ state: 'detached' });
});

journey(
  'an app that could not be loaded says so and can be tried again',
  async ({ page }) => {
    await loseOnce(page, 'index');
    await page.goto('/');
    await see(page, 'The app could not be loaded.');
    await press(page, 'Try again');
    await pressable(page, 'Enter Varnel Life').waitFor();
    equal(await page.getByRole('alert').count(), 0);
  },
  LOST,
);

journey(
  'a lost icon font is asked for again',
  async ({ page }) => {
    await page.route('**/Feather.*.ttf', (route) => route.abort(), { times: 1 });
    await page.goto('/');
    // An aborted request has no response, so only a second request for the font can end this wait.
    await page.waitForResponse('**/Feather.*.ttf');
  },
  LOST,
);

journey(
  "a lost piece leaves a product's text unformatted, and is asked for again",
  async ({ page }) => {
    await loseOnce(page, 'MarkdownRenderer');
    await openDealsAt(page, '/', { ...member, type: 'rewards' });
    await text(page, 'Noorsa Cabin Case').click();
    await see(page, /Delivered to your door\. How delivery works/);
    const link = text(page, /^How delivery works$/);
    // The words were seen inside a longer text; no element holding just them means that the link
    // is not formatted yet.
    equal(await link.count(), 0);
    await press(page, 'Back');
    await text(page, 'Noorsa Cabin Case').click();
    await link.waitFor();
  },
  LOST,
);

journey(
  "a lost piece leaves a branch's map empty, and comes with the connection",
  async ({ page, offline }) => {
    await loseOnce(page, 'LeafletMap');
    // Listening starts before the app opens, as an event that fired earlier would be missed.
    const lost = page.waitForEvent('requestfailed', (request) => request.url().includes('LeafletMap'));
    await openDealsAt(page, 'brisko://karachi/branches/2007/Meetha-Ghar');
    await text(page, 'Bahadurabad').first().click();
    await see(page, 'Timings');
    await lost;
    const map = page.getByRole('region', { name: 'Map' });
    equal(await map.count(), 0);
    // Losing and regaining the connection is the only prompt given here; the branch is not opened
    // again.
    await offline();
    await see(page, 'Oops, your connection seems off...');
    await offline(false);
    await map.waitFor();
  },
  LOST,
);

journey('a long list comes to its end on a slow device', async ({ page, context }) => {
  await openDealsAt(page, '/', { ...member, type: 'instalment' });
  const session = await context.newCDPSession(page);
  await press(page, 'See All Products');
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await see(page, 'Indigo Works Mira 5');
  const last = text(page, 'Noorsa Glide Iron');
  await page.mouse.move(190, 500);
  // Scrolls at most 60 times 900 pixels, with 15 seconds of pauses in all, and stops as soon as
  // the item exists. If it never comes, the wait below fails the journey.
  for (let turn = 0; turn < 60 && !(await last.count()); turn += 1) {
    await page.mouse.wheel(0, 900);
    await page.waitForTimeout(250);
  }
  await last.waitFor();
});
