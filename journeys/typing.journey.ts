import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openCars } from './support/cars';
import { member, openDealsAt } from './support/deals';
import { field, text } from './support/find';
import { journey, press } from './support/journey';

/** Presses keys at a place of a field's text, and gives the text with the cursor in it. */
async function edit(page: Page, name: string, at: number, ...keys: string[]): Promise<string> {
  const input = field(page, name).and(page.locator('input'));
  await input.evaluate((element: HTMLInputElement, place) => {
    element.focus();
    element.setSelectionRange(place, place);
  }, at);
  for (const key of keys) await page.keyboard.press(key);
  return input.evaluate(({ value, selectionStart }: HTMLInputElement) => {
    const place = selectionStart ?? 0;
    return `${value.slice(0, place)}|${value.slice(place)}`;
  });
}

journey('an amount and a phone number are mended in their middle', async ({ page }) => {
  await openCars(page);
  await press(page, 'I want a used car');
  const price = 'This car costs';
  equal(await edit(page, price, 0, ...'1500000'), '1,500,000|');
  equal(await edit(page, price, 3, '7', '8'), '157,8|00,000');
  equal(await edit(page, price, 4, 'Backspace', 'Backspace'), '15|,800,000'); // over the comma

  await openDealsAt(page, '/', { ...member, type: 'instalment' });
  await press(page, 'See All Products');
  await press(page, 'Kitchen');
  await text(page, 'Kelvi Polar 340 Fridge').click();
  await press(page, 'Apply Now');
  const phone = 'Your Contact Number:';
  equal(await edit(page, phone, 0, ...'03001234567'), '0300-1234567|');
  equal(await edit(page, phone, 5, 'Backspace', 'Backspace', '2'), '0302|-1234567');
});
