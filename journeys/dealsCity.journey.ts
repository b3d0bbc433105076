/*
 * Covers the ways to a city in the deals area: typing, the device's position, the list by country
 * and a link to the selection. The outcome is read from the screen and, where the choice must
 * last, from the stored location through `storage` and `cityOf`. Two further journeys check that a
 * lost connection or a failed list does not end the selection.
 */
import { equal } from 'node:assert/strict';
import type { BrowserContext } from 'playwright-core';
import { startHome } from './support/app';
import { openDeals } from './support/deals';
import { field, pressable, text } from './support/find';
import { fill, journey, openApp, press, see, seeNot } from './support/journey';

const CHOICE = 'Search the nearby places and offers in your city';
const HOME = 'Search best discounts here';
const SEARCH = 'Search your city here';

/**
 * Call it before Detect Automatically is pressed. A second call replaces the position, as when the
 * customer has travelled.
 */
async function stand(context: BrowserContext, latitude: number, longitude: number): Promise<void> {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude, longitude });
}

/**
 * Gives the whole stored location, or an empty object when there is none, so a missing city fails
 * the comparison instead of throwing.
 */
const cityOf = (stored: Record<string, string>) => JSON.parse(stored['brk/deals/location'] ?? '{}');

journey('a city found by its first letters is still the one after a restart', async ({ page, storage }) => {
  await startHome(page);
  await openDeals(page);
  await see(page, CHOICE);
  await fill(page, SEARCH, 'lah');
  await text(page, 'Lahore, Pakistan').click();
  await see(page, HOME);
  equal(cityOf(await storage()).city, 'Lahore');

  // Read with the area open and compared after it has closed: closing must not change the address.
  const address = page.url();
  await page.reload(); // the deals area opens again
  await see(page, HOME);
  await press(page, 'Back');
  await pressable(page, 'Menu').waitFor();
  equal(page.url(), address);
});

journey('whoever keeps the position private chooses a city by hand', async ({ page, storage }) => {
  await startHome(page);
  await openDeals(page);
  await press(page, 'Detect Automatically');
  await see(page, /^Your browser keeps your location/);
  await press(page, 'Go Back');
  await see(page, "We are unable to fetch your device's location");
  // The number of cities is part of the name pressed, so a change to India's cities in the data
  // has to be followed here.
  await press(page, 'India 2 Cities');
  await press(page, 'Hyderabad');
  await see(page, HOME);
  // The country is checked because there is a Hyderabad in Pakistan too.
  equal(cityOf(await storage()).country, 'India');
});

journey('the position finds a city, or tells that it is not served', async ({ page, context, storage }) => {
  await stand(context, 30.18, 66.99);
  await startHome(page);
  await openDeals(page);
  await press(page, 'Detect Automatically');
  await see(page, 'Sorry we are currently not operating in Quetta, Pakistan.');
  await press(page, 'Back');

  await stand(context, 31.5, 74.34);
  await openDeals(page);
  await press(page, 'Detect Automatically');
  await see(page, HOME);
  equal(cityOf(await storage()).city, 'Lahore');
});

journey('a link to the city selection ends with the choice', async ({ page }) => {
  const props = { type: 'deals', brkc: 'sandbox', environment: 'production', initialRoute: 'brisko://locations' };
  await openApp(page, `/root/raradavad?props=${encodeURIComponent(JSON.stringify(props))}`);
  await press(page, 'Karachi, Pakistan');
  await see(page, HOME);
});

journey('a lost connection leaves the screen as it was', async ({ page, offline }) => {
  await startHome(page);
  await openDeals(page);
  await fill(page, SEARCH, 'kar');
  await see(page, 'Karachi, Pakistan');
  await offline();
  await see(page, 'Oops, your connection seems off...');
  await offline(false);
  // The notice must be gone before the field is read, so that the value is the one left after the
  // recovery.
  await seeNot(page, 'Oops, your connection seems off...');
  equal(await field(page, SEARCH).inputValue(), 'kar');
});

journey('a city list that fails can be asked for again', async ({ page, server }) => {
  // One failure uses up the switch, and Try Again gets the real list.
  await server.switches({ path: 'deals/cities', mode: 'http500', times: 1 });
  await startHome(page);
  await openDeals(page);
  await see(page, 'The list of cities could not be loaded.');
  await press(page, 'Try Again');
  await pressable(page, 'Karachi, Pakistan').waitFor();
});
