/*
 * Drags a strip of categories with the mouse and turns the wheel beside the content, then checks
 * by the place of one category on the screen that both have moved.
 */
import { equal, ok } from 'node:assert/strict';
import { openDealsAt } from './support/deals';
import { text } from './support/find';
import { journey, see } from './support/journey';

journey('at a computer the mouse moves strips, and the wheel moves the page from beside it too', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openDealsAt(page, 'brisko://karachi');
  const category = text(page, 'Shopping').first();
  await category.waitFor();
  await page.waitForTimeout(1500); // banners push the category down
  const before = await category.boundingBox();
  ok(before);
  // Pressed 20 right of the category's left edge and let go 130 left of it, the strip has to
  // follow by 150. The drag must not count as a click.
  await page.mouse.move(before.x + 20, before.y - 30);
  await page.mouse.down();
  await page.mouse.move(before.x - 130, before.y - 30, { steps: 5 });
  await page.mouse.up();
  equal(Math.round(before.x - ((await category.boundingBox())?.x ?? 0)), 150);

  await page.mouse.move(60, 300);
  await page.mouse.wheel(0, 200);
  await page.waitForTimeout(300);
  ok(before.y - ((await category.boundingBox())?.y ?? before.y) > 50); // the drag opened no category
  await category.click();
  await see(page, 'Filters');
});
