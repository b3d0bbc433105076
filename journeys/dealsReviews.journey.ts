import { deepEqual, equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openDealsAt } from './support/deals';
import { pressable, text } from './support/find';
import { journey, press, see, seeNot } from './support/journey';
import type { Server } from './support/server';

const asked = async (server: Server, name: string) =>
  (await server.state()).requests.filter((one) => one.name === name).map(({ body }) => body as Record<string, unknown>);

/** Scrolls the list under the pointer until something holds. */
async function scrollUntil(page: Page, holds: () => Promise<boolean>): Promise<void> {
  while (!(await holds())) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(50);
  }
}

journey('all reviews of a place, then the latest first', async ({ page, server }) => {
  await openDealsAt(page, 'brisko://karachi/detail/1001/Saffron-Angan');
  await press(page, 'See All Reviews');
  await see(page, 'Reviews of Saffron Angan');
  await see(page, 'Based on 23 reviews');
  await text(page, '134 Likes').hover();
  await scrollUntil(page, async () => (await asked(server, 'deals/reviews')).length >= 3);
  const pages = await asked(server, 'deals/reviews');
  deepEqual(
    pages.map(({ offset, limit, sortType }) => `${offset} ${limit} ${sortType}`),
    ['0 10 trending', '10 10 trending', '20 10 trending'],
  );

  await press(page, 'Sort by Popular');
  await press(page, 'Recent');
  await press(page, 'Apply Filter');
  await pressable(page, 'Sort by Recent').waitFor();
  await text(page, '7 Comments').waitFor();
  const { offset, sortType, sortOrder } = (await asked(server, 'deals/reviews'))[3] ?? {};
  deepEqual([offset, sortType, sortOrder], ['0', 'date', 'desc']);

  await text(page, '7 Comments').click();
  await see(page, 'Review of Saffron Angan');
  const comments = text(page, /^\d+ Dislikes?$/);
  for (const count of [3, 6]) {
    await comments.nth(count - 1).waitFor();
    equal(await comments.count(), count);
    await press(page, 'Load more comments...');
  }
  await comments.nth(6).waitFor();
  equal(await pressable(page, 'Load more comments...').count(), 0);
});

journey('reviews and comments that fail are asked for again', async ({ page, server }) => {
  await server.switches(
    { path: 'deals/reviews', mode: 'http500', times: 1 },
    { path: 'deals/comments', mode: 'fail', times: 1 },
  );
  await openDealsAt(page, 'brisko://karachi/reviews/1001/Saffron-Angan/100100');
  await see(page, 'This review could not be loaded.');
  await press(page, 'Try Again');
  await see(page, 'The comments could not be loaded.');
  await press(page, 'Try Again');
  await pressable(page, 'Load more comments...').waitFor();
  await openDealsAt(page, 'brisko://karachi/reviews/1001/Saffron-Angan/5');
  await see(page, 'Seems like this review has been deleted');
});

journey('the menu on the whole screen, brought nearer, and the way to call', async ({ page, context }) => {
  await openDealsAt(page, 'brisko://karachi/detail/1001/Saffron-Angan');
  await text(page, 'Menu').scrollIntoViewIfNeeded();
  await pressable(page, 'Photo 2').last().click();
  await see(page, /^2 \/ \d/);
  const picture = page.getByRole('img', { name: /^Photo 2 of/ }).locator('img');
  const width = async () => (await picture.boundingBox())?.width ?? 0;
  await picture.evaluate((image: HTMLImageElement) => image.decode());

  const finger = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((x, id) => ({ x, y: 420, id })) });
  const before = await width();
  await touch('touchStart', 170);
  await touch('touchStart', 170, 220);
  for (const far of [10, 20, 30]) await touch('touchMove', 170 - far, 220 + far);
  await touch('touchEnd');
  const near = await width();
  ok(near > before * 1.5, `from ${before} to ${near}`);

  await press(page, 'Call Now');
  await see(page, /^\+92/);
  await press(page, 'Close');
  await seeNot(page, /^\+92/);
  await press(page, 'Back');
  await see(page, 'Menu');
});

journey('a photo on the whole screen fits a window that changes', async ({ page }) => {
  await openDealsAt(page, 'brisko://karachi/detail/1001/Saffron-Angan');
  await pressable(page, 'Photo 1').last().click();
  await page.getByRole('img', { name: 'Photo 1 of 2' }).waitFor();
  await page.mouse.move(190, 400);
  await page.mouse.wheel(390, 0);
  await see(page, /^2 \/ 2/);
  for (const [width, height, left] of [
    [844, 390, 182],
    [320, 600, 0],
  ] as const) {
    await page.setViewportSize({ width, height });
    await page.waitForTimeout(600);
    deepEqual(await page.getByRole('img', { name: 'Photo 2 of 2' }).boundingBox(), {
      x: left,
      y: 0,
      width: Math.min(width, 480),
      height,
    });
  }
  await press(page, 'Back');
});

journey('with a mouse, buttons lead from picture to picture', async ({ context, server }) => {
  const desk = await context.browser()?.newContext({ baseURL: server.url, viewport: { width: 1100, height: 800 } });
  ok(desk);
  try {
    const page = await desk.newPage();
    await openDealsAt(page, 'brisko://karachi/detail/1001/Saffron-Angan');
    await pressable(page, 'Photo 1').last().click();
    await press(page, 'Next picture');
    await see(page, /^2 \/ \d/);
    await press(page, 'Previous picture');
    await see(page, /^1 \/ \d/);
    equal(await pressable(page, 'Previous picture').count(), 0);
  } finally {
    await desk.close();
  }
});
