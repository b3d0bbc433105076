import { equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { BRANCH_CODE } from '../sandbox/deals/redemption';
import { startSignedIn } from './support/app';
import { openCars } from './support/cars';
import { member, openDealsAt } from './support/deals';
import { field, pressable, text } from './support/find';
import { fill, journey, openApp, press, see } from './support/journey';

const focused = (page: Page) => page.locator('*:focus');

/** Waits until the page has its title, and a screen reader would begin with its heading. */
async function hear(page: Page, heading: string, title: string): Promise<void> {
  await focused(page)
    .and(page.getByRole('heading', { name: heading, exact: true }))
    .waitFor();
  equal(await page.title(), title);
}

/** Moves the focus by the Tab key as far as the thing of this name, and presses it. */
async function keyTo(page: Page, name: string, key = 'Enter'): Promise<void> {
  const goal = pressable(page, name).or(field(page, name)).and(focused(page));
  await pressable(page, name).or(field(page, name)).first().waitFor();
  for (let steps = 0; steps < 80 && !(await goal.count()); steps++) await page.keyboard.press('Tab');
  ok(await goal.count(), `the Tab key leads to "${name}"`);
  if (key) await page.keyboard.press(key);
}

journey('a new page is heard, and the menu keeps the place of a keyboard', async ({ page, offline }) => {
  await startSignedIn(page, 'sana@example.com');
  await keyTo(page, 'Menu');
  await focused(page).and(page.getByTestId('menu-signOut')).waitFor();
  await page.keyboard.press('Escape');
  await focused(page).and(pressable(page, 'Menu')).waitFor();
  await page.keyboard.press('Enter');
  await keyTo(page, 'menu-about');
  await hear(page, 'About Us', 'About Us - Varnel Life');
  await page.goBack();
  await hear(page, 'Varnel Life', 'Varnel Life');
  await keyTo(page, 'Menu');
  await keyTo(page, 'menu-rewards');
  await hear(page, 'Search the nearby places and offers in your city', 'Choose a City');
  await offline();
  await see(page, 'Oops, your connection seems off...');
  equal(await page.title(), 'Choose a City'); // the host below is drawn anew, and leaves the title alone
  await offline(false);
  await page.goBack();
  await hear(page, 'Varnel Life', 'Varnel Life');
});

journey('a premium is paid by keyboard alone', async ({ page }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  await keyTo(page, 'Menu');
  await keyTo(page, 'menu-payPremium');
  await hear(page, 'Pay Premium', 'Payment - Varnel Life');
  await keyTo(page, 'JazzCash', 'Space');
  await pressable(page, 'JazzCash').and(page.locator('[aria-checked=true]')).waitFor();
  await keyTo(page, 'Pay Now');
  const pay = page.frameLocator('iframe').getByRole('button', { name: 'Pay', exact: true });
  await pay.waitFor();
  for (let steps = 0; steps < 30 && !(await pay.and(page.frameLocator('iframe').locator('*:focus')).count()); steps++)
    await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await see(page, 'Thank You');
});

journey('a deal is redeemed by keyboard alone, and without any movement', async ({ page, context }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 24.86, longitude: 67 });
  await openDealsAt(page, 'brisko://karachi/card-deal/1001/10010/30-off', { ...member, userId: 'keyboard' });
  await keyTo(page, 'Avail Now');
  await keyTo(page, 'pin_0', '');
  await page.keyboard.type(BRANCH_CODE);
  await keyTo(page, 'Saddar', 'Space');
  await keyTo(page, 'Enter bill amount', '');
  await page.keyboard.type('2000');
  await keyTo(page, 'Verify Now');
  await see(page, 'Deal redeemed successfully, have a good time!');
});

journey('a dialog that takes its opener away leaves the focus on the page', async ({ page }) => {
  await openDealsAt(page, 'brisko://karachi/places/1/Restaurants');
  await keyTo(page, 'Filters');
  await keyTo(page, 'Open Now');
  await keyTo(page, 'Apply Filter');
  await pressable(page, 'Remove Open Now').waitFor();
  await focused(page)
    .and(page.getByRole('tab', { name: 'Restaurants', exact: true }))
    .waitFor();
});

journey('a page whose name comes late is heard, and each step of a loan', async ({ page, server }) => {
  await openDealsAt(page, 'brisko://karachi/locator', { ...member, type: 'locator' });
  await press(page, 'Go Back');
  await press(page, 'Search');
  await fill(page, 'Search here', 'clif');
  await server.switches({ path: 'deals/branch$', mode: 'slow', ms: 1000, times: 1 });
  await text(page, 'Jasmine Lane, Clifton').last().click();
  await hear(page, 'Jasmine Lane, Clifton', 'Branch');

  await openCars(page);
  await press(page, 'Can I get a car loan?');
  await hear(page, 'What describes your current situation best?', 'Eligibility');
});

journey('who closes what covers the page is back on it', async ({ page }) => {
  await openApp(
    page,
    `/root/locator?props=${encodeURIComponent(JSON.stringify({ ...member, type: 'locator', brkc: 'sandbox-locator' }))}`,
  );
  await press(page, 'Detect Automatically');
  await press(page, 'Go Back');
  await hear(page, 'Find Nearest Branches & ATMs', 'Choose a City');
});
