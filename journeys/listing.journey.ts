import { equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { pressable, text } from './support/find';
import { fill, journey, openApp, press, see, seeNot } from './support/journey';
import type { Server } from './support/server';

const LISTING = 'deals/listing';

/** Opens the deals area by itself, at a link of its own. */
async function openDeals(page: Page, link: string): Promise<void> {
  const props = { type: 'deals', brkc: 'sandbox', country: 'Pakistan', environment: 'production', initialRoute: link };
  await openApp(page, `/root/raradavad?props=${encodeURIComponent(JSON.stringify(props))}`);
}

const bodies = async (server: Server) =>
  (await server.state()).requests
    .filter(({ name }) => name === LISTING)
    .map(({ body }) => body as Record<string, unknown>);

journey('from the home into a category, to a place, and back to the list', async ({ page }) => {
  await openDeals(page, 'brisko://karachi');
  await press(page, 'Restaurants');
  await pressable(page, 'Restaurants').and(page.locator('[aria-selected=true]')).waitFor();
  await press(page, 'Tandoor Gali');
  await seeNot(page, 'Trending');
  await press(page, 'Back');
  await pressable(page, 'Tandoor Gali').waitFor();
  await press(page, 'Entertainment');
  await pressable(page, 'Pixel Arcade').waitFor();
});

journey('a filter comes off by its chip, and with it the chip’s bar', async ({ page, server }) => {
  await openDeals(page, 'brisko://karachi/places/_all/All?openNow=true&df=UPTO&dv=30-50');
  await see(page, 'Discount Range (30 - 50%)');
  await press(page, 'Remove Discount Range (30 - 50%)');
  await seeNot(page, /Discount Range/);
  await press(page, 'Remove Open Now');
  await see(page, 'Trending');
  await pressable(page, 'Kulfi Kahani').waitFor();
  const asked = (await bodies(server)).filter(({ categoryId }) => categoryId === '_all');
  equal(asked[0]?.discountFlagValue, '30-50');
  equal(asked.at(-1)?.discountFlag ?? asked.at(-1)?.openNow, undefined);
});

journey('a search leads to its list, and nothing found leads back out', async ({ page }) => {
  await openDeals(page, 'brisko://karachi/places/5/Entertainment');
  await press(page, 'Search');
  await fill(page, 'Search for places here', 'sushi');
  await press(page, 'Umber Sushi');
  await press(page, 'Back');
  await press(page, 'Search');
  await fill(page, 'Search for places here', 'zzz');
  await page.keyboard.press('Enter');
  await see(page, 'No places for query "zzz"');
  await press(page, 'Reset Search');
  await pressable(page, 'Kulfi Kahani').waitFor();
});

journey('a listing that fails is asked for again, whichever part of it failed', async ({ page, server }) => {
  await server.switches(
    { path: 'deals/categories', mode: 'http500', times: 1 },
    { path: LISTING, mode: 'no', times: 1 },
  );
  await openDeals(page, 'brisko://karachi/places/_all/All');
  await see(page, 'Seems like something went wrong, please try again');
  await press(page, 'Try Again');
  await pressable(page, 'Restaurants').waitFor();
  await press(page, 'Try Again');
  await pressable(page, 'Kulfi Kahani').waitFor();

  await server.switches({ path: LISTING, mode: 'http500', times: 1 });
  const before = (await bodies(server)).length;
  await text(page, 'Burger Yard').hover();
  await page.mouse.wheel(0, 20_000);
  await press(page, 'Try Again');
  await seeNot(page, 'Seems like something went wrong, please try again');
  const pages = (await bodies(server)).slice(before).filter(({ categoryId }) => categoryId === '_all');
  match(pages.map(({ offset }) => offset).join(), /^15,15(,30)?$/);
});
