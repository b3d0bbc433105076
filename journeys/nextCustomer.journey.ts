/*
 * Lets two customers use the same browser page in turn and checks that neither inherits anything
 * from the other: no typed form, no doubt about a request for points, no card in the wallet. The
 * app is opened anew with the props of the customer whose turn it is. The second journey also ends
 * the session between two steps.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { member, openDealsAt } from './support/deals';
import { field, pressable, text } from './support/find';
import { fill, journey, press, see } from './support/journey';

/**
 * Differs from the first customer in the id alone, so whatever the app keeps apart it has to keep
 * apart by that.
 */
const next = { ...member, userId: '50999-conventional' };

async function redeem(page: Page, props: object): Promise<void> {
  await openDealsAt(page, '/', { ...props, type: 'rewards' });
  await text(page, 'Noorsa Cabin Case').click();
  await press(page, 'Apply');
  await field(page, 'Enter name').waitFor();
  // The four fields have to start empty, although an earlier customer has filled in the same form.
  deepEqual(
    await page.locator('input').evaluateAll((inputs) => inputs.map((input) => (input as HTMLInputElement).value)),
    ['', '', '', ''],
  );
  await fill(page, 'Enter name', 'Sana Malik');
  await fill(page, 'Enter email', 'sana@example.com');
  await fill(page, 'Enter contact number', '03001234567');
  await field(page, 'Search Cards').click();
  await press(page, 'Marvi Debit');
  await press(page, 'Submit');
}

journey('points asked for in vain by one customer keep the next one from nothing', async ({ page, server }) => {
  // One answer is lost, so the first customer stays in doubt. The next one's request goes through,
  // and the first is then warned of a second one.
  await server.switches({ path: 'rewards/redeem', mode: 'lost', times: 1 });
  await redeem(page, member);
  await see(page, /can’t tell whether/);
  await redeem(page, next);
  await see(page, 'Your request has been sent.');
  await redeem(page, member);
  await see(page, /would be a second one/);
});

journey('a wallet is its customer’s, and an expired token costs nobody a form', async ({ page, server }) => {
  const openCard = (props: object) => openDealsAt(page, 'brisko://karachi/membership/me/all/7/any', props);
  await openCard(member);
  await press(page, 'Add to Wallet');
  await pressable(page, 'Remove').waitFor();
  await openCard(next);
  await pressable(page, 'Add to Wallet').waitFor();
  await openCard(member);
  await pressable(page, 'Remove').waitFor();

  await server.expire();
  await press(page, 'Remove');
  await pressable(page, 'Add to Wallet').waitFor();
  await press(page, 'Apply');
  await fill(page, 'Your Good Name:', 'Sara Khan');
  await fill(page, 'Your Email Address:', 'sara@uno.pk');
  await fill(page, 'Your Contact Number:', '03001234567');
  await page.keyboard.press('Tab');
  await press(page, 'Send Application');
  await pressable(page, 'Add to Wallet').waitFor();
  // The application was sent with an expired token and has still arrived, exactly once.
  equal((await server.state()).outbox.length, 1);
});
