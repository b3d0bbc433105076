import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { startInFamily } from './support/app';
import { openCars } from './support/cars';
import { member, openDealsAt } from './support/deals';
import { field, pressable, text } from './support/find';
import { fill, journey, press, see, seeNot } from './support/journey';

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

journey('a stray digit makes no other identity number', async ({ page, deepLink }) => {
  const number = '42101-0000008-9';
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://report-selection');
  await press(page, 'Confirmation of Cover for a Bank, a Landlord or an Embassy');
  await press(page, 'Next');
  await text(page, '5200114').click();
  await fill(page, 'Addressed To', 'The Manager');
  const named = 'CNIC to Be Named';
  const isOff = () => pressable(page, 'Next').getAttribute('aria-disabled');
  equal(await edit(page, named, 0, ...'421010000008977'), `${number}|`, 'a full field takes no more');
  equal(await isOff(), null);
  equal(await edit(page, named, 2, '7'), '427|101-0000008-9');
  equal(await isOff(), 'true');
  equal(await edit(page, named, 3, 'Backspace'), '42|101-0000008-9');
  equal(await isOff(), null);
  await fill(page, named, '421010000008912');
  equal(await isOff(), 'true');

  await openDealsAt(page, '/', { ...member, type: 'instalment' });
  await press(page, 'See All Products');
  await press(page, 'Kitchen');
  await text(page, 'Kelvi Polar 340 Fridge').click();
  await press(page, 'Apply Now');
  const own = 'Your CNIC Number:';
  equal(await edit(page, own, 0, ...'421010000008977'), `${number}|`);
  equal(await edit(page, own, 2, '7'), '427|101-0000008-9');
  equal(await edit(page, own, 3, 'Backspace'), '42|101-0000008-9');
});

journey('a typed date is told in words, and can be taken back', async ({ page, server, deepLink }) => {
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://report-selection');
  await press(page, 'Premium Statement');
  await press(page, 'Next');
  await text(page, '5200114').click();
  const next = pressable(page, 'Next');
  /** Opens a date and types into it. Which comes first, the day or the month, is up to the browser. */
  const type = async (name: string, keys: string) => {
    await press(page, name);
    await page.getByRole('dialog').locator('input:focus').waitFor();
    await page.keyboard.type(keys);
  };
  const empty = async (name: string) => {
    await type(name, '');
    for (const key of ['Backspace', 'Tab', 'Backspace', 'Tab', 'Backspace']) await page.keyboard.press(key);
    await press(page, 'Confirm');
  };

  await type('From', '05052020');
  await see(page, '5 May 2020');
  await page.keyboard.press('Enter');
  await see(page, '05/05/2020');
  await type('Until', '12122021');
  await see(page, '12 December 2021');
  await page.keyboard.press('Enter');
  await see(page, '12/12/2021');
  await empty('Until');
  await seeNot(page, '12/12/2021');
  await next.click();
  await page.locator('iframe[title="PDF"]').waitFor();
  const requests = (await server.state()).requests as { path: string; body?: { params?: object } }[];
  const report = requests.find((one) => one.path.endsWith('/DownloadReport'));
  deepEqual(report?.body?.params, { from: '2020-05-05' });

  await pressable(page, 'Back').last().click();
  await empty('From');
  await seeNot(page, '05/05/2020');
  equal(await next.getAttribute('aria-disabled'), 'true', 'this date is required');
});
