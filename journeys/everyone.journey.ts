import { deepEqual } from 'node:assert/strict';
import { source } from 'axe-core';
import type { Page } from 'playwright-core';
import { chooseFamily, startSignedIn } from './support/app';
import { openCars } from './support/cars';
import { member, openDealsAt } from './support/deals';
import { pressable } from './support/find';
import { journey, openApp, press, see } from './support/journey';

/** What every page has to keep to: readable texts, and a name for whatever can be pressed, filled in or looked at. */
const RULES = [
  'color-contrast',
  'button-name',
  'link-name',
  'image-alt',
  'label',
  'aria-command-name',
  'aria-dialog-name',
  'aria-input-field-name',
  'aria-toggle-field-name',
];
const SETTLED_MS = 6000;

type Fault = { id: string; nodes: { html: string; any: { message: string }[] }[] };
type Axe = { run: (context: object, options: object) => Promise<{ violations: Fault[] }> };

async function faultsOf(page: Page): Promise<string[]> {
  const found = await page.evaluate(
    (rules) => (window as unknown as { axe: Axe }).axe.run(document, { runOnly: rules, resultTypes: ['violations'] }),
    RULES,
  );
  return found.violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, any }) => `${id}: ${any[0]?.message ?? ''} ${html.replace(/ (class|style)="[^"]*"/g, '')}`),
  );
}

/** Fails if a page breaks one of the rules for a while. What is still fading in is hard to read only for a moment. */
async function isForEveryone(page: Page): Promise<void> {
  await page.evaluate(source);
  const end = Date.now() + SETTLED_MS;
  let faults = await faultsOf(page);
  while (faults.length && Date.now() < end) {
    await page.waitForTimeout(500);
    faults = await faultsOf(page);
  }
  deepEqual(faults, [], `on ${decodeURIComponent(page.url()).slice(0, 120)}`);
}

journey('everyone can read the insurer’s pages', async ({ page }) => {
  await openApp(page);
  await chooseFamily(page);
  await isForEveryone(page);
  for (const [path, sight] of [
    ['/need-analysis', 'Select Your Life Stage'],
    ['/email-login', 'Please provide your details.'],
    ['/send-advisor', 'Please provide your details.'],
    ['/contact', 'Contact Details'],
  ] as const) {
    await openApp(page, path);
    await see(page, sight);
    await isForEveryone(page);
  }
});

journey('everyone can read what is a customer’s own', async ({ page }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await press(page, 'Menu');
  await press(page, 'menu-payPremium');
  await see(page, 'Choose your payment method');
  await isForEveryone(page);
  for (const [path, sight] of [
    ['/user-policies', 'Your Policies'],
    ['/user-claims', 'Contact Claim Team'],
    ['/report-selection', 'Tax Certificate'],
    ['/notifications', 'Your premium is due soon'],
  ] as const) {
    await openApp(page, path);
    await see(page, sight);
    await isForEveryone(page);
  }
});

/** The deals as the insurer's app opens them. The second colour of its theme is lighter than the first. */
const opened = { ...member, theme: { accentColor: '#007d8a', accentColorDark: '#029791' } };

journey('everyone can read the deals, the catalogues and car finance', async ({ page }) => {
  for (const [link, sight, props] of [
    ['brisko://karachi', 'New Offers', opened],
    ['brisko://karachi/places/1/Restaurants', 'Burger Yard', opened],
    ['brisko://karachi/detail/1001/Saffron-Angan', 'Brand Offers', opened],
    ['brisko://karachi/branches/1001/Saffron-Angan', 'Bahadurabad', opened],
    ['/', 'Featured Products', { ...opened, type: 'rewards' }],
    ['/', 'See All Products', { ...opened, type: 'instalment' }],
  ] as const) {
    await openDealsAt(page, link, props);
    await see(page, sight);
    await isForEveryone(page);
  }
  await openCars(page);
  await see(page, 'Get your dream car');
  await isForEveryone(page);
});

journey('a small button takes presses close beside it too', async ({ page }) => {
  await openDealsAt(page, 'brisko://karachi', opened);
  const link = pressable(page, 'See All');
  await link.scrollIntoViewIfNeeded();
  await page.waitForTimeout(500); // banners above may still come and push the link down
  await link.click({ position: { x: 10, y: -9 }, force: true });
  await pressable(page, 'Filters').waitFor();
});
