/*
 * Follows the locator of branches and cash machines, both inside the deals area and opened by
 * itself, through filters, the map, a change of city and failures. The screen shows what the
 * customer gets, while the server's log shows which lists were asked for and with what filters.
 * Journeys that need a position grant and set it before opening the locator, and failures are
 * switched on for one request, so the next try can succeed.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { catchLinks, openDealsAt } from './support/deals';
import { pressable, text } from './support/find';
import { fill, journey, openApp, press, see, seeNot } from './support/journey';
import type { Server } from './support/server';

const bank = { type: 'locator', brkc: 'sandbox-locator', country: 'Pakistan', environment: 'production' };
/**
 * Differs from bank only in brkc; it goes with the deals link, while bank opens the locator by
 * itself.
 */
const area = { ...bank, brkc: 'sandbox' };
const KARACHI = { latitude: 24.8607, longitude: 67.0011 };

const openLocator = (page: Page) => openApp(page, `/root/locator?props=${encodeURIComponent(JSON.stringify(bank))}`);

const asked = async (server: Server, name: string) =>
  (await server.state()).requests.filter((one) => one.name === name).map(({ body }) => body as Record<string, unknown>);

journey(
  'the places of a bank without a position, by what they offer, listed and on a map',
  async ({ page, server }) => {
    await openDealsAt(page, 'brisko://karachi/locator', area);
    await press(page, 'Go Back');
    await see(page, 'Bahadurabad');
    await press(page, 'Lockers');
    await press(page, 'Wheelchair Access');
    await press(page, 'Foreign Exchange');
    await press(page, 'Open on Saturdays');
    // The exact name keeps out buttons that merely contain these words.
    await page.getByRole('button', { name: 'Cash Machines', exact: true }).click();
    await see(page, 'No Branches Found');
    await press(page, 'Reset Filter');
    await see(page, 'Bahadurabad');
    const lists = await asked(server, 'locator/branches');
    const kinds = lists.map(({ amenityIds }) => JSON.stringify(amenityIds));
    // Compared as JSON text because a Set tells arrays apart by identity: two separate arrays
    // holding 98 would count as different and hide a repeat.
    equal(new Set(kinds).size, kinds.length); // no list is asked for twice
    deepEqual([lists[0]?.amenityIds, lists[0]?.sortType, lists[0]?.limit], [[98], 'alphabetical', '200']);

    await press(page, 'Show on the map');
    const pins = page.getByRole('region', { name: 'Map' }).getByRole('button', { pressed: false });
    await pins.first().waitFor();
    // The name is read before the click because the locator is evaluated anew at each use: once
    // chosen, this pin is no longer unpressed, and the fourth match would be another one.
    const name = (await pins.nth(3).getAttribute('aria-label')) ?? '';
    // Sends the event straight to the element, so a pin covered by another or beyond the edge is
    // reached too.
    await pins.nth(3).dispatchEvent('click');
    await pressable(page, name).and(page.locator('[aria-pressed="true"]')).waitFor();
    await text(page, name).last().waitFor(); // the card of the chosen pin
  },
);

journey('another city while a list is still on its way', async ({ page, context, server }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(KARACHI);
  await server.switches({ path: 'locator/branches', mode: 'slow', ms: 4000, times: 1 });
  const asked = page.waitForRequest(/pxgxkrpwhakcqmmaslyihcjiakv/);
  await openDealsAt(page, 'brisko://karachi/locator', area);
  // Karachi's request must be out before the city changes; otherwise no late answer could get in
  // the way of Lahore's list.
  await asked;
  await press(page, 'Karachi');
  await press(page, 'Lahore, Pakistan');
  await see(page, /, Lahore$/);
  await page.waitForTimeout(2000); // Karachi's answer has come by now
  await seeNot(page, /, Karachi$/);
});

journey('the locator by itself: a city, a branch, and the same city next time', async ({ page, server }) => {
  const links = await catchLinks(page);
  await openLocator(page);
  await fill(page, 'Search city here', 'lah');
  await text(page, 'Lahore, Pakistan').click();
  await see(page, /, Lahore$/);
  await text(page, 'Gulberg').first().click();
  await see(page, 'Timings');
  await see(page, '09:00AM - 05:00PM');
  await press(page, 'Call');
  await press(page, 'Navigate');
  // The links come in the order of the presses. The empty defaults turn a missing one into a
  // failed match below.
  const [call = '', way = ''] = await links();
  match(call, /^tel:\+92\d+$/);
  match(way, /destination=31\.\d+,74\.\d+&/);

  // Opened afresh in the same browser context, the locator must show Lahore without being asked
  // for a city.
  await openLocator(page);
  await see(page, /, Lahore$/);
  await press(page, 'Search');
  // Neither capitals nor the spaces around the word may matter: this must still find Johar Town.
  await fill(page, 'branchQuery', ' JOHAR ');
  await text(page, 'Johar Town').first().click();
  await see(page, 'Timings');
  await press(page, 'Back');
  await press(page, 'Back');

  await press(page, 'Lahore');
  await press(page, 'Show More');
  await press(page, 'Hyderabad');
  await see(page, 'Cash Machine Cantt');
  equal(await pressable(page, 'Branches').count(), 0);
  const [first, ...others] = await asked(server, 'deals/branches');
  deepEqual([first?.amenityIds, first?.entityId], [[98], 'me']);
  // The city chosen last shows no Branches button, so its request must ask for 39 where the first
  // one asked for 98.
  deepEqual(others.at(-1)?.amenityIds, [39]);
});

journey('a first start without a connection goes on with it', async ({ page, server, offline }) => {
  // The failure must first give way to the message about the connection, and then, with nothing
  // pressed, to the list of cities.
  await server.switches({ path: 'deals/configuration', mode: 'fail', times: 1 });
  await openLocator(page);
  await see(page, 'The locator could not be loaded.');
  await offline();
  await see(page, 'There is no connection to the internet.');
  await offline(false);
  await see(page, 'Popular Cities');
});

journey('the locator finds the city of the device, and says where it fails', async ({ page, context, server }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(KARACHI);
  await openLocator(page);
  // The position itself is there, so only the lookup of its city fails, and only once: the same
  // button must work the second time.
  await server.switches({ path: 'maps/geocode', mode: 'http500', times: 1 });
  await press(page, 'Detect Automatically');
  await see(page, /unable to identify your city/);
  await press(page, 'Detect Automatically');
  await see(page, 'Near By');
  await see(page, /^\d+ m$/);
});
