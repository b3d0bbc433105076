/*
 * Runs the app in browsers that lack or refuse something, and checks that payments, failed pages
 * and the Back button still behave. The init scripts are added before the app is opened, because
 * they run in every new document ahead of the page's own scripts, after a reload too. The journeys
 * about Back read history.state, where the app marks its entries with held, id and covered, and
 * wait for those marks before they go on, since the page sets them in its own time.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { startHome, startSignedIn } from './support/app';
import { openDeals } from './support/deals';
import { pressable } from './support/find';
import { journey, openApp, press, see, seeNot } from './support/journey';

const CHOICE = 'Search the nearby places and offers in your city';

journey('a browser that blocks cookies shows a customer the policies and what is due', async ({ page, deepLink }) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('The operation is insecure.', 'SecurityError');
    };
    window.BroadcastChannel = class extends EventTarget {
      constructor() {
        super();
        refuse();
      }
    } as unknown as typeof BroadcastChannel;
    // Reading window.localStorage throws by itself, before any method is called, so even a test of
    // whether it exists has to be guarded.
    Object.defineProperty(window, 'localStorage', { get: refuse });
  });
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://user-policies');
  await see(page, '6100417');
  await deepLink('varnellife://payment-sub-total');
  await see(page, '29,000');
});

journey('with a full store the same premium is not paid twice without a question', async ({ page, deepLink }) => {
  await page.addInitScript(() => {
    // The prototype is shared by localStorage and sessionStorage, so writing fails in both while
    // reading still works.
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
    };
  });
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://payment-sub-total');
  await press(page, 'JazzCash');
  await press(page, 'Pay Now');
  // The payment has really begun once the wallet's own button shows in the frame; leaving before
  // that would not test a second payment.
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay', exact: true }).waitFor();
  await press(page, 'Back');
  await press(page, 'Leave');
  await press(page, 'JazzCash');
  await press(page, 'Pay Now');
  // Cancel belongs to the question asked before paying again. Web storage could not take a note of
  // the first attempt, so the question cannot depend on one there.
  await press(page, 'Cancel');
});

journey(
  "a wallet's page out of reach is told where the browser says nothing of it",
  async ({ page, server, deepLink }) => {
    await page.addInitScript(() => {
      // Reading the address of a frame from another origin throws, and the browser's error page
      // counts as one. The load event is then stopped before the app hears it; a target without a
      // contentWindow gives undefined and its event passes.
      const hush = (event: Event) => {
        try {
          void (event.target as HTMLIFrameElement).contentWindow?.location.href;
        } catch {
          event.stopImmediatePropagation(); // the browser's own page, in place of the one that failed
        }
      };
      // A load event does not bubble, but it does pass the document in the capture phase, ahead of
      // listeners on the frame itself.
      document.addEventListener('load', hush, true);
    });
    server.faulty = true;
    await page.route('**/gateway/**', (route) => route.abort());
    await startSignedIn(page, 'Ayesha@example.com');
    await deepLink('varnellife://payment-sub-total');
    await press(page, 'Easypaisa');
    await press(page, 'Pay Now');
    await see(page, 'This page could not be loaded.');
  },
);

journey(
  'without the newer navigation of browsers a reload in the deals area still leaves Back a way to the host',
  async ({ page }) => {
    await page.addInitScript(() => {
      // The script runs again on reload, so the count starts from 0 in each document and covers
      // just the pushes made since the last load.
      Object.assign(window, { pushes: 0 });
      Object.defineProperty(window, 'navigation', { value: undefined });
      const push = history.pushState;
      history.pushState = function pushState(...entry) {
        Object.assign(window, { pushes: (window as unknown as { pushes: number }).pushes + 1 });
        // pushState must be called on the history object, so this is passed on.
        push.apply(this, entry);
      };
    });
    await startHome(page);
    await openDeals(page);
    await see(page, CHOICE);
    const mark = () => page.evaluate(() => history.state.held);
    const held = await mark();
    for (let time = 0; time < 2; time++) {
      await page.reload();
      await see(page, CHOICE);
      // The state may be written a moment after the page shows, so the mark is waited for instead
      // of read once.
      await page.waitForFunction((before) => history.state.held === before, held);
      // The reload adds no entry to the history: the Back of some browsers skips entries made without a press.
      deepEqual(await page.evaluate(() => (window as unknown as { pushes: number }).pushes), 0);
    }
    await page.goBack();
    await pressable(page, 'Menu').waitFor();
    await see(page, 'Get Started');
  },
  { seconds: 150 },
);

/** The entry of the browser's history, once everything that was closed has left it. */
async function entry(page: Page): Promise<string> {
  await page.waitForFunction(() => history.state?.id && !history.state.covered);
  return page.evaluate(() => history.state.id);
}

journey(
  "the browser's Back closes what lies over a page, and no way to close it leaves a step behind",
  async (tools) => {
    const { page } = tools;
    await startSignedIn(page, '03000000014', { keep: true });
    await openApp(page, '/home'); // as the first page, from which Back would leave the site
    await see(page, 'We care for');
    const home = await entry(page);
    // The same id as at the start means that closing neither left an entry of the menu on top nor
    // went back past the home page.
    const menuIsClosed = async () => {
      await pressable(page, 'Close menu').waitFor({ state: 'hidden' });
      equal(await entry(page), home);
    };
    const ways = {
      Back: () => page.goBack(),
      Escape: () => page.keyboard.press('Escape'),
      'a press outside': () => press(page, 'Close menu'),
      'a reload': () => page.reload(),
    };
    for (const close of Object.values(ways)) {
      await press(page, 'Menu');
      // A Back before the menu has its own entry would leave the page instead of closing the menu.
      await page.waitForFunction(() => history.state.covered);
      await close();
      await menuIsClosed();
    }

    await press(page, 'Menu');
    await press(page, 'menu-vantorCard');
    await see(page, /^Your VANTOR status is inactive/);
    await page.waitForFunction(() => history.state.covered);
    await page.goBack();
    await seeNot(page, /^Your VANTOR status is inactive/);
    await page.waitForFunction(() => history.state.covered); // the menu is still there
    await page.goBack();
    await menuIsClosed();

    // Leaving through the menu must not keep the menu in the history: Back from About Us shows the
    // home page with the menu closed, and Forward goes straight to About Us.
    await press(page, 'Menu');
    await press(page, 'menu-about');
    await see(page, 'About Us');
    await page.goBack();
    await menuIsClosed();
    await page.goForward();
    await see(page, 'About Us');
    await press(page, 'Back');
    await menuIsClosed();
  },
);
