/*
 * Walks through the deals area as a visitor would, from a chain's branches to one branch, its
 * phone number, the way there and a ride. The journeys open a screen by deep link, press what it
 * shows, then check the page's text, the requests the server recorded or the links caught on their
 * way out. Location, link catching and server failures are set up before the step that depends on
 * them.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import { catchLinks, openDealsAt } from './support/deals';
import { pressable, text } from './support/find';
import { journey, press, see } from './support/journey';
import type { Server } from './support/server';

const HERE = { latitude: 24.8607, longitude: 67.0011 };
const CHAIN = 'brisko://karachi/branches/2007/Meetha-Ghar';

/**
 * Gives the bodies of the recorded requests of that name since the journey began, not since the
 * last call. A later check therefore still sees the earlier requests and has to filter or count
 * them in.
 */
const asked = async (server: Server, name: string) =>
  (await server.state()).requests.filter((one) => one.name === name).map(({ body }) => body as Record<string, unknown>);

journey('every branch of a chain, the open ones, and the nearest first', async ({ page, context, server }) => {
  await openDealsAt(page, CHAIN);
  const last = text(page, /^Saddar$/);
  await see(page, 'Bahadurabad');
  // The list grows as it is scrolled, and count() looks at once without waiting, hence the pause
  // in each turn. Twenty turns bound the loop; if Saddar has not come by then, the waitFor below
  // fails the journey.
  for (let turn = 0; turn < 20 && !(await last.count()); turn += 1) {
    // The wheel turns whatever lies under the pointer, so the pointer goes over the list first.
    await page.mouse.move(190, 500);
    await page.mouse.wheel(0, 900);
    await page.waitForTimeout(150);
  }
  await last.waitFor();
  const pages = await asked(server, 'deals/branches');
  deepEqual(
    pages.map(({ offset }) => offset),
    ['0', '10', '20'],
  );

  await press(page, 'Filters');
  await press(page, 'Open Now');
  await press(page, 'Apply Filter');
  await press(page, 'Remove Open Now');
  await pressable(page, 'Filters').waitFor();
  // Keeping offset '0' leaves out the further pages loaded by scrolling, so one request remains
  // for each change of the filter: without it, with it, and without it again.
  deepEqual(
    (await asked(server, 'deals/branches')).filter(({ offset }) => offset === '0').map(({ openNow }) => openNow),
    [false, true, false],
  );

  // Nearby is first chosen before the browser has granted a location; going back must bring the
  // list again. The same choice after the grant then gives distances.
  await press(page, 'Alphabetical');
  await press(page, 'Nearby');
  await press(page, 'Apply Filter');
  await press(page, 'Go Back');
  await see(page, 'Bahadurabad');
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(HERE);
  await press(page, 'Alphabetical');
  await press(page, 'Nearby');
  await press(page, 'Apply Filter');
  await see(page, /^\d+ m$/);
});

journey('a branch: its hours, its facilities, a call and the way', async ({ page }) => {
  const links = await catchLinks(page);
  await openDealsAt(page, CHAIN);
  await text(page, 'Bahadurabad').first().click();
  await see(page, 'Timings');
  await see(page, 'Monday');
  await press(page, 'Call');
  await text(page, /^\+92/).first().click();
  await page.keyboard.press('Escape');
  await press(page, 'Directions');
  // The links come in the order they were opened. The empty defaults let a missing link fail in
  // match, where the pattern is shown.
  const [call = '', way = ''] = await links();
  match(call, /^tel:\+92/);
  match(way, /^https:\/\/www\.google\.com\/maps\/dir\/\?api=1&destination=24\.\d+,67\.\d+&travelmode=driving$/);
  await press(page, 'Ride with Uber');
  await see(page, /^Your browser keeps your location/);
  await text(page, 'Home Delivery').first().click();
  await see(page, 'Within 5 km');
});

journey('a branch that could not be loaded comes with another try', async ({ page, server }) => {
  // One failure is enough: the first load gets it and Try Again gets through. The $ keeps it away
  // from deals/branches.
  await server.switches({ path: 'deals/branch$', mode: 'http500', times: 1 });
  await openDealsAt(page, `${CHAIN}/3/any`);
  await see(page, 'This branch could not be loaded.');
  await press(page, 'Try Again');
  await see(page, 'Timings');
  await openDealsAt(page, `${CHAIN}/none/any`);
  await see(page, 'No items for desired filter.');
});

journey('a ride to the nearest branch, and farther', async ({ page, context, server }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(HERE);
  const links = await catchLinks(page);
  await openDealsAt(page, 'brisko://karachi/ride/8002/1?entityName=Vital-Lab');
  await see(page, 'Nearest Branches');
  await press(page, 'Go Far');
  await press(page, 'Go Far');
  // The button goes once the third batch of three is in, so the requests are complete when they
  // are counted.
  await pressable(page, 'Go Far').waitFor({ state: 'hidden' });
  deepEqual(
    (await asked(server, 'deals/branches')).map(({ limit, offset }) => [limit, offset]),
    [
      ['3', '0'],
      ['3', '3'],
      ['3', '6'],
    ],
  );
  await text(page, /^Pakistan Chowk/)
    .first()
    .click();
  await text(page, 'UberGO').click();
  const [link = ''] = await links();
  match(link, /^https:\/\/m\.uber\.com\/ul\/\?clientId=sandbox-client&action=setPickup&pickup\[latitude\]=24\.8607/);
  // The name from the deep link loses its hyphen, Vital-Lab becoming Vital Lab, and is joined to
  // the branch's name before being encoded.
  match(link, /&dropoff\[nickname\]=Vital%20Lab%20-%20Pakistan%20Chowk&.*&product_id=go$/);
  const [estimate] = (await server.state()).requests.filter(({ name }) => name === 'rides/v1.2/estimates/price');
  equal(estimate?.headers.ownerkey, undefined);
});

journey('offers lead from branch to branch, and the ride goes to the one in view', async ({ page, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(HERE);
  const links = await catchLinks(page);
  await openDealsAt(page, 'brisko://karachi/branches/1001/Saffron-Angan/1/any');
  // The second time the branch is known, and shows at once.
  for (const name of ['Pakistan Chowk', 'North Nazimabad']) {
    await see(page, 'UberGO');
    await text(page, '30% off the whole bill').first().click();
    await press(page, name);
    // The address proves that the new branch is in view; the offer and UberGO stand on the page
    // just left as well.
    await see(page, new RegExp(`${name}, Karachi$`));
  }
  await text(page, 'UberGO').click();
  match((await links())[0] ?? '', /&dropoff\[nickname\]=[^&]*North%20Nazimabad&/);
});

journey('where the ride partner does not drive, it says so', async ({ page, context, server }) => {
  await context.grantPermissions(['geolocation']);
  // Some 150 km from HERE, while the branches are in Karachi.
  await context.setGeolocation({ latitude: 25.396, longitude: 68.3578 });
  await openDealsAt(page, 'brisko://karachi/ride/8002/1');
  await server.switches({ path: 'rides/', mode: 'http500', message: 'The prices are being made anew.', times: 1 });
  await text(page, /, Karachi$/)
    .first()
    .click();
  await see(page, 'The prices are being made anew.');
  await press(page, 'Try Again');
  await see(page, 'Sorry UBER does not operate in this area currently');
});
