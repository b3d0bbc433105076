import { deepEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { startHome } from './support/app';
import { pressable } from './support/find';
import { journey, press, see } from './support/journey';

const CHOICE = 'Search the nearby places and offers in your city';

async function openDeals(page: Page): Promise<void> {
  await press(page, 'Menu');
  await press(page, 'menu-rewards');
}

const place = (page: Page) => page.evaluate(() => ({ url: location.href, entries: history.length }));

journey("the browser's Back closes the deals area and leaves the host where it was", async ({ page }) => {
  await startHome(page);
  await press(page, 'Products');
  const { url, entries } = await place(page);
  await press(page, 'Back');
  await openDeals(page);
  await see(page, CHOICE);
  await page.goBack();
  await pressable(page, 'Menu').waitFor();
  deepEqual(await place(page), { url, entries: entries + 1 }); // the spent entry lies ahead
});
