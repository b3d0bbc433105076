import { equal } from 'node:assert/strict';
import type { BrowserContext, Page } from 'playwright-core';
import { BRANCH_CODE } from '../sandbox/deals/redemption';
import { startSignedIn } from './support/app';
import { member, openDeals, openDealsAt } from './support/deals';
import { field, pressable, text } from './support/find';
import { fill, journey, press, see, seeNot } from './support/journey';

const newcomer = { ...member, userId: 'new-member' };
const AWAITED = 'If your last redemption counted, it appears here within two minutes.';

async function standInKarachi(context: BrowserContext): Promise<void> {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 24.86, longitude: 67 });
}

async function openCode(page: Page, context: BrowserContext): Promise<void> {
  await standInKarachi(context);
  await openDealsAt(page, 'brisko://karachi/card-deal/1001/10010/30-off', newcomer);
  await press(page, 'Avail Now');
}

async function typeCode(page: Page, branch = 'Saddar'): Promise<void> {
  await field(page, 'pin_0').click();
  await page.keyboard.type(BRANCH_CODE);
  await press(page, branch);
}

journey('two quick taps count as one', async ({ page }) => {
  await openDealsAt(page, 'brisko://karachi');
  await pressable(page, 'Family platter for four Olive & Thyme').dblclick();
  await see(page, 'Tell the staff before you order.');
  await press(page, 'Olive & Thyme');
  await see(page, 'Our Offers');
  await pressable(page, 'Back').dblclick();
  await see(page, 'Tell the staff before you order.');
  await pressable(page, 'Back').dblclick();
  await see(page, 'Search best discounts here');
});

journey('a deal is redeemed although the sign-in has expired meanwhile', async ({ page, context, server }) => {
  await openCode(page, context);
  await typeCode(page);
  await server.expire();
  await fill(page, 'Enter bill amount', '2000');
  await press(page, 'Verify Now');
  await see(page, /^VR-\d+$/);
  await press(page, 'Enjoy More Deals');
  await text(page, 'Redeemed Deals').click();
  await see(page, 'PKR 600');
  equal(await text(page, 'PKR 600').count(), 1);
});

journey('who goes back while a deal is redeemed gets the receipt, whatever they look at', async (tools) => {
  const { page, context, server } = tools;
  const offer = 'Two burgers for the price of one';
  await standInKarachi(context);
  await openDealsAt(page, 'brisko://karachi', newcomer);
  for (const name of [/^Restaurants$/, 'Burger Yard', offer]) await text(page, name).first().click();
  await press(page, 'Avail Now');
  await server.switches({ path: 'redemption/redeem', mode: 'slow', ms: 15_000, times: 1 });
  await typeCode(page, 'Clifton');
  for (const screen of ['Tell the staff before you order.', 'Our Offers', 'Peshawari Dera', 'Redeemed Deals']) {
    await press(page, 'Back');
    await see(page, screen);
  }
  await text(page, 'Redeemed Deals').click();
  await see(page, AWAITED);
  await see(page, /^VR-\d+$/);
  await see(page, offer);
  await page.goBack(); // meant for the screen below, it must not close the receipt
  await page.waitForTimeout(1100);
  await see(page, /^VR-\d+$/);
  await page.goBack();
  await seeNot(page, /^VR-\d+$/);
  await see(page, 'Your Redemptions');
  await see(page, offer);
});

journey('who comes back to the deals before a redemption is answered has used the deal once', async (tools) => {
  const { page, context } = tools;
  await standInKarachi(context);
  await startSignedIn(page, 'sana@example.com');
  const offer = 'Two burgers for the price of one'; // three times
  const openDeal = async () => {
    for (const name of [/^Restaurants$/, 'Burger Yard', offer]) await text(page, name).first().click();
    await pressable(page, 'Avail Now').waitFor();
  };
  const redeem = async () => {
    await openDeal();
    await press(page, 'Avail Now');
    await typeCode(page, 'Clifton');
  };
  await openDeals(page);
  await press(page, 'Karachi, Pakistan');
  await redeem();
  await press(page, 'Enjoy More Deals');
  let isBack = false;
  await page.route(/deal\/redeem/, async (route) => {
    const response = await route.fetch(); // the service has booked it, but its answer is slow
    while (!isBack) await page.waitForTimeout(50);
    await route.fulfill({ response });
  });
  await redeem();
  for (const screen of ['Tell the staff before you order.', 'Your Offers', 'Peshawari Dera', 'Redeemed Deals']) {
    await press(page, 'Back');
    await see(page, screen);
  }
  await press(page, 'Back');
  await openDeals(page);
  await openDeal();
  isBack = true;
  await press(page, 'Enjoy More Deals');
  await page.waitForTimeout(1000);
  await see(page, offer);
  equal(await text(page, /^You have redeemed this deal/).count(), 0);
});

journey('a redemption that a reload broke off may still arrive: a list of that time settles nothing', async (tools) => {
  const { page, context, server } = tools;
  await openCode(page, context);
  await typeCode(page);
  await fill(page, 'Enter bill amount', '2000');
  await server.switches({ path: 'redemption/redeem', mode: 'slow', ms: 12_000, times: 1 });
  await Promise.all([page.waitForRequest(/deal\/redeem/), press(page, 'Verify Now')]);
  await page.reload();
  await press(page, 'Your Redemptions');
  await see(page, AWAITED);
  await press(page, 'Back');
  await press(page, 'Avail Now');
  await see(page, /^We could not confirm your redemption/);
  equal(await field(page, 'pin_0').count(), 0);
});

journey('a receipt stays readable without a connection', async ({ page, context, offline }) => {
  await openCode(page, context);
  await typeCode(page);
  await fill(page, 'Enter bill amount', '2000');
  await press(page, 'Verify Now');
  await see(page, /^VR-\d+$/);
  await offline();
  await page.waitForTimeout(1000);
  equal(await text(page, 'Oops, your connection seems off...').count(), 0);
  await text(page, /^VR-\d+$/).click(); // no notice lies over the code
});

journey('what one tab of the browser has in doubt, another one does not offer', async ({ page, context, server }) => {
  await openCode(page, context);
  await typeCode(page);
  await fill(page, 'Enter bill amount', '2000');
  const other = await context.newPage();
  await openCode(other, context);
  await field(other, 'pin_0').waitFor();
  await page.bringToFront();
  await server.switches({ path: 'redemption/redeem', mode: 'lost', times: 1 });
  await press(page, 'Verify Now');
  await see(page, /^We could not confirm your redemption/);
  await see(other, /^We could not confirm your redemption/);
});

journey(
  'a member whose sign-in failed is asked to try again, and can then redeem',
  async ({ page, context, server }) => {
    await server.switches({ path: 'deals/signIn', mode: 'http500', times: 2 });
    const redemptionButton = { buttonLabel: 'Avail Now', alertMessage: 'This offer is not applicable' };
    const props = { ...newcomer, redemptionButton };
    await openDealsAt(page, 'brisko://karachi/card-deal/1001/10010/30-off', props);
    const retry = 'We could not sign you in. Try Again';
    await press(page, retry);
    await press(page, retry);
    await press(page, 'Avail Now');
    await see(page, /^Your browser keeps your location/);
    await standInKarachi(context);
    await press(page, 'Try Again');
    await field(page, 'pin_0').waitFor();
  },
);

journey(
  "the browser's Back closes what lies over a screen, and a found city that is the current one leads home",
  async (tools) => {
    const { page, context } = tools;
    await standInKarachi(context);
    await openDealsAt(page, 'brisko://karachi/places/1/Restaurants', newcomer);
    await press(page, 'Filters');
    await see(page, 'Refine Results');
    await page.goBack();
    await seeNot(page, 'Refine Results');
    await see(page, 'Burger Yard');
    await openDealsAt(page, 'brisko://karachi', newcomer);
    await press(page, 'Karachi');
    await press(page, 'Detect Automatically');
    await see(page, 'Redeemed Deals');
  },
);

journey('answers full of holes keep nobody out', async ({ page, server }) => {
  await server.switches({ path: '^(deals/(?!configuration)|redemption|notification|analytics)', mode: 'nulls' });
  await openDealsAt(page, 'brisko://karachi/detail/1001/Saffron-Angan', newcomer);
  await see(page, '30% off the whole bill');
  await openDealsAt(page, 'brisko://karachi', newcomer);
  await see(page, /^Restaurants$/);
  await text(page, 'Redeemed Deals').click();
  await see(page, "Alas, you haven't redeemed any deals yet.");
});

journey('who looks for a redemption in doubt at once may try again after a while on the list', async (tools) => {
  const { page, context, server, offline } = tools;
  await openCode(page, context);
  await typeCode(page);
  await fill(page, 'Enter bill amount', '2000');
  await server.switches({ path: 'redemption/redeem', mode: 'fail', times: 1 });
  await press(page, 'Verify Now');
  await see(page, /^We could not confirm your redemption/);
  await offline();
  await page.waitForTimeout(1000);
  await pressable(page, 'Your Redemptions').click({ trial: true }); // no notice lies over it
  await offline(false);
  await press(page, 'Your Redemptions');
  await see(page, AWAITED);
  await press(page, 'Back');
  await see(page, /^We could not confirm your redemption/);
  await page.clock.setSystemTime(Date.now() + 60_000); // the service may book for ten seconds more
  await press(page, 'Your Redemptions');
  const lists = async () => (await server.state()).requests.filter(({ name }) => name === 'redemption/history').length;
  while ((await lists()) < 3) await page.waitForTimeout(200);
  await see(page, "Alas, you haven't redeemed any deals yet.");
  await press(page, 'Back');
  await field(page, 'pin_0').waitFor();
});
