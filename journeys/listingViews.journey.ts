/*
 * Tries the ways to look at a list of places: through filters, by discount range, on the map and
 * in the camera. A journey opens the listing by a link, works the controls and compares the screen
 * with the listing requests in the server's log, because a choice has to be both shown and sent.
 * The camera is tried with a position, granted before the page opens, and without one.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openDealsAt } from './support/deals';
import { pressable } from './support/find';
import { fill, journey, press, see, seeNot } from './support/journey';
import type { Server } from './support/server';

const openListing = (page: Page, link = '_all/All') => openDealsAt(page, `brisko://karachi/places/${link}`);

const asked = async (server: Server) =>
  (await server.state()).requests
    .filter(({ name }) => name === 'deals/listing')
    .map(({ body }) => body as Record<string, unknown>);

journey('only what is open, and everything again', async ({ page, server }) => {
  await openListing(page);
  await press(page, 'Filters');
  await press(page, 'Open Now');
  // Closing without applying must drop the choice: the button is unpressed on reopening, and the
  // last request carries no openNow.
  await press(page, 'Close');
  await press(page, 'Filters');
  await pressable(page, 'Open Now').and(page.locator('[aria-pressed=false]')).waitFor();
  equal((await asked(server)).at(-1)?.openNow, undefined);

  await press(page, 'Open Now');
  await press(page, 'Apply Filter');
  await pressable(page, 'Remove Open Now').waitFor();
  await seeNot(page, 'Closed');
  equal((await asked(server)).at(-1)?.openNow, 'true');
  await press(page, 'Remove Open Now');
  await see(page, 'Trending');
  // Closed places coming back shows that the filter had hidden them, and not that the list had
  // none.
  await see(page, 'Closed');
});

journey('a discount range, typed and drawn, stands on its chip', async ({ page, server }) => {
  await openListing(page);
  await press(page, 'Filters');
  await press(page, 'Discount Range');
  await fill(page, 'Lowest discount in percent', '30');
  // A highest value of 20 below a lowest of 30 is no valid range, hence the message.
  await fill(page, 'Highest discount in percent', '20');
  await see(page, '*Incorrect values');

  const slider = page.getByTestId('rangeSlider');
  await slider.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await slider.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // The track is taken to begin 9 pixels in from either edge. On a slider 318 pixels wide that
  // leaves 300: the drag starts at the marker for 20, 69 pixels in, and ends at 50, 159 pixels in.
  await page.mouse.move(x + 9 + (width - 18) * 0.2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + 9 + (width - 18) * 0.5, y + height / 2, { steps: 5 });
  await page.mouse.up();
  await seeNot(page, '*Incorrect values');
  // One key press moves the marker by one percent, from 50 to 49, which the chip must then show.
  await page.getByRole('slider', { name: 'Highest discount in percent, marker' }).press('ArrowLeft');

  await press(page, 'Apply Filter');
  await press(page, 'Remove Discount Range (30 - 49%)');
  await see(page, 'Trending');
  const ranges = (await asked(server)).map(({ discountFlagValue }) => discountFlagValue);
  // A Set keeps first occurrences in order. Only no range and the applied one may appear; a typed
  // 30-20 or a value from the middle of the drag must never be sent.
  deepEqual([...new Set(ranges)], [undefined, '30-49']);
  await press(page, 'Filters');
  await pressable(page, 'Any Discount').and(page.locator('[aria-checked=true]')).waitFor();
});

journey('map and cards stay in step, and the next page comes near the end', async ({ page, server }) => {
  await openListing(page, '1/Restaurants?viewType=map');
  const pin = (name: string) => page.getByRole('region', { name: 'Map' }).getByRole('button', { name, exact: true });
  const isShown = (name: string) => pin(name).and(page.locator('[aria-pressed=true]')).waitFor();
  await isShown('Peshawari Dera');
  // The pin's name fits this pattern too, so the last match in the document is taken as the card.
  const card = page.getByRole('button', { name: /^Peshawari Dera/ }).last();
  await card.hover();
  await page.mouse.wheel(390, 0);
  await isShown('Burger Yard');

  // The second card is not near the end of the first ten places, so the next page must not have
  // been asked for yet.
  equal((await asked(server)).filter(({ offset }) => offset === '10').length, 0);
  // The Enter key reaches pins beyond the edge of the map too.
  await pin('Olive & Thyme').press('Enter');
  await page
    .getByRole('button', { name: /^Olive & Thyme/ })
    .last()
    .waitFor();
  await pin('Saffron Angan').press('Enter');
  await isShown('Saffron Angan');
  // Waits only for the pin to exist, as it may lie beyond the visible part of the map.
  await pin('Casa Limone').waitFor({ state: 'attached' });
  const offsets = (await asked(server)).filter(({ categoryId }) => categoryId === '1').map(({ offset }) => offset);
  deepEqual(offsets, ['0', '10']);
});

const karachi = { latitude: 24.86, longitude: 67.03 };

journey('without a compass the camera’s view turns with the finger', async ({ page, context, server }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(karachi);
  await openListing(page, '1/Restaurants');
  await press(page, 'Show in the camera');
  await see(page, 'Tap Anywhere To Continue');
  await page.getByText('Tap Anywhere To Continue').click();
  await see(page, 'Swipe over screen to see places around you');
  // The link named no sort type; opening the camera is what makes the list ask by distance.
  equal((await asked(server)).at(-1)?.sortType, 'distance');

  const place = page.getByRole('button', { name: /^Coastal Catch/ });
  // True only if the place lies wholly between the left edge and 390 pixels; without a box it
  // counts as out of view.
  const isInView = async () => {
    const box = await place.boundingBox();
    return Boolean(box && box.x > 0 && box.x + box.width < 390);
  };
  // Each turn drags 200 pixels to the left, 18 times at most. Waiting until the element is stable
  // keeps the next check from reading a position still in motion.
  for (let turns = 0; turns < 18 && !(await isInView()); turns += 1) {
    await page.mouse.move(320, 500);
    await page.mouse.down();
    await page.mouse.move(120, 500, { steps: 5 });
    await page.mouse.up();
    await place.elementHandle().then((element) => element?.waitForElementState('stable'));
  }
  await place.click();
  await see(page, 'Coastal Catch');
  await press(page, 'Back');
  await press(page, 'Places farther away');
  await pressable(page, 'Places nearer by').waitFor();
});

journey('without a position the camera gives way, back to the list', async ({ page }) => {
  // No position is granted in this journey, so the camera view has to offer a way out.
  await openListing(page, '_all/All?viewType=camera');
  await press(page, 'Go Back');
  await see(page, 'Trending');
  await pressable(page, 'Kulfi Kahani').waitFor();
});
