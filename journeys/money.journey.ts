/*
 * Drives the app in a real browser through paying, and through what can come between: going back,
 * reloading, an ended session, a second tab or a second device. The usual path is a sign-in, a
 * deep link to the payment page, a method and Pay Now, and then a decision in the wallet's iframe.
 * Routes and server switches hold or slow single answers, so that the steps meet in a known order;
 * they have to be set before the press that sends the request. What the app tells is checked on
 * the page, and the number of orders in the server's own list of requests. An order that got no
 * clear end must lead to a question before a second one is sent.
 */
import { deepEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { PHONE } from '../scripts/chromium';
import { ENTER, signIn, signInAgain, startInFamily, startSignedIn } from './support/app';
import { pressable, text } from './support/find';
import { journey, press, see, seeNot, type Tools } from './support/journey';

/**
 * These words stand on the page as well as in the dialog that `question` looks for, so seeing them
 * does not prove that the app is asking.
 */
const UNCONFIRMED = 'We could not confirm your payment. Please check its status before paying again.';
const REFUSED = 'Something went wrong while processing your payment request please try again';
const DUE_CHANGED = 'What is due has changed. Please check the amount.';
/**
 * Compared as a whole with the path of a recorded request in `orders`, and used with a leading
 * `**` as the pattern of a route in `holdOrder`.
 */
const STORE = '/public/client/store/payonline/payment';

async function openPayment({ deepLink, page }: Pick<Tools, 'deepLink' | 'page'>) {
  await deepLink('varnellife://payment-sub-total');
  await see(page, 'Total Amount Due:');
}

async function payWith(page: Page, method: string) {
  await press(page, method);
  await press(page, 'Pay Now');
}

/**
 * The name has to match exactly, so that a longer name with "Pay" in it is not taken. A frame
 * locator is strict: two iframes on the page would be an error here, not a silent choice of the
 * first.
 */
const inGateway = (page: Page, name: string) => page.frameLocator('iframe').getByRole('button', { name, exact: true });

/**
 * Told from other dialogs by its words. It has a Pay Now of its own, as the page beneath has, so
 * the journeys look for the button inside this locator.
 */
const question = (page: Page) => page.getByRole('dialog').filter({ hasText: UNCONFIRMED });

/** Holds the wallet's next answer back until the function that this gives is called. */
async function holdWallet(page: Page) {
  let letGo = () => {};
  // A promise runs its function at once, so `letGo` is already the real one when it is returned.
  const held = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // The request itself waits here, so the server does not learn the decision before the release.
  // The route stays in place, but a settled promise holds nothing: later decisions pass straight
  // through.
  await page.route('**/gateway/decide', async (route) => {
    await held;
    await route.continue().catch(() => {}); // the page may be closed by now
  });
  return letGo;
}

/**
 * Lets the insurer store the page's next order, but holds the answer back until the function that this gives is called.
 */
async function holdOrder(page: Page) {
  let letGo = () => {};
  const held = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route(
    `**${STORE}`,
    async (route) => {
      // Fetched before the wait, so the server has already counted the order while the page still
      // knows nothing of it. This is the difference to `holdWallet`, where the server has to wait
      // too.
      const response = await route.fetch();
      await held;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  return letGo;
}

/**
 * Goes back as the browser does. Unlike `page.goBack()` this waits for no other page: the app may have a question
 * first.
 */
const browserBack = (page: Page) => page.evaluate(() => window.history.back());

/**
 * Counts what reached the server, whatever became of it. An order that the app holds back behind
 * its question does not show up here.
 */
const orders = async ({ server }: Tools) => (await server.state()).requests.filter((one) => one.path === STORE).length;

/** Pays, and goes back before the wallet has answered. Gives the function that lets it answer. */
async function leaveUnanswered(tools: Tools) {
  const { page } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  // The route has to stand before the click, or the decision could get through. `noWaitAfter`
  // keeps the click from waiting for a navigation that cannot end while the request is held.
  const letGo = await holdWallet(page);
  await inGateway(page, 'Pay').click({ noWaitAfter: true });
  await press(page, 'Back');
  await see(page, 'If you have paid, wait for the confirmation.');
  return letGo;
}

journey(
  'who goes back before the wallet has answered is not offered the same payment as if nothing was',
  async (tools) => {
    const { page } = tools;
    const letGo = await leaveUnanswered(tools);
    await press(page, 'Wait');
    // Choosing to wait does not use up the question: going back once more has to ask again.
    await page.goBack();
    await see(page, 'If you have paid, wait for the confirmation.');
    await press(page, 'Leave');
    await see(page, UNCONFIRMED);
    await see(page, 'Order number: VL70001');
    // The wallet's page has been left by now, so this late release must not take the doubt away:
    // the next payment is still met with the question.
    letGo();
    await payWith(page, 'Easypaisa');
    await press(page, 'Cancel');
    // Waits until the question is gone, because the next Pay Now is meant for the page and not for
    // the dialog.
    await pressable(page, 'Cancel').waitFor({ state: 'hidden' });
    deepEqual(await orders(tools), 1, 'no second order without the question');
    await press(page, 'Pay Now');
    await question(page).getByRole('button', { name: 'Pay Now' }).click();
    await inGateway(page, 'Pay').waitFor();
    // The first order and the one that was confirmed in the question.
    deepEqual(await orders(tools), 2);
  },
);

journey('a total that changes beneath the question is seen before it is paid', async (tools) => {
  const { page } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  await inGateway(page, 'Pay').waitFor();
  await press(page, 'Back');
  await press(page, 'Leave');
  await press(page, 'Pay Now');
  await question(page).waitFor();
  // Set only after the question has opened, so the page still counts with the old sum of 29,000.
  // The next fetch raises the first entry by 1,000, which gives the 30,000 awaited below.
  await page.route('**/nphcode', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.Scenario1[0].np2_totpremium += 1000;
    await route.fulfill({ response, json });
  });
  // The event makes the app ask again for what is due. The changed total has to close the
  // question, so that nobody confirms a sum not yet seen.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))); // as after a look at the wallet
  await question(page).waitFor({ state: 'hidden' });
  await see(page, '30,000');
  deepEqual(await orders(tools), 1);
});

journey('an order for an earlier choice opens no wallet', async (tools) => {
  const { page, deepLink } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await openPayment(tools);
  await press(page, 'Premium Due'); // deselects 24,000
  // The order that is held is for the 5,000 left of 29,000. Its answer comes back only after the
  // policy's own page has led to a new payment with the 24,000 chosen again.
  const letGo = await holdOrder(page);
  await payWith(page, 'JazzCash');
  await deepLink('varnellife://policy-detail');
  await press(page, 'Premium Details');
  await press(page, 'Pay Premium');
  await see(page, 'Rs. 24,000');
  letGo();
  // The late answer belongs to the choice of 5,000, so it must not open a wallet over this page.
  // The next press then has to bring one that asks for 24,000 + 5,000 = 29,000.
  await see(page, '29,000');
  await press(page, 'Pay Now');
  await page.frameLocator('iframe').getByText('Rs. 29,000', { exact: true }).waitFor();
});

journey("Back during a wallet's report", async (tools) => {
  const { page, server } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  // Three seconds leave time to go back while the report is under way. The wait of 4,000 ms
  // further down is longer than that, so the late answer has arrived when the order number is
  // looked for again.
  await server.switches({ path: '/public/client/response', mode: 'slow', ms: 3000 });
  await inGateway(page, 'Pay').click();
  await see(page, 'Confirming your payment');
  await browserBack(page);
  await see(page, UNCONFIRMED);
  await page.waitForTimeout(4000); // the answer to the report has come by now
  await see(page, 'Order number: VL70001');
  await press(page, 'Done');
  await see(page, 'We care for');
});

journey('the question whether to leave goes once the wallet has returned', async (tools) => {
  const { page, server } = tools;
  const letGo = await leaveUnanswered(tools);
  // Slows the report, so that "Confirming your payment" stands long enough to be seen. The
  // question left open by `leaveUnanswered` must then vanish without an answer, since there is no
  // longer a wallet's page to leave.
  await server.switches({ path: '/public/client/response', mode: 'slow', ms: 1500 });
  letGo();
  await see(page, 'Confirming your payment');
  await pressable(page, 'Leave').waitFor({ state: 'hidden' });
  await see(page, /has been received/);
});

journey('a changed selection is what is paid, whichever way leads to the wallet', async (tools) => {
  const { page } = tools;
  await startInFamily(page, 'conventional');
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  await page.frameLocator('iframe').getByText('Rs. 331,600', { exact: true }).waitFor();
  await browserBack(page);
  await press(page, 'Leave');
  await press(page, 'Revival'); // deselects 126,000
  await see(page, '205,600');
  // Forward leads towards the wallet's page for 331,600, which no longer fits the choice: 331,600
  // - 126,000 = 205,600. The app has to stay with the new sum and show no iframe.
  await page.goForward();
  await see(page, '205,600');
  deepEqual(await page.locator('iframe').count(), 0, 'the old page stays closed');
  await press(page, 'Pay Now');
  // The first order was left without an answer, so the question comes before the second one,
  // although the sum is another.
  await question(page).getByRole('button', { name: 'Pay Now' }).click();
  await page.frameLocator('iframe').getByText('Rs. 205,600', { exact: true }).waitFor();

  // The second wallet page is drawn sooner than the first one, before the browser knows of it.
  await page.waitForFunction(() => history.state.held);
  await browserBack(page);
  await press(page, 'Wait');
  await inGateway(page, 'Pay').click();
  await see(page, 'Thank You');
  // The address has to have changed before going back, or the step would start from the wallet's
  // entry in the history. From the confirmation, Back must lead home and not to the paid wallet.
  await page.waitForURL('**/confirmation');
  await page.goBack();
  await see(page, 'We care for');
});

journey("Back asks on a wallet's page also after a look at the notifications", async (tools) => {
  const { page } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  await inGateway(page, 'Pay').waitFor();
  // Waits until the app has marked its entry in the history. A step taken earlier could go back
  // past the wallet's page without the question.
  await page.waitForFunction(() => history.state.held);
  await press(page, 'Notifications, 3 unread');
  await see(page, 'Policy document sent');
  await browserBack(page);
  await seeNot(page, 'Policy document sent');
  // The first Back has only closed the notifications. Each of the next two has to ask: Wait keeps
  // the wallet's page and so allows a second try, Leave ends on the payment page.
  for (const answer of ['Wait', 'Leave']) {
    await browserBack(page);
    await press(page, answer);
  }
  await see(page, 'Total Amount Due:');
  deepEqual(new URL(page.url()).pathname, '/payment-sub-total');
});

journey("a payment that a link opens over a wallet's page leads back to it", async (tools) => {
  const { page, deepLink } = tools;
  await startInFamily(page, 'conventional');
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  await inGateway(page, 'Pay').waitFor();
  await page.waitForFunction(() => history.state.held);
  await deepLink('varnellife://payment-group/0');
  // A fixed time, because the address and the wallet look the same before and after, so there is
  // no change to wait for.
  await page.waitForTimeout(1000); // the link leads away, and the app back to the wallet
  await page.frameLocator('iframe').getByText('Rs. 331,600', { exact: true }).waitFor();
  deepEqual(new URL(page.url()).pathname, '/jazzCash');
  await inGateway(page, 'Pay').click();
  await see(page, 'Thank You');
  // The wallet shown again belongs to the order already made; a new one would make this 2.
  deepEqual(await orders(tools), 1);
});

journey('Back in the browser goes one step, also after a payment on pages of its own', async (tools) => {
  const { page } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await press(page, 'Menu');
  await press(page, 'menu-payPremium');
  await payWith(page, 'Easypaisa');
  await inGateway(page, 'Pay').click();
  await see(page, 'Thank You');
  deepEqual(new URL(page.url()).pathname, '/confirmation');
  await page.goBack();
  await see(page, 'We care for');
});

journey("after a reload of the notifications over a wallet's page Back leads on at once", async (tools) => {
  const { page } = tools;
  // With `keep` the sign-in outlives the reload below, so the notifications come back without a
  // new sign-in.
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  await inGateway(page, 'Pay').waitFor();
  await page.waitForFunction(() => history.state.held);
  await press(page, 'Notifications, 3 unread');
  await see(page, 'Policy document sent');
  await page.reload();
  await see(page, 'Policy document sent');
  // The reload has ended the wallet's page beneath the notifications. There is nothing left to ask
  // about, so one step leads straight to the payment page, unlike in the journey without a reload.
  await browserBack(page);
  await see(page, 'Total Amount Due:');
});

journey(
  'what was paid on another device leaves the list, and the rest can be paid',
  async (tools) => {
    const { page, context, server } = tools;
    await startSignedIn(page, 'Ayesha@example.com');
    await openPayment(tools);
    await press(page, 'JazzCash');

    // A context of its own shares no storage with the first one, so the first page can learn of
    // the payment only from the server. It gets the phone's settings and the base address here,
    // which relative addresses need.
    const device = await context.browser()?.newContext({ ...PHONE, baseURL: server.url });
    const other = await device?.newPage();
    if (!other) throw new Error('No second device');
    await startSignedIn(other, 'Ayesha@example.com');
    await press(other, 'Menu');
    await press(other, 'menu-payPremium');
    await press(other, 'Due Soon'); // deselects 5,000
    await payWith(other, 'Dovrin Etisalat');
    await inGateway(other, 'Pay').click();
    await see(other, 'Thank You');
    await device?.close();

    // This page still offers 29,000, of which the other device has paid 24,000. The order is
    // refused, the paid policy leaves the list, and 5,000 remain for the last payment.
    await press(page, 'Pay Now');
    await see(page, REFUSED);
    await see(page, DUE_CHANGED);
    await seeNot(page, '6100417 :');
    await browserBack(page);
    await see(page, 'We care for');
    await openPayment(tools);
    // Looked for after the payment page has been left and opened again: both messages belong to
    // the one refused try.
    for (const words of [REFUSED, DUE_CHANGED]) deepEqual(await text(page, words).count(), 0, 'told once');
    await press(page, 'JazzCash');
    await press(page, 'Pay Now');
    await page.frameLocator('iframe').getByText('Rs. 5,000', { exact: true }).waitFor();
  },
  { seconds: 150 },
); // more time, since the app starts twice

journey('a policy looks paid after paying', async (tools) => {
  const { page, deepLink } = tools;
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://user-policies');
  await see(page, 'Lapsed');
  await openPayment(tools);
  await payWith(page, 'Dovrin Etisalat');
  await inGateway(page, 'Pay').click();
  await see(page, 'Thank You');
  await pressable(page, 'Your Policies').click(); // the app returns home by itself
  await press(page, 'View Policies');
  // Awaited first, so that the list is loaded when "Lapsed" is counted; a count does not wait and
  // would also be 0 on an empty page.
  await see(page, 'In Force');
  deepEqual(await text(page, 'Lapsed').count(), 0);
});

journey(
  'a wallet that cannot be reached is told in our words',
  async (tools) => {
    const { page } = tools;
    await startSignedIn(page, 'Ayesha@example.com');
    await openPayment(tools);
    // Aborts whatever goes to the gateway, which the browser reports as ERR_FAILED. The journey
    // allows that error, as it is brought about here on purpose.
    await page.route('**/gateway/**', (route) => route.abort());
    await payWith(page, 'Dovrin Etisalat');
    await see(page, 'This page could not be loaded.');
    await browserBack(page);
    await see(page, 'Total Amount Due:');
    await page.waitForURL('**/payment-sub-total');
    await press(page, 'Pay Now');
    await see(page, 'This page could not be loaded.');
    // Lifted while the message still stands, so that Try again loads the same page with success.
    await page.unroute('**/gateway/**');
    await press(page, 'Try again');
    await inGateway(page, 'Pay').waitFor();
  },
  { allow: [/ERR_FAILED/] },
);

journey('a session that the server ends is told, with the way back in', async (tools) => {
  const { page, server, deepLink } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://notifications/9003');
  await see(page, 'Thank you for another year of trust');
  await server.expire();
  await deepLink('varnellife://user-policies');
  await see(page, 'Please sign in again.');
  await press(page, 'Back');
  // The words about signing in again are looked for inside this screen, because the policies page
  // just left showed the same ones. The notification was readable before the session ended and has
  // to tell it now, too.
  const notification = page.getByTestId('notificationDetailScreen');
  await notification.getByText('Please sign in again.').waitFor();
  await press(page, 'Back');
  await notification.waitFor({ state: 'hidden' });
  await signInAgain(page, 'Ayesha@example.com');
  await press(page, 'Your Policies');
  await press(page, 'View Policies');
  await see(page, 'In Force');
});

journey('a session that ends during a payment waits for its end, and the payment is not forgotten', async (tools) => {
  const { page, server } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  await inGateway(page, 'Pay').waitFor();
  await server.expire();
  // The server takes the decision, but the app's session is gone, so the outcome cannot be
  // confirmed. The app shows the order number first and asks for the sign-in only after Done.
  await inGateway(page, 'Pay').click();
  await see(page, UNCONFIRMED);
  await see(page, 'Order number: VL70001');
  await press(page, 'Done');
  await signInAgain(page, 'Ayesha@example.com');
  await see(page, 'Your Policies');
  await openPayment(tools);
  await payWith(page, 'JazzCash');
  // Cancel belongs to the question, so seeing it proves that the open order is still known after
  // the new sign-in.
  await see(page, 'Cancel');
  deepEqual(await orders(tools), 1, 'no second order without the question');
});

journey(
  'what was chosen to be paid outlives an expired sign-in for its customer, and for nobody else',
  async (tools) => {
    const { page, server } = tools;
    await startSignedIn(page, 'Ayesha@example.com');
    await openPayment(tools);
    await press(page, 'Due Soon'); // deselects 5,000
    // The session ends with 24,000 chosen, before the order is sent. After the sign-in the same
    // customer finds the order refused, but the choice and the method kept, so Pay Now alone leads
    // to a wallet for 24,000.
    await server.expire();
    await payWith(page, 'JazzCash');
    await signInAgain(page, 'Ayesha@example.com');
    await see(page, REFUSED);
    await press(page, 'Pay Now');
    await page.frameLocator('iframe').getByText('Rs. 24,000', { exact: true }).waitFor();
    await press(page, 'Back');
    await press(page, 'Leave');

    await see(page, 'Total Amount Due:');
    await server.expire();
    await openPayment(tools);
    await press(page, 'Pay Now');
    await question(page).getByRole('button', { name: 'Pay Now' }).click();
    // Another customer signs in where the first one was interrupted. Neither the payment nor the
    // choice may pass to her, so she has to arrive at home.
    await signInAgain(page, 'sana@example.com');
    await see(page, 'We care for');
    // Delays the list of what is due by a second, so that anything left of the earlier customer
    // would have time to show before her own policy 6300208 arrives.
    await server.switches({ path: '/public/client/.*/nphcode', mode: 'slow', ms: 1000 });
    await openPayment(tools);
    await see(page, '6300208 :');
    deepEqual(await page.getByText('6100417').count(), 0);
  },
);

journey('a failed sign-out is told, and the next try ends the session', async ({ page, server }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await server.switches(
    { path: '/public/qv2/logout', mode: 'slow', ms: 300, times: 1 },
    { path: '/public/qv2/logout', mode: 'fail', times: 1 },
  );
  await press(page, 'Menu');
  // The second click falls into a sign-out that is still running, which the switch slows by 300
  // ms. It must not send another one, hence the count of 1 below.
  await pressable(page, 'menu-signOut').dblclick();
  await see(page, 'You are still signed in');
  const sent = async () => (await server.state()).requests.filter((one) => one.path === '/public/qv2/logout').length;
  deepEqual(await sent(), 1);
  await server.expire(); // a Token that the server no longer knows is signed out, too
  await press(page, 'Try again');
  await see(page, 'Get Started');
  // The sign-in was started with `keep`, so a reload would bring it back if the sign-out had left
  // it in the browser's storage.
  await page.reload();
  await see(page, 'Get Started');
});

journey(
  'what is paid in one tab is neither due nor in doubt in the other',
  async (tools) => {
    const { page, context } = tools;
    await startSignedIn(page, 'Ayesha@example.com');
    await openPayment(tools);
    await press(page, 'Due Soon'); // deselects 5,000
    await see(page, '24,000');

    // A page of the same context shares the storage with the first tab. That is how each tab can
    // hear of the other's payment without asking the server.
    const other = await context.newPage();
    await other.goto('/home');
    await signIn(other, 'Ayesha@example.com');
    await see(other, 'We care for');
    await press(other, 'Menu');
    await press(other, 'menu-payPremium');
    await see(other, 'Total Amount Due:');
    await press(other, 'Due Soon');
    await payWith(other, 'JazzCash');
    await inGateway(other, 'Pay').waitFor();
    // The first tab has sent nothing itself; the open order of the other one is enough for the
    // warning and, on Pay Now, for the question.
    await see(page, UNCONFIRMED);
    await payWith(page, 'Easypaisa');
    await question(page).waitFor();
    await inGateway(other, 'Pay').click();
    await see(other, 'Thank You');

    await question(page).waitFor({ state: 'hidden' });
    await seeNot(page, UNCONFIRMED);
    await seeNot(page, '6100417 :');
    // The whole text has to match, so no larger sum passes. The 24,000 are paid and the 5,000 were
    // deselected above, so nothing is chosen and Pay Now is off.
    await see(page, /^Rs\.\s0$/);
    deepEqual(await pressable(page, 'Pay Now').getAttribute('aria-disabled'), 'true');
    deepEqual(await orders(tools), 1);

    // Now both tabs go for the remaining 5,000. The order of the first is stored but its answer
    // held, so it is still under way when the second opens its wallet and stops it.
    const letGo = await holdOrder(page);
    await press(page, 'Due Soon');
    await press(page, 'Pay Now');
    await see(other, 'We care for'); // the app returns home by itself
    await press(other, 'Menu');
    await press(other, 'menu-payPremium');
    await payWith(other, 'JazzCash');
    await inGateway(other, 'Pay').waitFor();
    await see(page, /^This payment was stopped/);
    // The answer arrives after the stop and must open no wallet. The next Pay Now meets the
    // question, because the other tab's order is still open.
    letGo();
    await press(page, 'Pay Now');
    await press(page, 'Cancel');
    await inGateway(other, 'Pay').click();
    await see(page, 'You were also paying in another tab. There is nothing left to pay.');
    deepEqual(await page.locator('iframe').count(), 0);
  },
  { seconds: 150 },
); // more time, since the app starts twice

journey(
  'a tab whose store was full once still hears of a payment in another one',
  async (tools) => {
    const { page, context } = tools;
    await startSignedIn(page, 'Ayesha@example.com', { keep: true });
    await openPayment(tools);
    await page.evaluate(() => {
      const write = Storage.prototype.setItem;
      Storage.prototype.setItem = function setItem(key, value) {
        // Fails a single write to a key that ends in "OpenOrders", and puts the real method back
        // before throwing. Other keys are written as usual, and the next write of the open orders
        // succeeds.
        if (!key.endsWith('OpenOrders')) return write.call(this, key, value);
        Storage.prototype.setItem = write;
        throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
      };
    });
    await press(page, 'Due Soon'); // deselects 5,000
    await payWith(page, 'Easypaisa');
    await inGateway(page, 'Pay').waitFor();
    await press(page, 'Back');
    await press(page, 'Leave');
    await see(page, 'Order number: VL70001');

    const other = await context.newPage();
    await other.goto('/payment-sub-total');
    await press(other, 'Premium Due'); // deselects 24,000
    await payWith(other, 'JazzCash');
    await inGateway(other, 'Pay').waitFor();
    // Both numbers have to stand here: the tab still knows its own order, whose write failed, and
    // has heard of the one made in the other tab.
    await see(page, 'Order number: VL70001, VL70002');
  },
  { seconds: 150 },
); // more time, since the app starts twice

journey(
  "who stays on a wallet's page stays in the family, and who leaves it comes home in another one",
  async (tools) => {
    const { page, deepLink } = tools;
    // Asks for the other family while a wallet's page is open, and gives the answer to the
    // question whether to leave.
    const chooseSorvani = async (answer: 'Wait' | 'Leave') => {
      await press(page, 'Insurance type');
      await press(page, ENTER.takaful);
      await press(page, answer);
    };
    await startInFamily(page, 'conventional');
    await openPayment(tools);
    await payWith(page, 'JazzCash');
    await inGateway(page, 'Pay').waitFor();
    await chooseSorvani('Wait');
    await press(page, 'Close');
    await press(page, 'Back');
    await press(page, 'Leave');
    // "Pay Premium" is the wording of the conventional family, "Pay Contribution" that of the
    // other one. The button's words therefore tell which family the app is in.
    await see(page, 'Pay Premium');
    await see(page, UNCONFIRMED);

    await press(page, 'Pay Now');
    await question(page).getByRole('button', { name: 'Pay Now' }).click();
    await inGateway(page, 'Pay').waitFor();
    await deepLink('varnellife://user-policies');
    // The second way to the other family, by the link among the policies, has to ask as well;
    // waiting again changes nothing.
    await press(page, 'Click here to view your Sorvani Takaful Policy(s)');
    await press(page, 'Wait');
    await see(page, 'Pay Premium');
    await chooseSorvani('Leave');
    await press(page, 'Menu');
    await see(page, 'Pay Contribution');
  },
);
