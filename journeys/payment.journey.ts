/*
 * Pays with each method, in a browser and against a test server, and follows the sum from the
 * selection to the wallet and to the list of what is still due. A payment is declined or refused
 * first and then tried again, and the server's requests show that each try sent one order. The
 * last journey reloads a wallet's page and checks where Back leads.
 */
import { deepEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { startInFamily, startSignedIn } from './support/app';
import { pressable, text } from './support/find';
import { fill, journey, press, see, type Tools } from './support/journey';

async function openPayment({ page, deepLink }: Tools) {
  await deepLink('varnellife://payment-sub-total');
  await see(page, 'Total Amount Due:');
}

async function decide(page: Page, amount: string, decision: 'Pay' | 'Decline') {
  const gateway = page.frameLocator('iframe');
  // Waiting for the exact sum makes every decision a check, too: a wallet that asks for another
  // amount ends in a timeout.
  await gateway.getByText(amount, { exact: true }).waitFor();
  await gateway.getByRole('button', { name: decision, exact: true }).click();
}

async function isOff(page: Page, name: string) {
  return (await pressable(page, name).getAttribute('aria-disabled')) === 'true';
}

const methods = [
  { name: 'Easypaisa', declined: 'Your payment was declined. Nothing was charged.' },
  { name: 'JazzCash', declined: 'Your payment was declined. Nothing was charged.' },
  { name: 'Dovrin Etisalat', declined: 'Your payment was declined.' },
];

for (const { name, declined } of methods)
  journey(`${name}: what was chosen is what is paid, after a first try that was declined`, async (tools) => {
    const { page, server } = tools;
    await startInFamily(page, 'conventional');
    // Both rounds make the same choices from the start. The second one has to begin with the full
    // 331,600 again, so the declined try may leave nothing selected or added.
    for (const decision of ['Decline', 'Pay'] as const) {
      await openPayment(tools);
      await see(page, '331,600');
      await pressable(page, 'View Details').first().click();
      await text(page, '5200398').click(); // deselects 26,000
      await press(page, 'Add FAP');
      await fill(page, 'Enter amount', '9999');
      // One below the minimum: 9,999 keeps Submit off, and 10,000 is the first amount that it
      // takes.
      deepEqual(await isOff(page, 'Submit'), true, 'an amount below the minimum is refused');
      await fill(page, 'Enter amount', '10000');
      await press(page, 'Submit');
      await pressable(page, 'Add Duplicate Documents').first().click();
      await see(page, '190,500');
      // 331,600 - 26,000 + 10,000 for the added amount + 500 for the duplicate documents =
      // 316,100. This group has 190,500 of it, the others 125,600.
      await see(page, 'With your selected policies of the other groups you pay Rs. 316,100 in all.');
      await pressable(page, 'Back').last().click();
      await see(page, '316,100');
      await press(page, name);
      await press(page, 'Pay Now');
      await decide(page, 'Rs. 316,100', decision);
      await see(page, decision === 'Pay' ? 'Thank You' : 'Sorry!');
      if (decision === 'Decline') await see(page, declined);
      await pressable(page, 'Menu').waitFor(); // the app returns home by itself
    }
    await openPayment(tools);
    await see(page, '5200398 :');
    deepEqual(await text(page, '5200114 :').count(), 0, 'the paid policy is no longer due');
    const { requests } = await server.state();
    // One order for the declined round and one for the paid one.
    deepEqual(requests.filter((one) => one.path.endsWith('/store/payonline/payment')).length, 2);
  });

journey('a refused payment is told and can be sent again, each time once', async (tools) => {
  const { page, server } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await openPayment(tools);
  await server.switches(
    { path: '/public/client/store', mode: 'no', times: 1 },
    { path: '/public/client/store', mode: 'slow', ms: 300, times: 1 },
  );
  await press(page, 'JazzCash');
  // The double click may send one order only. Together with the press after the refusal that makes
  // the 2 counted at the end.
  await pressable(page, 'Pay Now').dblclick();
  await see(page, 'Something went wrong while processing your payment request please try again');
  await press(page, 'Pay Now');
  await decide(page, 'Rs. 29,000', 'Pay');
  await see(page, 'Thank You');
  const { requests } = await server.state();
  deepEqual(requests.filter((one) => one.path.endsWith('/store/payonline/payment')).length, 2);
});

journey("after a reload on a wallet's page Back never shows its address over another page", async (tools) => {
  const { page } = tools;
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await openPayment(tools);
  await press(page, 'Easypaisa');
  await press(page, 'Pay Now');
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay', exact: true }).waitFor();
  // The reload has to come after the app has marked its entry in the history, as that is the state
  // under test.
  await page.waitForFunction(() => history.state.held);
  await page.reload();
  await see(page, /^We could not confirm your payment/);
  await page.evaluate(() => window.history.back());
  // A fixed time, because the address must still be the payment page's once everything that Back
  // sets off is over.
  await page.waitForTimeout(1000);
  deepEqual(new URL(page.url()).pathname, '/payment-sub-total');
});
