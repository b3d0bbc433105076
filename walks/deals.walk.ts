/*
 * Walks through the deals as a guest, who is sent to the sign-in, and as a customer, who redeems
 * one. Both enter from the host's menu by the same helper. The second walk also follows Back
 * through the levels, which needs the deal's page to be opened again after the redemption.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { BRANCH_CODE } from '../sandbox/deals/redemption';
import { device } from './phone/device';
import { fill, goBack, openApp, press, see, seeNot } from './support/app';
import { startSignedIn } from './support/customer';
import { requestsTo } from './support/server';
import { walk } from './support/walk';

async function openDeals() {
  await press('Menu');
  await press('menu-rewards');
}

walk('a guest reads why a deal is not for them, and is led to the sign-in', async () => {
  await openApp();
  await press('Enter Varnel Life');
  await openDeals();
  await press('Detect Automatically');
  await press('Restaurants');
  await press('Burger Yard');
  await press('Two burgers for the price of one');
  await press('Avail Now');
  await see('Please "Sign-in" to avail this offer.');
  await press('Ok');
  await press('Email or Mobile Number');
  await see('Keep me logged in');
});

walk('a deal is redeemed, and Back leads level by level to the host', async () => {
  await startSignedIn('sana@example.com');
  await openDeals();
  // Waits until the host's page is gone, or the check after Back could be met by the page it
  // started from.
  await seeNot('We care for');
  await goBack(); // Back also works while the deals are still loading
  await see('We care for');
  await openDeals();
  await press('Detect Automatically');
  await press('Restaurants');
  await press('Burger Yard');
  await press('Two burgers for the price of one');
  await press('Avail Now');
  // Each sign of the code has its own field, counted from 0: the first goes into pin_0, the second
  // into pin_1.
  for (const [place, sign] of [...BRANCH_CODE].entries()) await fill(`pin_${place}`, sign);
  await press('Clifton');
  await see('Deal redeemed successfully, have a good time!');
  const redemptions = await requestsTo('redemption/redeem');
  // A second request would fail this too, even if the server had turned it down.
  deepEqual(
    redemptions.map(({ body, status }) => [(body as { pin: string }).pin, status]),
    [[BRANCH_CODE, 200]],
  );

  await press('Enjoy More Deals');
  await press('Restaurants');
  await press('Burger Yard');
  await press('Two burgers for the price of one');
  await see('Tell the staff before you order.');
  for (const page of ['Your Offers', 'Trending', 'Hungry right now?', 'We care for']) {
    await goBack();
    await see(page);
  }
  // The phone counts each Back that the app leaves to the system. None of the four may have been
  // one.
  equal(device.exits, 0);
});
