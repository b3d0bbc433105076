import { deepEqual, equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { ENTER, startHome, startSignedIn } from './support/app';
import { field, pressable, text } from './support/find';
import { fill, journey, press, see, seeNot, type Tools, telemetry } from './support/journey';

const pages: [link: string, content: string | RegExp][] = [
  ['user-policies', '6100982'],
  ['policy-detail', 'Accidental Death'],
  ['shipment-tracker', '5077103'],
  ['user-proposals', 'P-88431'],
  ['pay-via-bank', '10026100982'],
  ['notifications', 'Your year with us'],
  ['notifications/9003', 'Thank you for another year of trust'],
  ['locator/Karachi', /Sahil Centre/],
  ['products', 'Education Plans'],
  ['payment-sub-total', /Total Amount Due:|^We could not load your payments/],
  ['user-claims', 'C-20533'],
  ['card', 'Policy Number: 6100417'],
];

const standing = async ({ page, server, deepLink }: Tools) => {
  const response = {
    ...Object.fromEntries(
      ['sub_username', 'sub_email', 'sub_phone', 'sub_dob', 'tkf_policy'].map((name) => [name, null]),
    ),
    ...{ sub_user_id: 'Ayesha@example.com', sub_id: '50121', cnic: '4210100000011', nph_code: 'NPH0004101' },
    ...{ conv_policy: '2', cnv_proposals: '2', noti_unread_count: null },
  };
  await server.switches(
    { path: '/public/qv2/detail', mode: 'answer', answer: { status: 200, response } },
    { path: '/public/', mode: 'nulls' },
  );
  await startSignedIn(page, 'Ayesha@example.com');
  for (const [link, content] of pages) {
    await deepLink(`varnellife://${link}`);
    await see(page, content);
  }
};
journey('lists full of nulls leave every page standing', standing, { seconds: 240 });

journey(
  'a record without number and counts hides neither policies nor family',
  async ({ page, server, deepLink, storage }) => {
    const answer = { status: 200, response: { sub_id: '50121', sub_user_id: 'Ayesha@example.com' } };
    await server.switches({ path: '/public/qv2/detail', mode: 'answer', answer });
    await startSignedIn(page, 'Ayesha@example.com');
    await deepLink('varnellife://user-policies');
    await see(page, 'Your policies could not be loaded.');
    await press(page, 'Insurance type');
    await press(page, ENTER.takaful);
    await see(page, 'Your Policies');
    equal(JSON.parse((await storage())['varnel/localStorage/UserPreferences'] ?? '').appType, 'islamic');
  },
);

journey(
  'a page that fails is replaced alone, and can be tried again',
  async ({ page, deepLink }) => {
    await startHome(page);
    await page.evaluate(() => {
      const { split } = String.prototype;
      String.prototype.split = function (this: string, ...by: Parameters<typeof split>) {
        if (this.startsWith('Varnel Life opened')) throw new Error('a fault of the page');
        return split.apply(this, by);
      } as typeof split;
      Object.assign(window, {
        mend: () => {
          String.prototype.split = split;
        },
      });
    });
    await deepLink('varnellife://about');
    await see(page, 'This page could not be loaded.');
    await press(page, 'Back');
    await see(page, 'Get Started');
    await deepLink('varnellife://about');
    await see(page, 'This page could not be loaded.');
    const reports = (await telemetry(page)).filter(({ name }) => name === 'recordError');
    equal(reports.length, 2);
    await page.evaluate(() => (window as unknown as { mend: () => void }).mend());
    await press(page, 'Try again');
    await see(page, /^Varnel Life opened its first office/);
  },
  { allow: [/a fault of the page/] },
);

async function openRegistration(page: Page, id: string) {
  await page.goto('/register');
  await fill(page, 'Email Address / Mobile Number', id);
  await press(page, 'Submit');
  await field(page, 'Name *').waitFor();
  return field(page, 'Name *').inputValue();
}

journey('details entered for one registration greet no other', async ({ page }) => {
  await startHome(page);
  equal(await openRegistration(page, 'first@example.com'), '');
  await fill(page, 'Name *', 'Faisal Mirza');
  await fill(page, 'Mobile Number *', '03001112233');
  await fill(page, 'CNIC/Policy *', '42101-0000000-0');
  await fill(page, 'Set your new Password *', 'blue-Harbour-77');
  await press(page, 'Next');
  await see(page, 'Policy does not exist');
  equal(await openRegistration(page, 'second@example.com'), '');
  equal(await field(page, 'CNIC/Policy *').inputValue(), '');
  equal(await openRegistration(page, 'First@example.com'), 'Faisal Mirza');
});

journey('what could not be loaded is not told as missing', async ({ page, server, deepLink }) => {
  const path = '/public/client/4210100000011/C/policy';
  const shipments = 'shiptrack$';
  await startSignedIn(page, 'Ayesha@example.com');
  await server.switches({ path, mode: 'fail', times: 2 }, { path: shipments, mode: 'fail', times: 1 });
  await deepLink('varnellife://card');
  await see(page, 'Your policies could not be loaded.');
  await deepLink('varnellife://user-policies');
  await see(page, 'Your policies could not be loaded.');
  await press(page, 'Try again');
  await see(page, '6100982');
  await deepLink('varnellife://shipment-tracker');
  await see(page, 'Something went wrong!');
  await press(page, 'Try again');
  await see(page, '5077103');
});

journey('a refusal is told in the words meant for it, and offers no new try', async ({ page, server, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  const answer = { status: 'N', message: 'internal 17', msg: 'No proposals yet' };
  await server.switches(
    { path: '/C/policy$', mode: 'no' },
    { path: '/C/proposals$', mode: 'answer', answer, times: 1 },
    { path: '/C/proposals$', mode: 'answer', answer: { status: 'N', message: 'internal 17' } },
  );
  await deepLink('varnellife://user-policies');
  await see(page, 'No Policy(s) Found!');
  equal(await text(page, 'Try again').count(), 0);
  await deepLink('varnellife://user-proposals');
  await see(page, 'No proposals yet');
  await press(page, 'Back');
  await deepLink('varnellife://user-proposals');
  await seeNot(page, 'No proposals yet');
  await see(page, 'Ayesha Siddiqui');
  equal(await text(page, /internal|Try again/).count(), 0);
});

journey('the hint at more content covers nothing, and goes at the end', async ({ page, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://policy-detail');
  await see(page, 'Nominee(s)');
  const hint = await pressable(page, 'Scroll down').boundingBox();
  const body = await page.getByTestId('PolicyDetailScreen').boundingBox();
  ok(hint && body && hint.y >= body.y + body.height, 'it stands below the content');
  await press(page, 'Scroll down');
  await pressable(page, 'Scroll down').waitFor({ state: 'hidden' });
  await deepLink('varnellife://shipment-tracker');
  await see(page, '5077103');
  equal(await pressable(page, 'Scroll down').count(), 0);
});

journey("a choice closes with the screen that asked, and by the browser's Back", async ({ page, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://claim-lodge');
  await press(page, 'Policy No.');
  await see(page, 'Select Policy No.');
  await page.evaluate(() => window.history.back());
  await page.getByText('Select Policy No.').waitFor({ state: 'hidden' });
  await see(page, 'Accidental Death');
  await page.evaluate(() => window.history.back());
  await press(page, 'Your Policies');
  await see(page, 'Please select an option');
  await deepLink('varnellife://about');
  await page.getByText('Please select an option').waitFor({ state: 'hidden' });
  await see(page, /^Varnel Life opened its first office/);
});

journey('analytics knows a restored sign-in', async ({ page }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await page.goto('/home');
  await see(page, 'Your Policies');
  const ids = async () => (await telemetry(page)).filter(({ name }) => name === 'setUserId').map(({ args }) => args[0]);
  await page.waitForFunction(() =>
    JSON.stringify((window as { __telemetry?: unknown }).__telemetry).includes('setUserId'),
  );
  deepEqual(new Set(await ids()), new Set(['50121']));
});

journey('offline, the notice takes its own room and the menu its pictures from before', async ({ page, offline }) => {
  await startHome(page);
  await page.waitForResponse((response) => response.url().includes('changePassword')); // loaded ahead when all is quiet
  await offline();
  await see(page, /^No internet Connection!/);
  const notice = await text(page, /^No internet Connection!/).boundingBox();
  const start = await pressable(page, 'Get Started').boundingBox();
  ok(notice && start && start.y + start.height <= notice.y);
  await press(page, 'Menu');
  const picture = pressable(page, 'menu-about').locator('img');
  await picture.waitFor();
  ok(await picture.evaluate((image: HTMLImageElement) => image.decode().then(() => image.naturalWidth > 0)));

  // The keyboard stays with the menu.
  for (let step = 0; step < 20; step++) {
    await page.keyboard.press('Tab');
    equal(await page.evaluate(() => document.activeElement?.getAttribute('aria-label') === 'Get Started'), false);
  }
});
