/*
 * Pays the same premium twice over: the first visit to the wallet's page is left, the second is
 * finished. The server's own list of payments then shows what became of each.
 */
import { deepEqual } from 'node:assert/strict';
import { goBack, openLink, press, see } from './support/app';
import { startSignedIn } from './support/customer';
import { openHostedPage } from './support/hostedPage';
import { serverState } from './support/server';
import { walk } from './support/walk';

walk("a premium is paid on a wallet's page, after a first visit that was given up", async () => {
  await startSignedIn('Ayesha@example.com');
  await openLink('varnellife://payment-sub-total');
  await see('Total Amount Due:');
  await press('JazzCash');
  await press('Pay Now');
  await openHostedPage();
  await goBack();
  await see('Leave this page?');
  await press('Leave');
  await see('We could not confirm');

  await press('JazzCash');
  await press('Pay Now');
  await see('Cancel'); // asked once more
  await press('Pay Now');
  const wallet = await openHostedPage();
  await wallet.press('Pay');
  await see('Your payment of Rs. 29,000 has been received.');
  await see('Your Policies'); // the app returns home by itself
  const { payments } = await serverState();
  // A payment without an outcome is read as 'open'. The visit that was given up must stay in the
  // list unbooked, and only the paid one may be booked.
  deepEqual(
    payments.map(({ policies, outcome = 'open', booked }) => [policies.join(), outcome, booked]),
    [
      ['6100417,6100982', 'open', false],
      ['6100417,6100982', 'paid', true],
    ],
  );
});
