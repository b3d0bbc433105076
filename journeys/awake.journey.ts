import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { BRANCH_CODE } from '../sandbox/deals/redemption';
import { startInFamily } from './support/app';
import { answerWithIncome, chooseFinancing, openCars } from './support/cars';
import { member, openDealsAt } from './support/deals';
import { field, pressable, text } from './support/find';
import { fill, journey, press, see } from './support/journey';

const HOUR = 3_600_000;

/** The phone lies in a pocket for so long. */
async function sleep(page: Page, duration: number): Promise<void> {
  const turn = (state: DocumentVisibilityState) =>
    page.evaluate((visibility) => {
      Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  const now = await page.evaluate(() => Date.now());
  await turn('hidden');
  await page.clock.setSystemTime(now + duration);
  await turn('visible');
}

journey('a list that wakes after hours is loaded anew where it stands, and stays when that fails', async (tools) => {
  const { page, server } = tools;
  const offsets = async () =>
    (await server.state()).requests
      .filter(({ name, body }) => name === 'deals/listing' && (body as { categoryId: unknown }).categoryId === '1')
      .map(({ body }) => Number((body as { offset: unknown }).offset));
  await openDealsAt(page, 'brisko://karachi/places/1/Restaurants');
  await pressable(page, 'Peshawari Dera').hover();
  await page.mouse.wheel(0, 2000);
  await pressable(page, 'Umber Sushi').waitFor();
  await page.waitForTimeout(1000); // the list comes to rest
  const before = await offsets();
  const place = await pressable(page, 'Umber Sushi').boundingBox();

  await sleep(page, HOUR / 60);
  deepEqual(await offsets(), before);

  await server.switches({ path: 'deals/listing', mode: 'http500', times: 1 });
  await sleep(page, 8 * HOUR);
  while ((await offsets()).length === before.length) await page.waitForTimeout(100);
  await page.waitForTimeout(500);
  deepEqual(await pressable(page, 'Umber Sushi').boundingBox(), place);
  equal(await text(page, 'Try Again').count(), 0);

  const failed = (await offsets()).length;
  await sleep(page, 8 * HOUR);
  while ((await offsets()).length < failed + before.length) await page.waitForTimeout(100);
  await page.waitForTimeout(500);
  deepEqual((await offsets()).slice(failed), before);
  deepEqual(await pressable(page, 'Umber Sushi').boundingBox(), place);
});

journey('an offer that wakes weeks later lasts as long less', async ({ page }) => {
  await openDealsAt(page, 'brisko://karachi/card-deal/1001/10010/30-off');
  await see(page, 'Expires in 2 months');
  await sleep(page, 45 * 24 * HOUR);
  await see(page, /^Expires in (1 month|\d+ days)$/);
});

journey(
  'who comes back to a redemption finds the terms of today, and what they had typed',
  async ({ page, context }) => {
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation({ latitude: 24.86, longitude: 67 });
    await openDealsAt(page, 'brisko://karachi/card-deal/1001/10010/30-off', { ...member, userId: 'new-member' });
    await press(page, 'Avail Now');
    await field(page, 'pin_0').click();
    await page.keyboard.type(BRANCH_CODE);
    await press(page, 'Saddar');
    await fill(page, 'Enter bill amount', '20');
    await see(page, '30% off the whole bill');
    const changeDeals = (change: (deals: string) => string) =>
      page.route(/ksbolruuahrndcjchshjhejgjhasdo787kjieo767kjsgeskoyfgwwhkl6/, async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, body: change(await response.text()) });
      });
    await changeDeals((deals) => deals.replaceAll('30% off', '10% off'));
    await sleep(page, HOUR);
    await see(page, '10% off the whole bill');
    equal(await field(page, 'Enter bill amount').inputValue(), '20');
    await changeDeals(() => '[]');
    await sleep(page, HOUR);
    await see(page, 'This Deal is Expired');
  },
);

journey('a half-chosen payment outlives a glance at another app, also without an answer', async (tools) => {
  const { page, server, offline, deepLink } = tools;
  const asked = async () => (await server.state()).requests.filter(({ path }) => path.endsWith('/nphcode')).length;
  const isAskedAgain = async (before: number) => {
    while ((await asked()) === before) await page.waitForTimeout(100);
    await page.waitForTimeout(500);
  };
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://payment-sub-total');
  await pressable(page, 'View Details').first().click();
  await press(page, 'JazzCash');
  await press(page, 'Add FAP');
  await fill(page, 'Enter amount', '12000');

  let before = await asked();
  await server.switches({ path: '/nphcode', mode: 'http500', times: 2 }); // two open pages ask for the payments
  await sleep(page, HOUR / 60);
  await isAskedAgain(before);
  equal(await field(page, 'Enter amount').inputValue(), '12000');

  await offline();
  before = await asked();
  await offline(false);
  await isAskedAgain(before);
  await press(page, 'Submit');
  await see(page, 'FAP: 12,000');
  equal(await pressable(page, 'JazzCash').getAttribute('aria-checked'), 'true');

  await server.switches({ path: '/nphcode', mode: 'http500' });
  // A payment in another tab.
  await page.evaluate(() => {
    window.dispatchEvent(new StorageEvent('storage', { key: 'varnel/localStorage/OpenOrders' }));
  });
  await see(page, 'We could not load your payments.');
});

journey('an open claim that wakes after hours is read anew, and stays when that fails', async (tools) => {
  const { page, server, deepLink } = tools;
  const path = '/public/client/claim/C/list';
  const reads = async () => (await server.state()).requests.filter((one) => one.path.endsWith(path)).length;
  const wakesAndReads = async () => {
    const before = await reads();
    await sleep(page, HOUR);
    while ((await reads()) === before) await page.waitForTimeout(100);
  };
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://user-claims');
  await text(page, 'C-20377').click();
  await see(page, 'Under Review');
  await server.switches({ path, mode: 'http500', times: 1 });
  await wakesAndReads();
  await page.waitForTimeout(500);
  await see(page, 'Under Review');

  const answer = { status: 'Y', data: [{ claimId: 5002, claimNumber: 'C-20377', status: 'Approved' }] };
  await server.switches({ path, mode: 'answer', answer, times: 1 });
  await wakesAndReads();
  await see(page, 'Approved');
});

journey('a plan that is no longer offered can’t be sent; the form waits for another one', async ({ page, server }) => {
  await openDealsAt(page, '/', { ...member, type: 'instalment' });
  await press(page, 'See All Products');
  await text(page, 'Luma Vista 55').click();
  await text(page, '12 Months').first().click();
  await fill(page, 'Your Good Name:', 'Sana Malik');
  await fill(page, 'Your Email Address:', 'sana@example.com');
  await fill(page, 'Your Contact Number:', '03001234567');
  await fill(page, 'Your CNIC Number:', '4210100000089');
  await pressable(page, 'Send Application').waitFor();
  await server.switches(
    { path: 'instalments/product', mode: 'answer', answer: { data: null } },
    {
      path: 'instalments/plans',
      mode: 'answer',
      answer: { data: [{ cardId: -1, plans: [{ id: 1, months: 24, interest: 0, monthlyPayment: 5000 }] }] },
    },
  );
  await sleep(page, 8 * HOUR);
  await see(page, '24 Months');
  await pressable(page, 'Send Application').waitFor({ state: 'hidden' });
  equal(await field(page, 'Your Good Name:').inputValue(), 'Sana Malik');
  await text(page, '24 Months').click();
  await pressable(page, 'Send Application').waitFor();
});

journey(
  'a car loan is planned anew when the price of the car has changed overnight',
  async ({ page, server, deepLink }) => {
    await openCars(page);
    await see(page, 'I want a new car');
    await deepLink('brisko://car/101/1012');
    const plan = async () => {
      await press(page, 'Start Payment Plan');
      await chooseFinancing(page, 'Conventional Financing', 'Kohsar General Insurance');
      await answerWithIncome(page, 200_000);
      await press(page, 'Next');
      await press(page, 'Review');
      await pressable(page, 'This looks good').waitFor();
    };
    await plan();
    await see(page, 'PKR 3,000,000');
    await page.route(/manufacturer\/car\/variant/, async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, body: (await response.text()).replaceAll('3000000', '3200000') });
    });
    await sleep(page, 8 * HOUR);
    await see(page, /price of this car has changed/);
    await pressable(page, 'This looks good').waitFor({ state: 'hidden' });
    await press(page, 'Show the car');
    await plan();
    await see(page, 'PKR 3,200,000');
    await see(page, 'PKR 64,000'); // the insurance of a year
    equal((await server.state()).requests.filter(({ name }) => name === 'cars/apply').length, 0);
  },
);

journey('the nearest branches are those of today’s place, not of yesterday’s', async ({ page, context, server }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 24.86, longitude: 67 });
  await openDealsAt(page, 'brisko://karachi/locator', { ...member, type: 'locator' });
  const froms = async () =>
    (await server.state()).requests
      .filter(({ name }) => name === 'locator/branches')
      .map(({ body }) => Number((body as { lat: unknown }).lat));
  await pressable(page, 'Show on the map').waitFor();
  while (!(await froms()).length) await page.waitForTimeout(100);
  await context.setGeolocation({ latitude: 24.95, longitude: 67.1 });
  await page.waitForTimeout(11_000); // a position counts as fresh for ten seconds
  await sleep(page, 8 * HOUR);
  while ((await froms()).at(-1) !== 24.95) await page.waitForTimeout(100);
});

journey('a policy left open tells days later what is due by then, and stays in view', async ({ page, deepLink }) => {
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://user-policies');
  await text(page, /5200398/).click();
  await press(page, 'Next policy');
  await see(page, '5200777');
  await press(page, 'Premium Details');
  await see(page, '1,300');
  await page.route('**/policy/5200777/C/premium', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    await route.fulfill({ response, json: { ...answer, policy: [{ ...answer.policy[0], grossprem: 2700 }] } });
  });
  await sleep(page, 72 * HOUR);
  await see(page, '2,700');
  await press(page, 'OK');
  await see(page, '3 of 9');
});

journey(
  'lists of the insurer left open are loaded anew days later, and stay in sight meanwhile',
  async ({ page, server, deepLink }) => {
    await startInFamily(page, 'conventional');
    for (const [link, path, shown] of [
      ['shipment-tracker', /\/shiptrack$/, 'In transit'],
      ['user-proposals', /\/proposals$/, 'Documents Required'],
      ['notifications', /\/notification$/, 'Your premium is due soon'],
    ] as const) {
      const count = async () => (await server.state()).requests.filter((one) => path.test(one.path)).length;
      await deepLink(`varnellife://${link}`);
      await see(page, shown);
      const before = await count();
      await server.switches({ path: path.source, mode: 'slow', ms: 1500, times: 1 });
      await sleep(page, 72 * HOUR);
      while ((await count()) === before) await page.waitForTimeout(50);
      await page.waitForTimeout(200);
      equal(await text(page, shown).first().isVisible(), true);
      equal(await page.getByRole('progressbar').and(page.locator(':not([aria-hidden="true"] *)')).count(), 0);
    }
  },
);
