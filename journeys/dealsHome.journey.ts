/*
 * Opens the deals area by itself on the home of one city and tests what can go wrong there: parts
 * that fail to load, a voucher code the camera can't find or the server doesn't know, and answers
 * that arrive after the city has changed. Server switches and the camera are prepared before
 * `openHome`, since loading starts with it.
 */
import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { codes } from '../sandbox/deals/data/campaigns';
import { filmPaper } from './support/camera';
import { pressable, text } from './support/find';
import { journey, openApp, press, see, seeNot } from './support/journey';
import type { Server } from './support/server';

const start = { type: 'deals', brkc: 'sandbox', country: 'Pakistan', environment: 'production' };
const member = { ...start, userId: '50123-conventional', enableRedemption: true, associations: '3' };

/** The deals area by itself, in the city of a link. */
const openHome = (page: Page, props: object, city = 'karachi') =>
  openApp(
    page,
    `/root/raradavad?props=${encodeURIComponent(JSON.stringify({ ...props, initialRoute: `deals://${city}` }))}`,
  );

/**
 * The name has to match exactly. The result is a list, so callers can count how often a service
 * was asked.
 */
async function asked(server: Server, name: string) {
  const { requests } = await server.state();
  return requests.filter((one) => one.name === name);
}

journey('a home that failed to load offers another try', async ({ page, server }) => {
  await server.switches(
    { path: 'deals/categories', mode: 'http500', times: 1 },
    { path: 'deals/associations', mode: 'fail', times: 1 },
  );
  await openHome(page, start);
  await see(page, 'Categories');
  await see(page, 'Our Cards');
  // Waits for the second button, so both parts have failed before the first is retried. After that
  // one button is left, and a press by name is clear again.
  await pressable(page, 'Try Again').nth(1).waitFor();
  await pressable(page, 'Try Again').first().click();
  await see(page, /^Restaurants$/);
  await press(page, 'Try Again'); // one failed part is left
  await see(page, 'VANTOR Tier 1');
  await seeNot(page, 'Oops, your connection seems off ...');
  // One failure and one retry make 2. Retrying the cards must not ask for the categories again.
  equal((await asked(server, 'deals/categories')).length, 2);
});

journey('a voucher is redeemed by the camera: no code, an unknown one, the valid one', async ({ page, server }) => {
  // `lay` changes what the camera sees. Until its first call there is no code to find, and then no
  // redemption may be requested.
  const lay = await filmPaper(page);
  await openHome(page, member);
  await press(page, 'Scan your voucher');
  await press(page, 'Verify Now');
  await see(page, 'No token found in image, please try again');
  equal((await asked(server, 'deals/redeemCampaign')).length, 0);

  await lay(codes.unknown);
  await press(page, 'Verify Now');
  await see(page, 'Invalid Code, please try again with valid code');
  await press(page, 'Back');
  await press(page, 'Scan your voucher'); // the campaign is still open

  await lay(codes.valid);
  await press(page, 'Verify Now');
  await see(page, `Your voucher ${codes.valid}`);
  await pressable(page, 'Scan your voucher').waitFor({ state: 'hidden' });
});

journey('a late answer for the city before never shows in the new one', async ({ page, server }) => {
  const late = [
    { name: 'deals/categories', answer: [{ id: 99, name: 'Only in Karachi', entities: 1 }] },
    { name: 'deals/recentDeals', answer: [{ dealId: 99, title: 'Only in Karachi' }] },
  ];
  const once = (name: string) => ({ path: name, times: 1 });
  // Two switches for each name, a delay of 5000 ms and a made-up answer, both for one request.
  // Karachi's request uses them up, so Lahore gets the usual answers.
  await server.switches(
    ...late.map(({ name }) => ({ ...once(name), mode: 'slow' as const, ms: 5000 })),
    ...late.map(({ name, answer }) => ({ ...once(name), mode: 'answer' as const, answer })),
  );
  // Set up before the page opens so that no response is missed. It resolves when both marked
  // bodies have arrived; a body that can't be read counts as empty.
  const arrived = new Promise<void>((resolve) => {
    let count = 0;
    page.on('response', async (response) => {
      const body = await response.text().catch(() => '');
      if (body.includes('Only in Karachi')) count += 1;
      if (count === late.length) resolve();
    });
  });
  await openHome(page, member);
  await press(page, 'Karachi');
  await press(page, 'Lahore, Pakistan');
  await pressable(page, 'Lahore').waitFor();
  await see(page, /^Restaurants$/);
  await arrived;
  // The second callback runs after the first frame has been drawn, so a wrongly accepted answer
  // would be on screen by now. The count below does not wait by itself.
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  equal(await text(page, 'Only in Karachi').count(), 0);
  await see(page, /^Restaurants$/);
});
